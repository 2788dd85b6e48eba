import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { HeaderRight } from '@/accounts/menu/HeaderRight';
import { shortcutsOf } from '@/accounts/shortcuts/shortcutsOf';
import { useAccount } from '@/accounts/useAccount';

type Props = { idTechnique?: string; typePrestation?: string };

/** Account menu in the header. It is hidden if the screen has a row of shortcuts instead. */
export const ProductMenu = observer((props: Props) => {
  const [data] = useAccount(props.idTechnique);
  const account = RemoteData.getValue(data);
  return account && shortcutsOf(account) ? null : <HeaderRight {...props} />;
});
