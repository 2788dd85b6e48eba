import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { RemoteData, useFocusDataStore, type DataStore } from '@zq/core';
import { useCallback, useEffect } from 'react';

/**
 * Returns `[list, refresh]`. The list shows customers whether they have paid, so it loads again at each
 * visit, even if only another tab was open in between. The way back from an entry keeps the list and its
 * place.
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
        // Keeps the list if the customer has opened an entry, which lies above it in the same stack. Also
        // keeps a list that is still loading, because a sign-in may cover it.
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
