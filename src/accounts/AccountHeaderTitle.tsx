import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { NavigationHeaderTitle } from '@/shared/navigation/header';
import { useAccount } from './useAccount';

/** Header title with the name of an account. */
export const AccountHeaderTitle = observer(({ idTechnique }: { idTechnique?: string }) => {
  const [account] = useAccount(idTechnique);
  const label = RemoteData.isSuccess(account) && account.value?.labelToDisplay;
  return <NavigationHeaderTitle>{label || '...'}</NavigationHeaderTitle>;
});
