import { useFocusDataStore, type DataStore } from '@zq/core';
import { useEffect } from 'react';

/**
 * Returns `[the mapped list, refresh]`. The list stays for as long as its screen is open, so the way back from an entry
 * keeps its place. The next visit asks the bank again: customers look there whether they have paid.
 */
export const useListOfNow = <Result, Mapped>(
  dataStore: DataStore<void, Result>,
  select: (result: Result) => Mapped,
) => {
  useEffect(() => () => dataStore.clear(), [dataStore]);
  return useFocusDataStore(dataStore, select);
};
