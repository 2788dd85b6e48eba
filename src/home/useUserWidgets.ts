import { useFocusEffect } from '@react-navigation/native';
import { RemoteData } from '@zq/core';
import { useCallback, useEffect } from 'react';
import type { AccountsListAnswer } from '@/accounts/prestation';
import { useAccounts } from '@/accounts/useAccounts';
import { useStores } from '@/shared/store/access';

/**
 * Returns the store of the widgets and loads the accounts that it needs. A link can open the screen for
 * arranging the widgets without the home page, so both screens call this hook. Without it, a change there
 * would replace the saved order. Call it from an observer.
 */
export const useUserWidgets = () => {
  const { widgetConfigStore } = useStores();
  // The products that the customer holds decide which widgets there are.
  const [list, , accounts] = useAccounts(wholeAnswer);

  useEffect(() => {
    if (RemoteData.isSuccess(list)) {
      void widgetConfigStore.initializeWidgetsOnAccountsSuccess(accounts ?? []);
    } else if (RemoteData.isFailure(list)) {
      void widgetConfigStore.initializeWidgetsOnAccountsFailure();
    }
  }, [widgetConfigStore, list, accounts]);

  useFocusEffect(useCallback(() => void widgetConfigStore.initializeUserWidgets(), [widgetConfigStore]));
  return widgetConfigStore;
};

const wholeAnswer = (answer: AccountsListAnswer) => answer;
