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
  /** Keeps the amount of a disabled row. */
  allowMontantOnTile?: boolean;
  /** The card stands for the sum of its operations: only its next debit counts. */
  isAgregat?: boolean;
  isShadowVisible?: boolean;
};

/** One bank card as a row under its account. */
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
  const montant = hasTwoDebits
    ? calculMontantEncoursCarte(montantProchaineEcheance, montantProchaineEcheanceMoisSuivant)
    : // What the bank does not tell is not nothing to pay.
      (montantProchaineEcheance ?? null);
  // A card can have changed to immediate debit since: its former monthly debit still has an amount.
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
