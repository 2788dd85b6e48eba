import { useFocusEffect } from '@react-navigation/native';
import { AuthNavigationHelper, AuthenticationQueueManager } from '@zq/authentication';
import { RemoteData, createSessionCheck } from '@zq/core';
import { reaction } from 'mobx';
import { useCallback } from 'react';
import type { RootStore } from '@/app/store/RootStore';
import { useStores } from '@/shared/store/access';

/** Loads the gauge at each visit, and again if it is reset while the page is open. */
export const useGaugeLoading = (): void => {
  const stores = useStores();
  useFocusEffect(
    useCallback(() => {
      const { gaugeStore, authInfoStore } = stores;
      const isSigningIn = () => RemoteData.isPending(authInfoStore.remoteGetAuthInfo);
      const giveWay = () => {
        if (RemoteData.isPending(gaugeStore.remoteGaugeInfos)) {
          gaugeStore.reset();
          // A sign-in without a screen that is still waiting must end, too. It would run beside the next
          // sign-in and replace its session.
          if (!AuthNavigationHelper.isOpen()) {
            AuthenticationQueueManager.clearRecovery();
          }
        }
      };
      void load(stores);
      const ends = [
        // A customer who opens their accounts must not wait for the gauge, nor for the sign-in without a
        // screen that the gauge needs.
        reaction(isSigningIn, (isAsked) => isAsked && giveWay()),
        reaction(
          () => RemoteData.isInitial(gaugeStore.remoteGaugeInfos) && !isSigningIn(),
          (isForgotten) => isForgotten && void load(stores),
        ),
      ];
      return () => {
        ends.forEach((end) => end());
        // A customer who goes to another screen, such as to block a card, must not wait for the gauge either.
        giveWay();
      };
    }, [stores]),
  );
};

const TRACE = { id: 'gauge_loading' };

/** Loads the gauge, then the alerts. The number on the bell can wait. */
const load = async (stores: RootStore): Promise<void> => {
  const { gaugeStore, alerteStore, lastOperationsStore, performanceStore } = stores;
  const isCustomerThere = createSessionCheck();
  const { idPrestaTech: formerAccount, soldeCav: formerBalance } = gaugeStore;
  void performanceStore.start(TRACE);
  performanceStore.putStep({ ...TRACE, attr: 'step_1', value: 'loading' });
  await gaugeStore.fetchGaugeInfos();
  if (!isCustomerThere() || RemoteData.isInitial(gaugeStore.remoteGaugeInfos)) {
    return;
  }
  // The last operations appear below the balance, so they must belong to the same account and the same
  // balance.
  if (gaugeStore.idPrestaTech !== formerAccount || gaugeStore.soldeCav !== formerBalance) {
    lastOperationsStore.clear();
  }
  await alerteStore.fetchNouvellesAlertes();
  performanceStore.putStep({ ...TRACE, attr: 'step_2', value: 'loaded' });
  await performanceStore.stop(TRACE);
};
