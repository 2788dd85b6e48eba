import { AccountTile } from '@zq/components';
import type { Prestation } from '../prestation';
import { getIconByPrestaType } from '../prestationRules';

type Props = { account: Prestation; displayAmount: boolean; onPress: () => void };

/**
 * Tile in the list of accounts with bank details. An unavailable account has bank details, too, so it gets
 * the same tile.
 */
export const Account = ({ account, displayAmount, onPress }: Props) => (
  <AccountTile
    label={account.labelToDisplay}
    numeroCompte={account.numeroCompteFormate ?? ''}
    isNumberFormatted
    iconLeft={getIconByPrestaType(account.typePrestation)}
    devise={account.soldes?.devise}
    soldeTotal={account.soldes?.soldeTotal}
    displayAmount={displayAmount}
    onPress={onPress}
  />
);
