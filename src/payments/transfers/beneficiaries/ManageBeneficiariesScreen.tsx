/*
 * Has the first page of beneficiaries loaded on focus and shows an error, the list or a
 * placeholder, depending on the state of that data. The button of the error calls the same loader
 * again. The toast stands outside these three branches, so the outcome of a deletion is reported
 * even while the list is loading or has failed.
 */
import { useIsFocused } from '@react-navigation/native';
import { Page, RemoteCommonError, Wrapper } from '@zq/components';
import { RemoteData, useLoadOnFocus } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { SignatureModal } from '@/security/signature/SignatureModal';
import { AnalyticsService, Screens } from '@/shared/analytics';
import { useStores } from '@/shared/store/access';
import { BeneficiaryDeletionToast } from './BeneficiaryDeletionToast';
import { BeneficiaryList } from './BeneficiaryList';
import { BeneficiaryListLoading } from './BeneficiaryListLoading';
import type { BeneficiaryList as Loaded } from './TiersStore';

/** List of the customer's beneficiaries. */
export const ManageBeneficiariesScreen = observer(() => {
  const { tiersStore } = useStores();
  const list = tiersStore.beneficiaryList;
  useLoadOnFocus(list, tiersStore.fetchBeneficiaryList);
  useTrackedList(list);

  return (
    <Page>
      {RemoteData.isFailure(list) ? (
        <Wrapper marginVertical={24}>
          <RemoteCommonError onPress={tiersStore.fetchBeneficiaryList} />
        </Wrapper>
      ) : RemoteData.isSuccess(list) ? (
        <>
          <BeneficiaryList beneficiaries={list.value.beneficiaries} />
          <SignatureModal />
        </>
      ) : (
        <BeneficiaryListLoading />
      )}
      <BeneficiaryDeletionToast confirms />
    </Page>
  );
});

/** Reports the screen to analytics at each visit, and again when more beneficiaries arrive. */
const useTrackedList = (list: RemoteData<Loaded>) => {
  const isFocused = useIsFocused();
  // Depends on the whole list, so a further page triggers another report during the same visit. A
  // list that is loading or has failed reports nothing.
  useEffect(() => {
    if (isFocused && RemoteData.isSuccess(list)) {
      // Counts the rows loaded so far, not those the bank has. Two pages of 20 give "40", and a
      // missing array gives "0".
      const numberOfBeneficiaries = String(list.value.beneficiaries?.length ?? 0);
      void AnalyticsService.trackScreen(Screens.VupriBeneficiariesList, { numberOfBeneficiaries });
    }
  }, [isFocused, list]);
};
