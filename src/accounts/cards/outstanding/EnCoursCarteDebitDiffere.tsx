/*
 * Shows the state of the shared store's request for a card's future debits: the operations, an
 * error with a retry, or a placeholder. It doesn't start the first request itself, so the store
 * must already be loading the right card when this is mounted.
 */
import { RemoteCommonError, Wrapper } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { OperationsLoading } from '@/accounts/operations/OperationsLoading';
import type { PrestationType } from '@/accounts/prestation';
import { AnalyticsService } from '@/shared/analytics';
import { useStores } from '@/shared/store/access';
import { SuccessOperationList } from './SuccessOperationList';

type Props = { idTechnique: string; typePrestation?: PrestationType; closeModal: () => void };

/** Future debits of a card. `openOutstanding` has already requested them. */
export const EnCoursCarteDebitDiffere = observer(({ idTechnique, ...props }: Props) => {
  const { operationsCardStore } = useStores();
  const outstanding = operationsCardStore.operationsDeferredDebitCard;
  // The `void` makes the effect return undefined, since React would treat any other result as a
  // cleanup function. The empty list of dependencies tracks the screen once per mount.
  useEffect(() => void AnalyticsService.trackScreen('DeferredCardInProgress'), []);

  // The answer's fields are spread first, so a prop of the same name would win over them.
  if (RemoteData.isSuccess(outstanding)) {
    return <SuccessOperationList {...outstanding.value.donnees} {...props} />;
  }
  // The retry is the only use of idTechnique here. It must name the card whose debits were
  // requested, or the retry would load another card's.
  return RemoteData.isFailure(outstanding) ? (
    <Wrapper centered marginVertical>
      <RemoteCommonError onPress={() => operationsCardStore.fetchOperationsDeferredDebitCard(idTechnique)} />
    </Wrapper>
  ) : (
    <OperationsLoading topSpace={24} />
  );
});
