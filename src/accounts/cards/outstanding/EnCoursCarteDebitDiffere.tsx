import { LoadingPlace, RemoteCommonError, Wrapper } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { AnalyticsService } from '@/analytics';
import { useStores } from '@/store/access';
import { Skeleton } from '../../loading/Skeleton';
import type { PrestationType } from '../../prestation';
import { SuccessOperationList } from './SuccessOperationList';

type Props = { idTechnique: string; typePrestation?: PrestationType; closeModal: () => void };

/** What the card has still to debit. Whoever opens the panel has asked for it. */
export const EnCoursCarteDebitDiffere = observer(({ idTechnique, ...props }: Props) => {
  const { operationsCardStore } = useStores();
  const outstanding = operationsCardStore.operationsDeferredDebitCard;
  useEffect(() => void AnalyticsService.trackScreen('DeferredCardInProgress'), []);

  if (RemoteData.isSuccess(outstanding)) {
    return <SuccessOperationList {...outstanding.value.donnees} {...props} />;
  }
  return RemoteData.isFailure(outstanding) ? (
    <Wrapper centered marginVertical>
      <RemoteCommonError onPress={() => operationsCardStore.fetchOperationsDeferredDebitCard(idTechnique)} />
    </Wrapper>
  ) : (
    <LoadingOperationList />
  );
});

const LoadingOperationList = () => (
  <LoadingPlace>
    <Wrapper marginHorizontal marginVertical>
      <Skeleton bars={BARS} height={500} />
    </Wrapper>
  </LoadingPlace>
);

/** A debit's day and total, then its purchases. */
const BARS = [
  { left: 0, top: 4, width: 170, height: 18 },
  { right: 0, top: 4, width: 84, height: 18 },
  ...Array.from({ length: 7 }, (_, index) => 60 + index * 57).flatMap(
    (top) =>
      [
        { left: 12, top: top + 12, width: 32, height: 32 },
        { left: 56, top: top + 21, width: '40%', height: 14 },
        { right: 12, top: top + 21, width: 64, height: 14 },
      ] as const,
  ),
] as const;
