/*
 * Draws one row with the bank's icon, the label and the IBAN, and adds a balance if one can be
 * read. Missing texts become empty strings.
 */
import { AccountTile, CurrencyType, Wrapper, getBankIcon, getBankName } from '@zq/components';
import { transferAmountOf, type TransferAmount } from '@/payments/common/amounts';

type Props = {
  iban?: string | null;
  codeBanque?: string | null;
  libelle?: string | null;
  encryptedId: string;
  onPress?: (encryptedId: string, codeBanque?: string | null) => void;
  montantSoldeVeille?: TransferAmount | null;
  montantSoldeIndicatif?: TransferAmount | null;
};

/** Row for a beneficiary, or for an account of the customer with its balance. */
export const BeneficiaryListItem = ({
  iban,
  codeBanque,
  libelle,
  encryptedId,
  onPress,
  montantSoldeVeille,
  montantSoldeIndicatif,
}: Props) => {
  // The indicative balance has priority. If its amount can't be read, the one of the day before is
  // used, and the currency comes from the same record. Without either, the tile gets no amount at
  // all.
  const balance = [montantSoldeIndicatif, montantSoldeVeille].find((each) => transferAmountOf(each) !== null);
  return (
    <Wrapper marginHorizontal>
      <AccountTile
        label={libelle ?? ''}
        numeroCompte={iban ?? ''}
        iconLeft={getBankIcon(codeBanque)}
        iconLeftAccessibilityLabel={getBankName(codeBanque)}
        onPress={onPress && (() => onPress(encryptedId, codeBanque))}
        hasBoldAmount
        {...(balance && {
          soldeTotal: transferAmountOf(balance),
          devise: balance.codeDevise || CurrencyType.EUR,
        })}
      />
    </Wrapper>
  );
};
