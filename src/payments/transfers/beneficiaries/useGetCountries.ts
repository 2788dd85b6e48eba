import { useFocusDataStore } from '@zq/core';
import { useStores } from '@/shared/store/access';

/** The countries of beneficiaries and their banks, and how to ask for them anew. */
export const useGetCountries = () =>
  useFocusDataStore(useStores().countriesVupriDataStore, ({ donnees }) => donnees);
