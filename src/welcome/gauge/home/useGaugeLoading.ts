import { useFocusEffect } from '@react-navigation/native';
import { AuthNavigationHelper, AuthenticationQueueManager } from '@zq/authentication';
import { RemoteData, rememberCustomer } from '@zq/core';
import { reaction } from 'mobx';
import { useCallback } from 'react';
import type { RootStore } from '@/app/store/RootStore';
import { useStores } from '@/shared/store/access';

/** Asks for the gauge at each visit, and again when it was forgotten under the open page. */
export const useGaugeLoading = (): void => {
  const stores = useStores();
  useFocusEffect(
    useCallback(() => {
      const { gaugeStore, authInfoStore } = stores;
      const isSigningIn = () => RemoteData.isPending(authInfoStore.remoteGetAuthInfo);
      const giveWay = () => {
        if (RemoteData.isPending(gaugeStore.remoteGaugeInfos)) {
          gaugeStore.reset();
          // A sign-in without a screen that waits for another one would be sent beside the next, and replace its session.
          if (!AuthNavigationHelper.isOpen()) {
            AuthenticationQueueManager.clearRecovery();
          }
        }
      };
      void load(stores);
      const ends = [
        // Whoever wants their accounts waits neither for the gauge nor for the sign-in without a screen that it needs.
        reaction(isSigningIn, (isAsked) => isAsked && giveWay()),
        reaction(
          () => RemoteData.isInitial(gaugeStore.remoteGaugeInfos) && !isSigningIn(),
          (isForgotten) => isForgotten && void load(stores),
        ),
      ];
      return () => {
        ends.forEach((end) => end());
        // Nor does whoever goes elsewhere, to block a card.
        giveWay();
      };
    }, [stores]),
  );
};

const TRACE = { id: 'gauge_loading' };

/** The gauge comes first: the number on the bell can wait for it. */
const load = async (stores: RootStore): Promise<void> => {
  const { gaugeStore, alerteStore, lastOperationsStore, performanceStore } = stores;
  const isCustomerThere = rememberCustomer();
  const { idPrestaTech: formerAccount, soldeCav: formerBalance } = gaugeStore;
  void performanceStore.start(TRACE);
  performanceStore.putStep({ ...TRACE, attr: 'step_1', value: 'loading' });
  await gaugeStore.fetchGaugeInfos();
  if (!isCustomerThere() || RemoteData.isInitial(gaugeStore.remoteGaugeInfos)) {
    return;
  }
  // The last operations stand below the balance: they have to be of the same account, and lead up to it.
  if (gaugeStore.idPrestaTech !== formerAccount || gaugeStore.soldeCav !== formerBalance) {
    lastOperationsStore.clear();
  }
  await alerteStore.fetchNouvellesAlertes();
  performanceStore.putStep({ ...TRACE, attr: 'step_2', value: 'loaded' });
  await performanceStore.stop(TRACE);
};
