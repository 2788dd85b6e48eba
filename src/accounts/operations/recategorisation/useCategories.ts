import { useFocusDataStore } from '@zq/core';
import type { CategoriesAnswer } from '@/accounts/services';
import { rootStore, useStores } from '@/shared/store/access';
import { getCategoryId } from '../categories';
import type { Operation } from '../models';

/** So that the categories are under way when their screen opens. */
export const askForCategories = (operation: Operation): void =>
  void rootStore().categoriesDataStore.getData({ an200_idSplite: getCategoryId(operation) });

/** What an operation of the given category can become: [the categories, ask again]. */
export const useCategories = (an200_idSplite: string) =>
  useFocusDataStore(useStores().categoriesDataStore, ({ donnees }: CategoriesAnswer) => donnees, {
    an200_idSplite,
  });
