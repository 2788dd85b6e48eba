import { AccountTile, CurrencyType, useComponentsTheme } from '@zq/components';
import type { Carte } from '@/accounts/prestation';
import {
  buildEncoursCarteImputation,
  calculMontantEncoursCarte,
  getStateCard,
  isDoubleEncoursDisplayed,
} from '@/accounts/prestationRules';
import { toCardTile } from './cardTile';

type Props = {
  carte: Carte;
  onPress?: () => void;
  isLastItem?: boolean;
  disabled?: boolean;
  /** Shows the amount even if the row is disabled. */
  allowMontantOnTile?: boolean;
  /**
   * True if the row stands for a monthly debit among the account's operations. It then shows only that
   * amount.
   */
  isAgregat?: boolean;
  isShadowVisible?: boolean;
};

/** Row for a bank card under its account. */
export const BankCardItem = ({
  carte,
  onPress,
  isLastItem,
  disabled = false,
  allowMontantOnTile,
  isAgregat = false,
  isShadowVisible = true,
}: Props) => {
  const { iconColor } = useComponentsTheme().components;
  const { isIndispo } = getStateCard(carte.etatCarte);
  const { carteDebitDiffere, montantProchaineEcheance, montantProchaineEcheanceMoisSuivant } = carte;
  const hasTwoDebits = !isAgregat && isDoubleEncoursDisplayed(carte);
  const debits = [montantProchaineEcheance, hasTwoDebits ? montantProchaineEcheanceMoisSuivant : null];
  // A missing amount doesn't mean that there is nothing to pay.
  const montant = debits.every((debit) => debit == null) ? null : calculMontantEncoursCarte(...debits);
  // A former monthly debit has an amount, even if the card has immediate debit now.
  const isDebit = isAgregat || !!carteDebitDiffere;

  return (
    <AccountTile
      {...toCardTile(carte)}
      kindNumCompte="captionSmall"
      displayAmount={isDebit}
      soldeTotal={montant}
      devise={carte.devise || CurrencyType.EUR}
      allowMontantOnTile={allowMontantOnTile}
      encoursCarteEcheance={hasTwoDebits ? buildEncoursCarteImputation(carte) : undefined}
      iconRight={isDebit || isIndispo ? undefined : 'ico_chevron_right'}
      iconRightStyle={{ width: 16, height: 10, tintColor: iconColor.medium }}
      onPress={onPress}
      isDisabled={disabled || isIndispo}
      isFirstItem={false}
      isLastItem={isLastItem}
      isShadowVisible={isShadowVisible}
    />
  );
};
