/*
 * Sends a category change to the bank and spreads the outcome to the detail store's status, the
 * operation list, the analytics and a toast. The status starts at undefined, becomes 'loading' for
 * the request and ends at 'success' or 'failure'. After each wait, the session is checked before
 * the stores are touched, so a late answer changes nothing for a customer who has gone.
 */
import { customSlugify } from '@zq/analytics';
import { ToastMessage } from '@zq/components';
import { Either, createSessionCheck, serviceBuilder } from '@zq/core';
import { useCallback } from 'react';
import { AnalyticsService } from '@/shared/analytics';
import { useStores } from '@/shared/store/access';
import type { CategorieChoisie } from '../categories';
import type { OperationCourante } from '../models';
import type { Categorie } from '../records';
import { CategoryInformationMessage } from './CategoryInformationMessage';
import { buildModifyCategoryService, type CategoryChange } from './services';

/**
 * Built once for the module, so the calls of every component that uses the hook share one service.
 */
const modifyCategory = buildModifyCategoryService(serviceBuilder);

/**
 * Returns a function that changes the category of an operation. The customer doesn't have to wait, because
 * the result is shown on any screen.
 */
export const useCategoryModify = () => {
  const { operationsStore, operationDetailsStore } = useStores();
  return useCallback(
    async (
      operation: OperationCourante,
      change: CategoryChange | undefined,
      newCategory: CategorieChoisie,
      newSubCategory: Categorie,
      idOpe: string,
      updateAll: boolean,
      typePrestation?: string,
    ): Promise<void> => {
      // Comes before the check for a change, so that a call without one still clears the status of
      // an earlier attempt.
      operationDetailsStore.setCategoryUpdateStatus(undefined);
      if (!change) {
        return;
      }
      operationDetailsStore.setCategoryUpdateStatus('loading');
      // Created before the request, because the checks after each wait ask about the session in
      // which the change was sent.
      const isCustomerThere = createSessionCheck();
      const outcome = await modifyCategory(change, updateAll);
      if (!isCustomerThere()) {
        return;
      }
      const texts = updateAll ? forAll : forOne;
      if (Either.isLeft(outcome)) {
        if (isCustomerThere(outcome)) {
          await operationsStore.followFailedChange(outcome.left, () =>
            ToastMessage.show({ type: 'error', text1: texts.failure }),
          );
        }
        // Asks again, because the session can end while `followFailedChange` is awaited.
        if (isCustomerThere()) {
          operationDetailsStore.setCategoryUpdateStatus('failure');
        }
        return;
      }
      operationDetailsStore.setCategoryUpdateStatus('success');
      // Without a sub-category in the choice, the list and the analytics stay untouched, but the
      // success toast still appears.
      if (newCategory.ssCat) {
        operationsStore.updateCategorieOfOneCurrentOperation(idOpe, newCategory);
        // `||` also skips an empty label: with an `ssCat.lib` of '' and a `cat.lib` of 'Logement',
        // the old category is reported from 'Logement'.
        void AnalyticsService.trackScreen('OperationCategorizedDetailSuccess', {
          oldCategorie: customSlugify(operation.ssCat?.lib || operation.cat?.lib),
          newCategorie: customSlugify(newSubCategory.lib || newCategory.lib),
          typeCompte: customSlugify(typePrestation),
        });
      }
      ToastMessage.show({ type: 'success', text1: texts.success });
    },
    [operationsStore, operationDetailsStore],
  );
};

/**
 * Read only when the returned function runs, so both sets of texts can stand below the hook.
 */
const forOne = {
  success: CategoryInformationMessage.SINGLE_OPERATION_RECATOGERIZATION_SUCCESS,
  failure: CategoryInformationMessage.SINGLE_OPERATION_RECATOGERIZATION_FAILURE,
};
const forAll = {
  success: CategoryInformationMessage.MASSIVE_OPERATION_RECATOGERIZATION_SUCCESS,
  failure: CategoryInformationMessage.MASSIVE_OPERATION_RECATOGERIZATION_FAILURE,
};
