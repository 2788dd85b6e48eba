import { useFocusDataStore } from '@zq/core';
import type { CategoriesAnswer } from '@/accounts/services';
import { rootStore, useStores } from '@/shared/store/access';
import { getCategoryId } from '../categories';
import type { Operation } from '../models';

/** Requests the categories before their screen opens. */
export const askForCategories = (operation: Operation): void =>
  void rootStore().categoriesDataStore.getData({ an200_idSplite: getCategoryId(operation) });

/** Returns `[categories, reload]`: what an operation with the given category can change to. */
export const useCategories = (an200_idSplite: string) =>
  useFocusDataStore(useStores().categoriesDataStore, ({ donnees }: CategoriesAnswer) => donnees, {
    an200_idSplite,
  });
