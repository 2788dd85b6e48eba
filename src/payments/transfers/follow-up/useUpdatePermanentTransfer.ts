import { useNavigation, useRoute } from '@react-navigation/native';
import { Either, TechnicalError, useIsMountedRef } from '@zq/core';
import { ZQDeviceInfo, crashlytics } from '@zq/platform';
import { followOrder, nameTransfer } from '@/payments/common/followOrder';
import { closeInTransfers } from '@/payments/common/navigation';
import { useOnceClosed } from '@/payments/common/useOnceClosed';
import { ActionLevel } from '@/security/signature/signing';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useTask } from '@/shared/presence/useTask';
import { useStores } from '@/shared/store/access';
import { showModalMessageVupri } from '../components/showModalMessageVupri';
import { CodePeriodicityToPeriodicityForUpdate } from '../rules/periodicity';
import type { OrderDetail } from '../services/records';
import { saveTransferVupriService, updatePermanentTransferCheckVupriService } from '../services/services';
import { unchangedOrder, type OrderChange } from './unchangedOrder';

const tracking = { route: 'VupriErrorActionDetail', action: 'modification-virement-permanent' } as const;

/** Has a change of a permanent transfer checked, signed and saved, and shows the order with it. */
export const useUpdatePermanentTransfer = () => {
  const {
    signatureStore,
    permanentTransferStore,
    ordersListVupriDataStore,
    orderDetailVupriDataStore,
    orderDetailModificationPermanentTransferVupriDataStore,
  } = useStores();
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();
  const isMounted = useIsMountedRef();
  const onceClosed = useOnceClosed();

  /** The customer may be changing another one by then. */
  const forgetOrder = ({ refSI }: OrderDetail) => {
    orderDetailVupriDataStore.clearData({ an200_idVirement: refSI });
    orderDetailModificationPermanentTransferVupriDataStore.clearData({ an200_idVirement: refSI });
  };

  /** The periodicity is the letter that the order carries. */
  const [updatePermanentTransfer, isLoading] = useTask(
    async (isWanted, order: OrderDetail, changed: Partial<OrderChange>) => {
      const { startDate } = permanentTransferStore;
      const {
        cl200_periodicity = '',
        an200_amount,
        ...change
      } = {
        ...unchangedOrder(order, startDate),
        ...changed,
      };
      // Without its amount the order would be changed to nothing.
      if (an200_amount === undefined) {
        showModalMessageVupri(new TechnicalError(), { tracking });
        return;
      }
      let idVirement = '';
      const outcome = await signatureStore.sendSigned({
        request: async () => {
          const check = await updatePermanentTransferCheckVupriService({
            ...change,
            an200_amount,
            cl200_periodicity: CodePeriodicityToPeriodicityForUpdate[cl200_periodicity],
          });
          if (Either.isLeft(check)) {
            // Who has left meanwhile has given the change up.
            if (isWanted(check)) {
              showModalMessageVupri(check.left, { tracking });
            }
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
        // An old order would put back what was changed last.
        forgetChanged: (isRefused) => {
          ordersListVupriDataStore.clear();
          if (isRefused) {
            onceClosed(() => forgetOrder(order));
          } else {
            forgetOrder(order);
          }
        },
      });
      const explain = (error: Error) => showModalMessageVupri(error, { tracking });
      followOrder(outcome, {
        name: nameTransfer(order.montantToDisplay, order.libelleBeneficiaireToDisplay),
        participle: 'modifié',
        list: 'le suivi de vos virements',
        isAtStep: isWanted,
        done: () => {
          permanentTransferStore.setUpdatedSuccessfullyValue(true);
          crashlytics.log('vupriSave OK - navigate to screen');
          navigation.popTo(Routes.PermanentTransferDetail, { refSI: order.refSI });
        },
        refused: explain,
        unanswered: explain,
        forget: () => {
          // Who comes back to the step finds the order in its place, and reads there that it was changed.
          if (isMounted.current && outcome && Either.isRight(outcome)) {
            permanentTransferStore.setUpdatedSuccessfullyValue(true);
          }
          closeInTransfers(key);
        },
      });
    },
  );

  return { isLoading, updatePermanentTransfer };
};
