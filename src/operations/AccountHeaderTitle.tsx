/*
 * Shows an account's display label as a header title, looked up among the customer's accounts by
 * identifier.
 */
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import type { AccountsListAnswer } from '@/accounts/prestation';
import { selectAccount, selectSyntheseParGroupeProduit } from '@/accounts/selectors';
import { useAccounts } from '@/accounts/useAccounts';
import { NavigationHeaderTitle } from '@/navigation/header';

/** The name of the account that a screen is about. */
export const AccountHeaderTitle = observer(({ idTechnique }: { idTechnique?: string }) => {
  // The selector is memoised on idTechnique, so useAccounts gets a new function only when the
  // account changes.
  const [label] = useAccounts(
    useCallback(
      (answer: AccountsListAnswer) =>
        selectAccount(idTechnique)(selectSyntheseParGroupeProduit(answer))?.labelToDisplay,
      [idTechnique],
    ),
  );
  // Dots stand in while there is no successful answer, and also when the account is not found or
  // its label is empty.
  return (
    <NavigationHeaderTitle>{(RemoteData.isSuccess(label) && label.value) || '...'}</NavigationHeaderTitle>
  );
});
