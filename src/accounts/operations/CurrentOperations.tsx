import { useStackHeaderHeights } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useIsAwaited } from '@/shared/motion/useIsAwaited';
import { useStores } from '@/shared/store/access';
import type { AccountParameters } from './accountParameters';
import { BookedOperations } from './BookedOperations';
import { TOP_TABBAR_OPERATIONS } from './measures';
import { selectOperationsData } from './operationsData';
import { OperationsFailure } from './OperationsFailure';
import { OperationsLoading } from './OperationsLoading';
import { useRefundOperations } from './refunds/useRefundOperations';
import { useCurrentOperations } from './useCurrentOperations';

/** Tab "Solde indicatif" with the booked operations. During a search it is shown without the tabs. */
export const CurrentOperations = observer((parameters: AccountParameters) => {
  const { idTechnique, typePrestation, idTechniquePourMobile } = parameters;
  const { isSearchActivated } = useStores().operationsStore;
  const { fullHeaderHeight } = useStackHeaderHeights();
  const belowTabs = fullHeaderHeight + TOP_TABBAR_OPERATIONS + 16;
  const [operations, loadMore, retry, isLoadingMore, account] = useCurrentOperations(
    idTechnique,
    selectOperationsData(typePrestation),
  );

  // The link to refunds appears together with the list. If it came later, it would push the operations down,
  // and a press could hit the wrong one.
  const refunds = useRefundOperations(account && idTechniquePourMobile, Boolean);
  const areRefundsAwaited = useIsAwaited(
    RemoteData.isSuccess(operations) && !!idTechniquePourMobile && !RemoteData.isSettled(refunds),
  );

  if (RemoteData.isFailure(operations)) {
    return <OperationsFailure topSpace={belowTabs} retry={retry} />;
  }
  return RemoteData.isSuccess(operations) && !areRefundsAwaited ? (
    <BookedOperations
      data={operations.value}
      account={account}
      idTechniquePourMobile={idTechniquePourMobile}
      prestationIdTechnique={account?.idTechnique ?? idTechnique}
      topSpace={isSearchActivated ? fullHeaderHeight : belowTabs}
      loadMore={loadMore}
      isLoadingMore={isLoadingMore}
    />
  ) : (
    <OperationsLoading topSpace={belowTabs} />
  );
});
