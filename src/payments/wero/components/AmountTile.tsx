import { ImportantParagraph, Paragraph } from '@zq/components';
import { EditTile } from './EditTile';

type Props = {
  /** Amount as the customer reads it, without the currency. */
  amount: string;
  /** True if the customer receives the money. */
  isIncoming?: boolean;
  isLocked?: boolean;
  onPress: () => void;
};

export const AmountTile = ({ amount, isIncoming = false, isLocked, onPress }: Props) => (
  <EditTile accessibilityLabel={`${amount} €, cliquez pour modifier`} isLocked={isLocked} onPress={onPress}>
    {isIncoming ? (
      <ImportantParagraph centered kindColor="positive">
        {`${amount} €`}
      </ImportantParagraph>
    ) : (
      <Paragraph centered kind="extraBold">
        {`${amount} €`}
      </Paragraph>
    )}
  </EditTile>
);
