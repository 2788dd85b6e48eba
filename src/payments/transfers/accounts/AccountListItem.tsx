/*
 * Maps an account to the shared row and hands the whole account to `onPress`, not just its
 * identifier.
 */
import type { VupriAccount } from '../services/records';
import { BeneficiaryListItem } from './BeneficiaryListItem';

type Props = {
  item: VupriAccount;
  onPress: (account: VupriAccount) => void;
  /**
   * If false, both balances are passed as null, and the row shows no amount.
   */
  showAccountBalance: boolean;
};

/** Row for an account that the customer can choose. */
export const AccountListItem = ({ item, onPress, showAccountBalance }: Props) => (
  <BeneficiaryListItem
    iban={item.iban}
    codeBanque={item.codeBanque}
    libelle={item.libelleToDisplay}
    encryptedId={item.id}
    onPress={() => onPress(item)}
    montantSoldeVeille={showAccountBalance ? item.montantSoldeVeille : null}
    montantSoldeIndicatif={showAccountBalance ? item.montantSoldeIndicatif : null}
  />
);
