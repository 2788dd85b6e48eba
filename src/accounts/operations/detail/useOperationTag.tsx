/*
 * Sends a tick to the bank and copies it into the shared operations store only once the bank has
 * accepted it. A failure leaves the store's tick alone and goes to the store's follow-up with an
 * error message, provided that the session check made before the request still agrees.
 */
import { InfoModalContent, Modal } from '@zq/components';
import { Either, createSessionCheck, serviceBuilder } from '@zq/core';
import { useCallback } from 'react';
import { PointageInfo } from '@/accounts/accountTexts';
import { useStores } from '@/shared/store/access';
import type { OperationCourante } from '../models';
import { buildUpdatePointageOperationService } from './services';

const updatePointage = buildUpdatePointageOperationService(serviceBuilder);

type Tick = {
  /** Number of the operation. */
  idOpe: string;
  tagged: boolean;
};

/** Returns a function that ticks an operation, first at the bank and then in the lists. */
export const useOperationTag = () => {
  const { operationsStore } = useStores();
  return useCallback(
    async (operation: OperationCourante, { idOpe, tagged }: Tick): Promise<void> => {
      const isCustomerThere = createSessionCheck();
      const outcome = await updatePointage({ an200_idOpe: idOpe, an200_isPointee: tagged });
      if (Either.isRight(outcome)) {
        // The store gets the full id, such as "12/31012024/ID", whereas the request carries only
        // the number, here "12".
        operationsStore.updateTagOfOneCurrentOperation(operation.idOpe, tagged);
      } else if (isCustomerThere(outcome)) {
        // Awaited, so that `usePointage` keeps showing the requested state until the follow-up has
        // ended.
        await operationsStore.followFailedChange(outcome.left, sayThatItFailed);
      }
    },
    [operationsStore],
  );
};

const sayThatItFailed = () =>
  Modal.show({
    uniqueID: 'PRI_updateOperationTag',
    modalProps: { isVisible: true },
    modalKind: 'error',
    modalChildren: <InfoModalContent title={PointageInfo.TITLE} message={PointageInfo.SUB_TITLE} />,
    contentProps: { primaryButton: { text: "J'ai compris" } },
  });
