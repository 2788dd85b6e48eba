import { RemoteCommonError, Wrapper } from '@zq/components';
import { isConsumedError, parseHtml, wasHeldBack } from '@zq/core';

type Props = { error: Error & { userFriendlyMessage?: string }; onRefresh: () => void };

/** An order that did not load. Nothing when the customer has been told already. */
export const FailureOrderDetail = ({ error, onRefresh }: Props) =>
  isConsumedError(error) && !wasHeldBack(error) ? null : (
    <Wrapper centered marginVertical={24}>
      {/* The bank can write a refusal in HTML. */}
      <RemoteCommonError message={parseHtml(error.userFriendlyMessage ?? '').text} onPress={onRefresh} />
    </Wrapper>
  );
