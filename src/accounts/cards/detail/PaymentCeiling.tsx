/*
 * Draws the payment ceiling block from two inputs: the card, which decides whether the block
 * exists and whether it reacts, and plafondCard, which supplies the figures. One percentage drives
 * the colour of the used amount, the gauge and the warning note, so they stay in step. The
 * component keeps no state: presses go back to the caller through its handlers, and a disabled
 * card stops them.
 */
import {
  Button,
  ButtonLabel,
  DisabledCalque,
  Paragraph,
  PressableIcon,
  ProgressBar,
  TitleWithLine,
  Wrapper,
} from '@zq/components';
import { StyleSheet, View } from 'react-native';
import {
  AUGMENTER,
  INFOBULLE_RESTANT,
  INFOBULLE_UTILISE,
  PAYMENTCEILING_THRESHOLD,
  PLAFOND_PAIEMENT,
  PLAFOND_PAIEMENT_EXCEPTIONNEL,
  RESTANT,
  STATUS_DISABLED,
  UTILISE,
  getNoteCeilingReached,
} from '../labels';
import type { Card, CardAmount, Ceilings } from '../model';
import { hasPaymentCeiling, isCardDisabled } from '../rules';
import { Capacity } from './Capacity';
import type { Information } from './CardDetailOptions';

type Props = {
  card: Card;
  plafondCard: Ceilings;
  title: string;
  underTitleExceptionnal: string;
  onPressInfo: (information: Information) => void;
  onPressIncrease?: (card: Card) => void;
};

/** Payment ceiling of a card, with what is used and what is left of it. */
export const PaymentCeiling = ({
  card,
  plafondCard,
  title,
  underTitleExceptionnal,
  onPressInfo,
  onPressIncrease,
}: Props) => {
  // Returns before any other work, so a card type without a payment ceiling takes no room on the
  // page, not even for a title.
  if (!hasPaymentCeiling(card.typeCarte.id)) {
    return null;
  }
  const isDisabled = isCardDisabled(card);
  const share = plafondCard.pourcentageRestantAConsommerPaiement;
  // The threshold itself counts as high, and a missing percentage doesn't. The used amount and the
  // gauge take their colour from this flag, while the colour of the remaining amount follows the
  // note.
  const isHigh = share !== undefined && share >= PAYMENTCEILING_THRESHOLD;
  const note = getNoteCeilingReached(share);
  const { montantCapacitePaiement, montantEncoursPlafondPaiement, montantRestantEncoursPlafondPaiement } =
    plafondCard;
  // Builds the info button that stands beside an amount. Both amount lines use it, so the rule for
  // disabled cards is written once. The id and the text go to onPressInfo unchanged.
  const info = (information: Information) => (
    <PressableIcon
      icon="ico_message_info"
      accessibilityLabel={isDisabled ? STATUS_DISABLED : "Afficher l'infobulle"}
      innerStyle={styles.info}
      innerIconStyle={styles.infoIcon}
      onPress={() => {
        // The button stays in place for a disabled card and its label announces that status, so
        // the press itself has to be stopped here.
        if (!isDisabled) {
          onPressInfo(information);
        }
      }}
    />
  );

  // Each figure depends on its own optional value, so a ceiling with some of them missing still
  // shows the others. The gauge tests for undefined rather than for truth because 0 is a value to
  // show: it gives a bar at 0, while 75 gives 0.75.
  return (
    <View>
      <Wrapper marginHorizontal kind="regular">
        <Wrapper kind="regular">
          <TitleWithLine kind="secondary">{title}</TitleWithLine>
        </Wrapper>
        <Capacity
          title={plafondCard.capacitePaiementExceptionnel ? PLAFOND_PAIEMENT_EXCEPTIONNEL : PLAFOND_PAIEMENT}
          underTitle={underTitleExceptionnal}
          amount={montantCapacitePaiement && written(montantCapacitePaiement)}
          accessibilityLabel={montantCapacitePaiement && spoken(montantCapacitePaiement)}
        />
        {montantEncoursPlafondPaiement && (
          <View style={styles.line}>
            <Paragraph
              kindColor={isHigh ? 'error' : 'valid'}
              accessibilityLabel={`${UTILISE}${spoken(montantEncoursPlafondPaiement)}`}
            >
              {`${UTILISE}${written(montantEncoursPlafondPaiement)}`}
            </Paragraph>
            {info({ id: 'plafond-utilisé', infoOnPress: INFOBULLE_UTILISE })}
          </View>
        )}
        {share !== undefined && (
          <ProgressBar
            kind="medium"
            kindColor={isHigh ? 'negative' : 'positive'}
            progressBarValue={share / 100}
            accessibilityLabel={`Jauge plafond de paiement ${share} %`}
          />
        )}
        {montantRestantEncoursPlafondPaiement && (
          <View style={styles.line}>
            <Paragraph
              kindColor={note ? 'error' : 'regular'}
              accessibilityLabel={`${RESTANT}${spoken(montantRestantEncoursPlafondPaiement)}`}
            >
              {`${RESTANT}${written(montantRestantEncoursPlafondPaiement)}`}
            </Paragraph>
            {info({ id: 'plafond-restant', infoOnPress: INFOBULLE_RESTANT })}
          </View>
        )}
        {note && <Paragraph kindColor="error">{note}</Paragraph>}
        {onPressIncrease && (
          <View style={styles.button}>
            <Button
              size="small"
              kind="dark-outline"
              accessibilityLabel={isDisabled ? STATUS_DISABLED : 'Augmenter le plafond de paiement'}
              onPress={() => {
                // Without onPressIncrease there is no button at all. With it, the button is drawn
                // even for a disabled card, and this test makes the press do nothing.
                if (!isDisabled) {
                  onPressIncrease(card);
                }
              }}
            >
              <ButtonLabel>{AUGMENTER}</ButtonLabel>
            </Button>
          </View>
        )}
      </Wrapper>
      <DisabledCalque isVisible={isDisabled} />
    </View>
  );
};

/**
 * The value arrives already formatted, so nothing is rounded here: 500,00 with the symbol €
 * becomes "500,00 €".
 */
const written = ({ formattedValeurMontant, devise }: CardAmount) =>
  `${formattedValeurMontant} ${devise.symbole}`;
const spoken = ({ formattedValeurMontant }: CardAmount) => `${formattedValeurMontant}euros`;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', marginVertical: 8 },
  info: { width: 24, height: 16, alignItems: 'center' },
  infoIcon: { width: 16, height: 16 },
  button: { alignItems: 'flex-start', marginTop: 8 },
});
