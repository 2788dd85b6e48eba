import { useNavigation, useRoute } from '@react-navigation/native';
import { Either, TechnicalError } from '@zq/core';
import { ZQDeviceInfo, crashlytics } from '@zq/platform';
import { followOrder, nameTransfer } from '@/payments/common/followOrder';
import { useChange } from '@/payments/common/useChange';
import { ActionLevel } from '@/security/signature/signing';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { isAtStep } from '@/shared/presence/useIsAtStep';
import { useStores } from '@/shared/store/access';
import { showModalMessageVupri } from '../components/showModalMessageVupri';
import { CodePeriodicityToPeriodicityForUpdate } from '../rules/periodicity';
import type { OrderDetail } from '../services/records';
import { saveTransferVupriService, updatePermanentTransferCheckVupriService } from '../services/services';
import { closeSteps } from './closeSteps';
import { unchangedOrder, type OrderChange } from './unchangedOrder';
import { useOrder } from './useOrder';

const tracking = { route: 'VupriErrorActionDetail', action: 'modification-virement-permanent' } as const;

/**
 * Returns a function that changes a permanent transfer, and whether a change is running. The change is
 * checked, signed and saved. Then the order's page opens.
 */
export const useUpdatePermanentTransfer = (refSI: string) => {
  const { signatureStore, ordersListVupriDataStore } = useStores();
  const { change, forget, setUpdatedSuccessfullyValue } = useOrder(refSI);
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();

  /** `cl200_periodicity` in `changed` is a letter, as in the details of the order. */
  const [updatePermanentTransfer, isLoading] = useChange(
    change,
    forget,
    async (isWanted, noteSent, order: OrderDetail, changed: Partial<OrderChange>) => {
      const {
        cl200_periodicity: letter = '',
        an200_amount,
        ...rest
      } = { ...unchangedOrder(order), ...changed };
      const cl200_periodicity = CodePeriodicityToPeriodicityForUpdate[letter];
      // The bank takes an order as a whole, so a change without the amount or the rhythm would lose it. The
      // bank can have rhythms that this version doesn't know.
      if (an200_amount === undefined || cl200_periodicity === undefined) {
        showModalMessageVupri(new TechnicalError(), { tracking });
        return undefined;
      }
      const outcome = await signatureStore.sendSigned({
        request: async () => {
          const check = await updatePermanentTransferCheckVupriService({
            ...rest,
            an200_idTransfer: refSI,
            an200_amount,
            cl200_periodicity,
          });
          if (Either.isLeft(check) && isAtStep(Routes.PermanentTransferDetail)) {
            // The customer has left the step. The order can have changed at the bank, so its page reads it
            // again. In an open step, this would delete what the customer has typed.
            forget();
          }
          return Either.map(check, ({ donnees }) => ({
            action_level: ActionLevel.NORMAL,
            idVirement: donnees.idVirement,
          }));
        },
        send: (signed, { idVirement }) => {
          crashlytics.log('vupri - signature return data - execute update');
          noteSent();
          return saveTransferVupriService({
            b64e200_idVirement: idVirement,
            an200_deviceModel: ZQDeviceInfo.DEVICE_MODEL,
            ...signed,
          });
        },
        forgetChanged: () => ordersListVupriDataStore.clear(),
      });
      const isDone = outcome && Either.isRight(outcome);
      const explain = (error: Error) => showModalMessageVupri(error, { tracking });
      followOrder(outcome, {
        name: nameTransfer(order.montantToDisplay, order.libelleBeneficiaireToDisplay),
        participle: 'modifié',
        list: 'le suivi de vos virements',
        isAtStep: isWanted,
        done: () => {
          setUpdatedSuccessfullyValue(true);
          crashlytics.log('vupriSave OK - navigate to screen');
          navigation.popTo(Routes.PermanentTransferDetail, { refSI });
        },
        refused: explain,
        unanswered: explain,
        forget: () => {
          // A customer who comes back to the closed step finds the order's page instead, which reports the
          // change.
          if (closeSteps(refSI, key) && isDone) {
            setUpdatedSuccessfullyValue(true);
          }
        },
      });
      return isDone;
    },
  );

  return { isLoading, updatePermanentTransfer };
};
