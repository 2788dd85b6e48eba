import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { HeaderRight } from '@/accounts/menu/HeaderRight';
import { shortcutsOf } from '@/accounts/shortcuts/shortcutsOf';
import { useAccount } from '@/accounts/useAccount';

type Props = { idTechnique?: string; typePrestation?: string };

/** The account's menu, unless its screen offers the same in a row of shortcuts. */
export const ProductMenu = observer((props: Props) => {
  const [account] = useAccount(props.idTechnique);
  const hasShortcuts = RemoteData.isSuccess(account) && account.value && shortcutsOf(account.value);
  return hasShortcuts ? null : <HeaderRight {...props} />;
});
