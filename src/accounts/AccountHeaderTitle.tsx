import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { NavigationHeaderTitle } from '@/navigation/header';
import type { AccountsListAnswer } from './prestation';
import { selectAccount, selectSyntheseParGroupeProduit } from './selectors';
import { useAccounts } from './useAccounts';

/** The name of the account that a screen is about. */
export const AccountHeaderTitle = observer(({ idTechnique }: { idTechnique?: string }) => {
  const [label] = useAccounts(
    useCallback(
      (answer: AccountsListAnswer) =>
        selectAccount(idTechnique)(selectSyntheseParGroupeProduit(answer))?.labelToDisplay,
      [idTechnique],
    ),
  );
  return (
    <NavigationHeaderTitle>{(RemoteData.isSuccess(label) && label.value) || '...'}</NavigationHeaderTitle>
  );
});
