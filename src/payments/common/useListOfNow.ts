import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { RemoteData, useFocusDataStore, type DataStore } from '@zq/core';
import { useCallback, useEffect } from 'react';

/**
 * Returns `[the mapped list, refresh]`. Customers look there whether they have paid, so each visit asks the bank again,
 * even if another tab was open in between. The way back from an entry keeps the list and its place.
 */
export const useListOfNow = <Result, Mapped>(
  dataStore: DataStore<void, Result>,
  select: (result: Result) => Mapped,
) => {
  const navigation = useNavigation();
  const { key } = useRoute();

  useFocusEffect(
    useCallback(
      () => () => {
        const data = dataStore.peekData();
        // An entry lies over the list in the same stack. A sign-in can cover a list that is still loading.
        if (navigation.getState()?.routes.at(-1)?.key === key && data && !RemoteData.isPending(data)) {
          dataStore.clear();
        }
      },
      [dataStore, key, navigation],
    ),
  );
  useEffect(() => () => dataStore.clear(), [dataStore]);
  return useFocusDataStore(dataStore, select);
};
