import { useFocusEffect } from '@react-navigation/native';
import { Page, RemoteCommonError, StyledReverseScrollView, Wrapper } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { getSplitedOpeInfos } from '../operationRules';
import { OperationsLoading } from '../OperationsLoading';
import type { OperationsCourantesAnswer } from '../records';
import type { DetailParameters, Given } from '../routeParameters';
import { useCurrentOperations } from '../useCurrentOperations';
import { OperationContent } from './OperationContent';
import { useOperationDetails } from './useOperationDetails';

type Props = Given<DetailParameters> & { navigation: Pick<Navigation, 'setParams'> };

/** One booked operation. Whoever opens it first, from a page of the bank say, has the list of its account loaded. */
export const OperationDetail = observer(({ route, navigation }: Props) => {
  const { idOpe, idPrestaTech, typePrestation, notificationType, tagsAdded } = route.params ?? {};
  const { operationsStore } = useStores();
  useFocusEffect(useCallback(() => operationsStore.setHasBeenOnDetailOpe(true), [operationsStore]));

  // Without an account of its own the operation is looked for in the one that its id names.
  const account = idPrestaTech || getSplitedOpeInfos(idOpe).prestationIdTechnique || undefined;
  const [list, , retry] = useCurrentOperations(account, wholeAnswer);
  const details = useOperationDetails(idOpe, typePrestation);

  if (!RemoteData.isSettled(list)) {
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
  return (
    <Page style={{ justifyContent: 'center' }}>
      <Wrapper marginHorizontal>
        <RemoteCommonError onPress={retry} />
      </Wrapper>
    </Page>
  );
});

const wholeAnswer = (answer: OperationsCourantesAnswer) => answer;
