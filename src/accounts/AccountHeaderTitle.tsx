import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { NavigationHeaderTitle } from '@/shared/navigation/header';
import { useAccount } from './useAccount';

/** The name of the account that a screen is about. */
export const AccountHeaderTitle = observer(({ idTechnique }: { idTechnique?: string }) => {
  const [account] = useAccount(idTechnique);
  const label = RemoteData.isSuccess(account) && account.value?.labelToDisplay;
  return <NavigationHeaderTitle>{label || '...'}</NavigationHeaderTitle>;
});
