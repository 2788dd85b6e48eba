import { useFocusEffect } from '@react-navigation/native';
import { RemoteData } from '@zq/core';
import { useCallback, useEffect } from 'react';
import type { AccountsListAnswer } from '@/accounts/prestation';
import { useAccounts } from '@/accounts/useAccounts';
import { useStores } from '@/shared/store/access';

/**
 * The customer's widgets, for an observer. A link can lead to the screen that arranges them past the home screen, so
 * each of the two brings them back itself: what is arranged before that would take the place of the saved order.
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
