/*
 * Shows a notice with one button while a card isn't activated, and nothing afterwards. typeAlert
 * selects both the wording and the page behind the button. The component doesn't navigate itself:
 * it hands the page to onPressPin.
 */
import { DisabledCalque, MessageInfo, Wrapper } from '@zq/components';
import { CardDetailMoreLabels, type CardPress } from '../actions';
import { getUrlActivationCarte, getUrlDematPin } from '../addresses';
import { getMessageProps } from '../labels';
import type { Card } from '../model';
import { isCardDisabled } from '../rules';

type Props = {
  card: Card;
  typeAlert?: 'activation-carte' | 'activation-carte-pin';
  onPressPin: (press: CardPress) => void;
};

/** Notice that explains how to activate a new card. */
export const AlertPin = ({ card, typeAlert, onPressPin }: Props) => {
  if (card.activee) {
    return null;
  }
  // The title may contain line breaks with spaces around them. Each such run is reduced to a
  // single break below: "A \n  B" becomes "A\nB".
  const { title, text, buttonType, buttonLabel } = getMessageProps(typeAlert);
  // Any other typeAlert, undefined included, leads to the page of the code.
  const press: CardPress =
    typeAlert === 'activation-carte'
      ? {
          id: 'activation-votre-carte',
          title: CardDetailMoreLabels.ACTIVATION_VOTRE_CARTE,
          link: getUrlActivationCarte(card),
        }
      : {
          id: 'consulter-mon-code',
          title: CardDetailMoreLabels.CONSULTER_MON_CODE,
          link: getUrlDematPin(card),
        };
  return (
    <Wrapper marginHorizontal kind="ultra">
      <MessageInfo
        icon="picto_info"
        title={title.replaceAll(/\s*\n\s*/g, '\n').trim()}
        text={text}
        buttonType={buttonType}
        buttonLabel={buttonLabel}
        onPressButton={() => onPressPin(press)}
      />
      <DisabledCalque isVisible={isCardDisabled(card)} />
    </Wrapper>
  );
};
