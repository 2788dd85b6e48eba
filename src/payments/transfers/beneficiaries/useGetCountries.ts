import { useFocusDataStore } from '@zq/core';
import { useStores } from '@/shared/store/access';

/** Returns `[data, reload]` for the countries of beneficiaries and their banks. */
export const useGetCountries = () =>
  useFocusDataStore(useStores().countriesVupriDataStore, ({ donnees }) => donnees);
