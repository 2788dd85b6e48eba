/*
 * Presents the two discounts in an accordion, followed by the legal notes that their texts refer
 * to by number. The discount for members is shown as granted, while the second one depends on
 * comparing the amount spent with the threshold. That comparison selects the icon of the second
 * title and one of two blocks, which share the same gauge: one shows the progress so far, the
 * other a full arc. The press on the terms is passed down to the notes and depends on the card's
 * status.
 */
import {
  AnimatedAccordion,
  AnimatedProgressCircle,
  DisabledCalque,
  Icon,
  LineSeparator,
  Paragraph,
  Wrapper,
  palette,
} from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CardStatus, type Card, type CardAmount, type DoubleAdvantageRecord } from '../model';
import { isCardDisabled } from '../rules';

type Props = { card: Card; onPressCGV: () => void };

/**
 * Two discounts on a card's annual fee. One is for members of Calypo Pro, the other for those who also spend
 * enough with the card.
 */
export const DoubleAdvantage = ({ card, onPressCGV }: Props) => {
  const { doubleAvantage: advantage, typeCarte, statutId } = card;
  // A card without this record has no such offer, so the section takes up no space at all.
  if (!advantage) {
    return null;
  }
  // The threshold itself counts as reached: with a threshold of 10000, spending 10000 is enough
  // and 9999 isn't. The numeric values are compared, because the formatted ones are meant for
  // display.
  const isReached = advantage.montantDepenses.valeurMontant >= advantage.montantSeuilDepenses.valeurMontant;
  return (
    <View>
      <AnimatedAccordion isOpen noTitleBorder title="Double avantage à la carte">
        <Wrapper marginHorizontal style={styles.content}>
          <Paragraph kind="mediumBold">
            Bénéficiez d&apos;une réduction supplémentaire sur votre prochaine cotisation annuelle.
          </Paragraph>
          <LineSeparator />
          <AdvantageTitle
            icon={<ValidIcon />}
            percent={advantage.pourcentageReductionCalypoPro}
            title="offerts"
          />
          <Paragraph style={styles.indented}>
            {`Avec Calypo Pro vous bénéficiez d'une réduction de ${advantage.pourcentageReductionCalypoPro}% sur la cotisation de votre carte ${typeCarte.libelle}.`}
          </Paragraph>
          <LineSeparator />
          <AdvantageTitle
            icon={<ValidIcon isValid={isReached} />}
            percent={advantage.pourcentageReductionSuppl}
            title="de réduction supplémentaire"
          />
          {isReached ? (
            <AdvantageTargetReached doubleAvantageInfo={advantage} />
          ) : (
            <AdvantageTargetMissed doubleAvantageInfo={advantage} />
          )}
          <AdvantageCGV libelle={typeCarte.libelle} codeStatut={statutId} onPressCGV={onPressCGV} />
        </Wrapper>
      </AnimatedAccordion>
      <DisabledCalque isVisible={isCardDisabled(card)} />
    </View>
  );
};

/**
 * Joins three text sizes in one line, so 50 with "offerts" reads "50%  OFFERTS". The outer text
 * may shrink, which lets a long title wrap beside the icon instead of running off the row.
 */
const AdvantageTitle = ({ icon, percent, title }: { icon: ReactNode; percent: number; title: string }) => (
  <View style={styles.title}>
    {icon}
    <Paragraph testID="paragraph" style={styles.shrinking}>
      <Text style={styles.percent}>{percent}</Text>
      <Paragraph kind="large">%</Paragraph>
      <Paragraph kind="mediumBold">{`  ${title.toUpperCase()}`}</Paragraph>
    </Paragraph>
  </View>
);

/**
 * The default is the check mark, which suits the members' discount because it has no threshold.
 * The second title passes its own result and shows a plus sign until the target is reached.
 */
const ValidIcon = ({ isValid = true }: { isValid?: boolean }) =>
  isValid ? <Icon name="picto_check" size={32} /> : <Icon name="ico_add" size={32} color={ADVANTAGE} />;

type Advantage = { doubleAvantageInfo: DoubleAdvantageRecord };

/**
 * Takes the number from the first amount and the currency symbol from the second. "1 200" with a
 * currency whose symbol is "€" gives "1 200 €".
 */
const written = ({ formattedValeurMontant }: CardAmount, { devise }: CardAmount) =>
  `${formattedValeurMontant} ${devise.symbole}`;

const AdvantageTargetMissed = ({ doubleAvantageInfo: info }: Advantage) => {
  // The gauge gets the share already spent: 2500 of 10000 gives 0.25. This block is drawn only
  // while the threshold isn't reached, so for positive amounts the share stays below 1. Spending 0
  // against a threshold of 0 counts as reached, so 0 / 0 doesn't occur here.
  const { montantDepenses, montantSeuilDepenses } = info;
  return (
    <View testID="AdvantageTargetMissed">
      <Paragraph style={styles.indented}>
        <Paragraph kind="mediumBold">{`Dès ${written(montantSeuilDepenses, montantSeuilDepenses)}`}</Paragraph>
        <Note>(1) </Note>de paiements annuels<Note>(2)</Note>, bénéficiez d&apos;une réduction supplémentaire
        <Note>(3)</Note>
        {` de ${info.pourcentageReductionSuppl}% sur votre cotisation à la date d'anniversaire de votre carte (${info.dateRazComptabilisation})`}
      </Paragraph>
      <Gauge position={montantDepenses.valeurMontant / montantSeuilDepenses.valeurMontant}>
        <Icon name="compte-et-carte" size={24} />
        <Paragraph kind="mediumBold">Dépenses carte :</Paragraph>
        <Paragraph kind="mediumBold" style={styles.amount}>
          {written(montantDepenses, montantSeuilDepenses)}
        </Paragraph>
      </Gauge>
      <Paragraph kind="caption" centered>
        {`du ${info.dateDebutComptabilisation}\nau ${info.dateMontantDepenses}`}
      </Paragraph>
    </View>
  );
};

