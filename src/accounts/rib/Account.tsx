import { AccountTile } from '@zq/components';
import type { Prestation } from '../prestation';
import { getIconByPrestaType } from '../prestationRules';

type Props = { account: Prestation; displayAmount: boolean; onPress: () => void };

/** Also an account that is unavailable has bank details. */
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
