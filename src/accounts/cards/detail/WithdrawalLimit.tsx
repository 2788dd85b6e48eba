/*
 * Shows how much a card can withdraw, in a normal and an exceptional form. WithdrawalLimit makes
 * the choices: it picks the title, the subtitle and the information text, and guards the press.
 * WithdrawalLimitItem only arranges what it is given, and WithdrawalLimitInfoText splits the
 * amount by kind of cash machine. Amounts travel as formatted strings, so nothing is calculated
 * here.
 */
import {
  Button,
  ButtonLabel,
  DisabledCalque,
  Paragraph,
  TitleWithLine,
  Wrapper,
  palette,
} from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  EUR,
  GERER_MON_PLAFOND,
  MODIFIER,
  MODIFIER_PLAFOND_RETRAIT,
  RETRAIT_DONT,
  STATUS_DISABLED,
  SUR_7_JOURS,
} from '../labels';
import type { Card, Ceilings } from '../model';
import { isCardDisabled, isCardWithdrawalZQ } from '../rules';
import { Capacity } from './Capacity';
import type { getWithdrawalWording } from './wording';

type Props = {
  card: Card;
  plafondCard: Ceilings;
  /**
   * Must come from getWithdrawalWording, whose return type is reused here, so a text added there
   * is available without another declaration.
   */
  constants: ReturnType<typeof getWithdrawalWording>;
  onPressWithdrawalLimit?: (card: Card) => void;
};

/** Withdrawal limit of a card, with the parts for different cash machines. */
export const WithdrawalLimit = ({ card, plafondCard, constants, onPressWithdrawalLimit }: Props) => {
  const isDisabled = isCardDisabled(card);
  // Switches title, subtitle and information text together. A missing value counts as the normal
  // limit.
  const isExceptional = plafondCard.capaciteRetraitExceptionnel;
  // Only the value non_autorise removes the breakdown; a card with no optionRetraitId keeps it.
  // During an exceptional limit the breakdown is replaced by a general sentence.
  const breakdown = card.optionRetraitId !== 'non_autorise' && (
    <WithdrawalLimitInfoText
      montantRetraitEtranger={plafondCard.montantRetraitEtranger?.formattedValeurMontant}
      montantRetraitInterBancaire={plafondCard.montantRetraitInterBancaire?.formattedValeurMontant}
      daily={constants.daily}
      weekly={constants.weekly}
    />
  );
  return (
    <View>
      <Wrapper marginHorizontal kind="regular">
        {isCardWithdrawalZQ(card.typeCarte.id) && (
          <Wrapper kind="regular">
            <TitleWithLine kind="secondary">{GERER_MON_PLAFOND}</TitleWithLine>
          </Wrapper>
        )}
        <WithdrawalLimitItem
          title={isExceptional ? constants.exceptionnalTitle : constants.title}
          underTitle={isExceptional ? constants.exceptionalUnderTitle : SUR_7_JOURS}
          infoText={isExceptional ? <Paragraph>{constants.exceptionalInfo}</Paragraph> : breakdown}
          montantAutorisationRetraitZQ={plafondCard.montantAutorisationRetraitZQ?.formattedValeurMontant}
          isDisabled={isDisabled}
          handlePressEditWithdrawalLimit={
            onPressWithdrawalLimit &&
            (() => {
              // The button stays visible for a disabled card, with a label that gives the status,
              // so the press has to be ignored here. Without a handler from the caller there is no
              // button.
              if (!isDisabled) {
                onPressWithdrawalLimit(card);
              }
            })
          }
        />
      </Wrapper>
      <DisabledCalque isVisible={isDisabled} />
    </View>
  );
};

type ItemProps = {
  title: string;
  underTitle: string;
  infoText: ReactNode;
  /**
   * Formatted value without its currency, which the item adds. If it is undefined, Capacity gets
   * no amount instead of a lone currency sign.
   */
  montantAutorisationRetraitZQ?: string;
  isDisabled: boolean;
  handlePressEditWithdrawalLimit?: () => void;
};

const WithdrawalLimitItem = ({
  title,
  underTitle,
  infoText,
  montantAutorisationRetraitZQ,
  isDisabled,
  handlePressEditWithdrawalLimit,
}: ItemProps) => (
  <>
    <Capacity
      title={title}
      underTitle={underTitle}
      amount={montantAutorisationRetraitZQ && `${montantAutorisationRetraitZQ}${EUR}`}
    />
    {infoText}
    {handlePressEditWithdrawalLimit && (
      <View style={styles.button}>
        <Button
          size="small"
          kind="dark-outline"
          accessibilityLabel={isDisabled ? STATUS_DISABLED : MODIFIER_PLAFOND_RETRAIT}
          onPress={handlePressEditWithdrawalLimit}
        >
          <ButtonLabel>{MODIFIER}</ButtonLabel>
        </Button>
      </View>
    )}
  </>
);

type InfoProps = {
  montantRetraitEtranger?: string;
  montantRetraitInterBancaire?: string;
  daily: string;
  /**
   * Null for cards that have no weekly share, which removes that line even if an amount exists.
   */
  weekly: string | null;
};

const WithdrawalLimitInfoText = ({
  montantRetraitEtranger,
  montantRetraitInterBancaire,
  daily,
  weekly,
}: InfoProps) => {
  // A line needs both an amount and a place. With 500,00 and 300,00 but a null weekly text, only
  // the daily line with 500,00 remains.
  const shares = [
    { amount: montantRetraitEtranger, where: daily },
    { amount: montantRetraitInterBancaire, where: weekly },
  ].filter(({ amount, where }) => amount && where);
  // The introduction belongs to the lines, so it disappears with them. The explicit comparison
  // gives false for an empty list, whereas a bare length would give 0, which React Native can't
  // draw outside a text element.
  return (
    shares.length > 0 && (
      <View style={styles.breakdown}>
        <Paragraph>{RETRAIT_DONT}</Paragraph>
        {shares.map((share) => (
          <Share key={share.where} {...share} />
        ))}
      </View>
    )
  );
};

/**
 * The outer paragraph holds the amount and the place as one text, so they wrap together and only
 * the amount takes the accent style.
 */
const Share = ({ amount, where }: { amount?: string; where: string | null }) => (
  <Paragraph kind="medium">
    <Paragraph kind="mediumBold" style={styles.accent}>{`• ${amount ?? ''}${EUR} `}</Paragraph>
    {where}
  </Paragraph>
);

const styles = StyleSheet.create({
  breakdown: { minWidth: 250, width: '75%' },
  accent: { color: palette.frenchBlue },
  button: { alignItems: 'flex-start', marginTop: 16 },
});
