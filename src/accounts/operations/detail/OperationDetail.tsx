import { useFocusEffect } from '@react-navigation/native';
import { Page, StyledReverseScrollView } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback, useLayoutEffect } from 'react';
import type { Navigation } from '@/shared/navigation/routes';
import { ScreenFailure } from '@/shared/navigation/ScreenFailure';
import { useStores } from '@/shared/store/access';
import { canFollow, getSplitedOpeInfos } from '../operationRules';
import { OperationsLoading } from '../OperationsLoading';
import type { OperationsCourantesAnswer } from '../records';
import type { DetailParameters, Given } from '../routeParameters';
import { useCurrentOperations } from '../useCurrentOperations';
import { OperationContent } from './OperationContent';
import { useOperationDetails } from './useOperationDetails';

type Props = Given<DetailParameters> & { navigation: Pick<Navigation, 'setParams'> };

/**
 * Page with one booked operation. It loads the list of the account if a page of the bank has opened the
 * operation first.
 */
export const OperationDetail = observer(({ route, navigation }: Props) => {
  const { idOpe, idPrestaTech, typePrestation, notificationType, tagsAdded } = route.params ?? {};
  const { operationsStore } = useStores();
  useFocusEffect(useCallback(() => operationsStore.setHasBeenOnDetailOpe(true), [operationsStore]));

  // Without `idPrestaTech`, the account comes from the id of the operation.
  const account = idPrestaTech || getSplitedOpeInfos(idOpe).prestationIdTechnique || undefined;
  const [list, loadMore, retry, isLoadingMore] = useCurrentOperations(account, wholeAnswer);
  const details = useOperationDetails(idOpe, typePrestation);

  const isMissing = RemoteData.isSuccess(list) && RemoteData.isFailure(details);
  // A push can be about an operation that is older than the first batch. This runs before the screen is
  // painted, so that no error flashes up between two batches.
  useLayoutEffect(() => {
    if (isMissing && canFollow(idOpe, list.value.donnees.operations?.operations ?? [])) {
      void loadMore();
    }
  }, [isMissing, idOpe, list, loadMore]);

  if (!RemoteData.isSettled(list) || (isMissing && isLoadingMore)) {
    return (
      <Page>
        <OperationsLoading topSpace={24} />
      </Page>
    );
  }
  if (RemoteData.isSuccess(list) && RemoteData.isSuccess(details)) {
    return (
      <Page>
        <StyledReverseScrollView>
          <OperationContent
            key={idOpe}
            details={details.value}
            notificationType={notificationType}
            tagsAdded={tagsAdded}
            forgetReturn={() => navigation.setParams({ notificationType: null, tagsAdded: null })}
          />
        </StyledReverseScrollView>
      </Page>
    );
  }
  return <ScreenFailure onRetry={retry} />;
});

const wholeAnswer = (answer: OperationsCourantesAnswer) => answer;
