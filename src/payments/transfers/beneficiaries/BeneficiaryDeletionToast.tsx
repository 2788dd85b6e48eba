import { useIsFocused } from '@react-navigation/native';
import { Toast } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useStores } from '@/shared/store/access';
import { ToastMessage } from '../rules/texts';

type Props = {
  /**
   * True on the list. On the page of a beneficiary, the customer would take the confirmation for the deletion
   * of that one.
   */
  confirms?: boolean;
};

/** Reports once that a beneficiary could not be deleted or, on the list, that they were. */
export const BeneficiaryDeletionToast = observer(({ confirms = false }: Props) => {
  const { tiersStore } = useStores();
  const isFocused = useIsFocused();
  const outcome = tiersStore.dataDeleteTiersInter;
  const isConfirmed = isFocused && confirms && RemoteData.isSuccess(outcome);

  // A customer who leaves the list early has read the confirmation. A failure shows again on the next page.
  useEffect(() => (isConfirmed ? tiersStore.forgetConfirmedDeletion : undefined), [isConfirmed, tiersStore]);

  return isConfirmed || (isFocused && RemoteData.isFailure(outcome)) ? (
    <Toast
      isVisible
      message={isConfirmed ? ToastMessage.SUCCESS_ADD_BENEFICIARY : ToastMessage.FAILED_ADD_BENEFICIARY}
      defaultPosition={70}
      toValue={15}
      onEnd={tiersStore.resetDeleteTiersInter}
    />
  ) : null;
});
