/*
 * Shows the number as a link that hands the card to onPressOpposition. Dialling or opening a page
 * is left to that callback, since the number is used here only as text.
 */
import { DisabledCalque, Link, Paragraph, Wrapper } from '@zq/components';
import type { Card } from '../model';
import { isCardDisabled } from '../rules';

type Props = {
  card: Card;
  phoneNumberToDisplay: string;
  onPressOpposition: (card: Card) => void;
};

/** Phone number for blocking a card at any time of the day. */
export const OppositionPhone = ({ card, phoneNumberToDisplay, onPressOpposition }: Props) => {
  const isDisabled = isCardDisabled(card);
  return (
    <Wrapper centered>
      <Link
        kindColor="error"
        centered
        onPress={() => {
          // The link stays mounted under the layer, so a disabled card is also refused here.
          if (!isDisabled) {
            onPressOpposition(card);
          }
        }}
      >
        {`Faire opposition : ${phoneNumberToDisplay}`}
      </Link>
      <Paragraph centered>(24h/24)</Paragraph>
      <DisabledCalque isVisible={isDisabled} />
    </Wrapper>
  );
};
