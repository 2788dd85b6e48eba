import { Paragraph } from '@zq/components';
import { TransferType } from '../rules/types';

/** Text that says until when the customer can cancel an order. */
export const TransferCancellationModificationDeadline = ({
  transferType,
  date,
}: {
  transferType?: string | null;
  date: string;
}) => (
  <>
    <Paragraph kind="captionMedium">
      {`Ce virement est annulable${transferType === TransferType.VPR ? ' et modifiable' : ''}`}
    </Paragraph>
    <Paragraph kind="captionMedium">{`jusqu'au ${date}`}</Paragraph>
  </>
);
