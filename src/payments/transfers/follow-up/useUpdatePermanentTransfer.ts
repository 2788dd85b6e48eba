import { useNavigation } from '@react-navigation/native';
import { Either, ReactNavigationHelper, TechnicalError, useIsMountedRef } from '@zq/core';
import { ZQDeviceInfo, crashlytics } from '@zq/platform';
import { nameTransfer } from '@/payments/common/followOrder';
import { tellOutcome } from '@/payments/common/tellOutcome';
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
  const isMounted = useIsMountedRef();
  const onceClosed = useOnceClosed();

  const forgetOrder = () => {
    orderDetailVupriDataStore.clear();
    orderDetailModificationPermanentTransferVupriDataStore.clear();
  };

  /** Takes the place of the step, also under another tab; who has left the order is not called back to it. */
  const showUpdated = (refSI: string) => {
    if (isMounted.current || isDetailOnScreen(refSI)) {
      permanentTransferStore.setUpdatedSuccessfullyValue(true);
    }
    if (isMounted.current) {
      crashlytics.log('vupriSave OK - navigate to screen');
      navigation.popTo(Routes.PermanentTransferDetail, { refSI });
    }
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
            onceClosed(forgetOrder);
          } else {
            forgetOrder();
          }
        },
      });
      if (outcome && Either.isRight(outcome)) {
        showUpdated(order.refSI);
      } else if (outcome && isWanted()) {
        showModalMessageVupri(outcome.left, { tracking });
      } else if (outcome) {
        tellOutcome(outcome, {
          name: nameTransfer(order.montantToDisplay, order.libelleBeneficiaireToDisplay),
          participle: 'modifié',
          list: 'le suivi de vos virements',
        });
      }
    },
  );

  return { isLoading, updatePermanentTransfer };
};

const isDetailOnScreen = (refSI: string): boolean => {
  const route = ReactNavigationHelper.getCurrentRoute();
  const params = route?.params as { refSI?: string } | undefined;
  return route?.name === Routes.PermanentTransferDetail && params?.refSI === refSI;
};
