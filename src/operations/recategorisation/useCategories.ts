import { useFocusDataStore } from '@zq/core';
import type { CategoriesAnswer } from '@/accounts/services';
import { useStores } from '@/store/access';

/** What an operation of the given category can become: [the categories, ask again]. */
export const useCategories = (an200_idSplite: string) =>
  useFocusDataStore(useStores().categoriesDataStore, ({ donnees }: CategoriesAnswer) => donnees, {
    an200_idSplite,
  });
