import { useIsFocused } from '@react-navigation/native';
import { Toast } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useStores } from '@/shared/store/access';
import { ToastMessage } from '../rules/texts';

/** Reports the outcome of a deletion once, on the screen that is in front. */
export const BeneficiaryDeletionToast = observer(() => {
  const { tiersStore } = useStores();
  const isFocused = useIsFocused();
  const outcome = tiersStore.dataDeleteTiersInter;
  const isOver = RemoteData.isSettled(outcome);
  return isFocused && isOver ? (
    <Toast
      isVisible
      message={
        RemoteData.isFailure(outcome)
          ? ToastMessage.FAILED_ADD_BENEFICIARY
          : ToastMessage.SUCCESS_ADD_BENEFICIARY
      }
      defaultPosition={70}
      toValue={15}
      onEnd={tiersStore.resetDeleteTiersInter}
    />
  ) : null;
});
