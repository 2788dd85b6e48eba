/*
 * Loads the future operations of one account and picks a view by the state of the request: an
 * error with a retry, the list, or a placeholder. All three build on the same `topSpace`, so the
 * content starts at the same height when the state changes.
 */
import { useStackHeaderHeights } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { AccountParameters } from './accountParameters';
import { TOP_TABBAR_OPERATIONS } from './measures';
import { selectOperationFuturesData } from './operationsData';
import { OperationsFailure } from './OperationsFailure';
import { OperationsLoading } from './OperationsLoading';
import { PlannedOperations } from './PlannedOperations';
import { useFutureOperations } from './useFutureOperations';

/** Tab "À venir" with the future operations. */
export const FutureOperations = observer(({ idTechnique, typePrestation }: AccountParameters) => {
  const topSpace = useStackHeaderHeights().fullHeaderHeight + TOP_TABBAR_OPERATIONS;
  const [operations, retry, account] = useFutureOperations(idTechnique, selectOperationFuturesData);

  // Failure is handled first. Whatever is neither a failure nor a success, such as a request that
  // hasn't started, falls through to the placeholder below.
  if (RemoteData.isFailure(operations)) {
    return <OperationsFailure topSpace={topSpace + ABOVE_BALANCE} retry={retry} />;
  }
  return RemoteData.isSuccess(operations) ? (
    <PlannedOperations
      data={operations.value}
      account={account}
      idTechnique={idTechnique}
      typePrestation={typePrestation}
      topSpace={topSpace}
    />
  ) : (
    <OperationsLoading topSpace={topSpace + ABOVE_BALANCE} />
  );
});

/** Space between the tab bar and a placeholder or an error message. The list adds this space itself. */
const ABOVE_BALANCE = 16;
