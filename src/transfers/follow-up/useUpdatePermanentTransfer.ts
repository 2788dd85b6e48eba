/*
 * Gives a screen a function that changes a permanent transfer, and a flag that is true while it
 * runs. The change goes to the check service first, whose answer supplies the `idVirement` that
 * the save needs; `signatureStore.sendSigned` ties the two together with the signature. A saved
 * change is flagged in `permanentTransferStore` and its detail is opened, while a failed check or
 * save shows a modal.
 */
import { Either } from '@zq/core';
import { ZQDeviceInfo, crashlytics } from '@zq/platform';
import { useState } from 'react';
import { Routes } from '@/navigation/routes';
import { ActionLevel } from '@/signature/signing';
import { useStores } from '@/store/access';
import { showModalMessageVupri } from '../components/showModalMessageVupri';
import { openInTransfers } from '../rules/navigation';
import { CodePeriodicityToPeriodicityForUpdate } from '../rules/periodicity';
import {
  saveTransferVupriService,
  updatePermanentTransferCheckVupriService,
  type ModificationQuery,
} from '../services/services';

const tracking = { route: 'VupriErrorActionDetail', action: 'modification-virement-permanent' } as const;

/** Has a change of a permanent transfer checked, signed and saved, and shows the order with it. */
export const useUpdatePermanentTransfer = () => {
  const { signatureStore, permanentTransferStore, ordersListVupriDataStore, orderDetailVupriDataStore } =
    useStores();
  const [isLoading, setIsLoading] = useState(false);

  /** The periodicity is the letter that the order carries. */
  const updatePermanentTransfer = async ({ cl200_periodicity = '', ...change }: ModificationQuery) => {
    // Shared by the two callbacks: `request` fills it and `send` reads it, so a save only makes
    // sense after a check that succeeded.
    let idVirement = '';
    const outcome = await signatureStore.sendSigned({
      request: async () => {
        // The letter was taken out of `change` and goes back in as its mapped value; the other
        // fields pass through as they are.
        const check = await updatePermanentTransferCheckVupriService({
          ...change,
          cl200_periodicity: CodePeriodicityToPeriodicityForUpdate[cl200_periodicity],
        });
        if (Either.isLeft(check)) {
          showModalMessageVupri(check.left, { tracking });
          // The modal has already given the reason, so no action level is returned.
          return undefined;
        }
        idVirement = check.right.donnees.idVirement;
        return { action_level: ActionLevel.NORMAL };
      },
      send: (signed) => {
        crashlytics.log('vupri - signature return data - execute update');
        return saveTransferVupriService({
          b64e200_idVirement: idVirement,
          an200_deviceModel: ZQDeviceInfo.DEVICE_MODEL,
          ...signed,
        });
      },
      // A change sends the whole order again: an old one would put back what was changed last.
      forgetChanged: () => {
        ordersListVupriDataStore.clear();
        orderDetailVupriDataStore.clear();
      },
    });
    // Without an outcome neither branch runs: no modal appears and the screen stays.
    if (outcome && Either.isRight(outcome)) {
      crashlytics.log('vupriSave OK - navigate to screen');
      permanentTransferStore.setUpdatedSuccessfullyValue(true);
      openInTransfers(Routes.PermanentTransferDetail, { refSI: change.an200_idTransfer });
    } else if (outcome) {
      showModalMessageVupri(outcome.left, { tracking });
    }
  };

  return {
    isLoading,
    updatePermanentTransfer: async (change: ModificationQuery) => {
      setIsLoading(true);
      try {
        await updatePermanentTransfer(change);
      } finally {
        // Stands in `finally` so that the flag also falls when the update throws; the error still
        // reaches the caller.
        setIsLoading(false);
      }
    },
  };
};