/**
 * Prints the number of a legal note in smaller type. The numbers must match the order of the three
 * paragraphs in AdvantageCGV.
 */
const Note = ({ children }: { children: string }) => <Text style={styles.note}>{children}</Text>;

/**
 * The gauge gets a fixed 1 instead of the computed share, because spending may exceed the
 * threshold: 15000 of 10000 would give 1.5.
 */
const AdvantageTargetReached = ({ doubleAvantageInfo: info }: Advantage) => (
  <View testID="AdvantageTargetReached">
    <View style={styles.indented}>
      <Paragraph kind="mediumBold">
        {`Le seuil de ${written(info.montantSeuilDepenses, info.montantSeuilDepenses)}(1) de dépenses annuelles(2) est atteint !`}
      </Paragraph>
      <Paragraph>
        {`Vous bénéficierez d'une remise supplémentaire de ${info.pourcentageReductionSuppl}%(3) sur votre cotisation à la date d'anniversaire de votre carte (${info.dateRazComptabilisation}).`}
      </Paragraph>
    </View>
    <Gauge position={1}>
      <Icon name="cible" size={32} />
    </Gauge>
    <Paragraph kind="mediumBold" centered>
      Objectif atteint !
    </Paragraph>
    <LineSeparator />
    <Paragraph kind="mediumBold">Dépenses carte</Paragraph>
    <Paragraph kind="caption">
      {`(du ${info.dateDebutComptabilisation} au ${info.dateMontantDepenses})`}
    </Paragraph>
    <Paragraph kind="mediumBold" style={styles.amount}>
      {written(info.montantDepenses, info.montantDepenses)}
    </Paragraph>
  </View>
);

/** Angle between the top of the arc and each of its ends. */
const HALF_ARC = (4.3 * Math.PI) / 7;

/**
 * The arc runs from about -111 to 111 degrees, with 0 at the top. For a ring that fills the height
 * of 160, the radius is 80 and the ends lie about 28 below the centre, at 80 + 28 = 108. That is
 * the height in the gauge style, which cuts off the rest, so the angle, customHeight and that
 * style must change together.
 */
const Gauge = ({ position, children }: { position: number; children: ReactNode }) => (
  <View style={styles.gauge}>
    <AnimatedProgressCircle
      customColor={ADVANTAGE}
      customHeight={160}
      strokeWidth={8}
      progress={position}
      animationDuration={2000}
      startAngle={-HALF_ARC}
      endAngle={HALF_ARC}
    >
      {children}
    </AnimatedProgressCircle>
  </View>
);

/**
 * States of the card in which the terms can be opened. The list is typed as strings so that
 * includes accepts whatever status code the card carries.
 */
const LINKED_STATES: readonly string[] = [CardStatus.ACTIVE, CardStatus.PENDING_CANCELLATION];

type Terms = { libelle: string; codeStatut: string; onPressCGV: () => void };

const AdvantageCGV = ({ libelle, codeStatut, onPressCGV }: Terms) => {
  // Underline and press handler follow the same value, so in other states the name of the
  // programme is plain text that does nothing when touched.
  const isLinked = LINKED_STATES.includes(codeStatut);
  return (
    <View testID="AdvantageCGV" style={styles.content}>
      <Paragraph kind="caption">
        {`(1) Offre réservée aux adhérents Calypo Pro titulaires d'une carte ${libelle}. ZQ se réserve le droit de faire évoluer le seuil de déclenchement de l'avantage tarifaire ainsi que les pourcentages de réduction qui en découlent. Les adhérents seront informés dans le respect des `}
        <Paragraph kind="caption" underLine={isLinked} onPress={isLinked ? onPressCGV : undefined}>
          conditions générales du Programme de Fidélité Calypo PRO
        </Paragraph>
        {' auquel le Double Avantage à la carte appartient.'}
      </Paragraph>
      <Paragraph kind="caption">
        {`(2) Montant calculé sur base des paiements effectués en France et à l'étranger avec votre carte ${libelle} au cours de l'année précédant la date d'échéance de votre cotisation carte, quel que soit le mode d'utilisation de la carte : paiement de proximité, paiement en sans contact, paiement en vente à distance. Durée maximale de 12 mois, à partir de la date anniversaire de la carte jusqu'à la prochaine échéance. A la prochaine date anniversaire, le compteur est remis à 0.`}
      </Paragraph>
      <Paragraph kind="caption">
        {`(3) La réduction supplémentaire s'applique sur la prochaine cotisation de votre carte ${libelle} (hors options et services additionnels associés à la carte).`}
      </Paragraph>
    </View>
  );
};

/**
 * The components above can use this constant although it is declared below them, because they read
 * it only when they render. The styles read it while the module loads, so it must stay before
 * them.
 */
const ADVANTAGE = palette.frenchBlue;

/**
 * The left margin of indented is 40, the icon's 32 plus the gap of 8 in title. The paragraphs
 * therefore line up with the text of the title above them.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingBottom: 16 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
  percent: { fontFamily: 'Montserrat-ExtraBold', fontSize: 36, lineHeight: 48, color: ADVANTAGE },
  indented: { marginLeft: 40, marginRight: 16 },
  note: { fontSize: 10, lineHeight: 18 },
  amount: { color: ADVANTAGE },
  // Cuts off the part of the ring below the arc.
  gauge: { height: 108, marginTop: 16, alignItems: 'center', overflow: 'hidden' },
});
