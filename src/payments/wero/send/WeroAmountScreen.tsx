/*
 * Lets the customer enter the amount of a payment, within the ceiling that comes with the list of
 * debit accounts. The list also decides whether the paying account can be set without asking. A
 * submitted amount is first checked by the bank, and only an accepted one is stored in the
 * transfer store, which then receives the navigation function.
 */
import { useFocusEffect } from '@react-navigation/native';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { useKeptOnceLoaded } from '@/payments/common/useKeptOnceLoaded';
import type { Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { AmountItem } from '../components/AmountItem';
import { RemotePart } from '../components/RemotePart';
import { TunnelPage } from '../components/TunnelPage';
import { readCeiling } from '../readCeiling';
import { personOf, wayOf } from '../stepEvent';
import { sendTrackClick } from '../tracking';
import { useStepEvent } from '../useStepEvent';
import { useWeroCheckOutstanding } from './useWeroCheckOutstanding';
import { useWeroListAccountsEmetteur } from './useWeroListAccountsEmetteur';

/** Step for the amount of a payment. A single account is chosen at once. */
export const WeroAmountScreen = observer(({ navigation }: { navigation: Navigation }) => {
  const { weroTransferStore } = useStores();
  const { accounts: newest, refresh } = useWeroListAccountsEmetteur();
  const accounts = useKeptOnceLoaded(newest);

  // Runs at each focus, and again if the accounts change while the screen is focused. Without
  // useCallback it would run after every render. An empty list or several accounts leave the store
  // as it is.
  useFocusEffect(
    useCallback(() => {
      if (RemoteData.isSuccess(accounts) && accounts.value.listeEmetteursWero.length === 1) {
        weroTransferStore.setDefaultTransmitter(accounts.value.listeEmetteursWero[0]);
      }
    }, [accounts, weroTransferStore]),
  );

  // The ceiling uses || and not ??, because ?? would keep a ceiling of 0 and block every amount.
  return (
    <TunnelPage title="Quel montant ?">
      <RemotePart data={accounts} onRetry={refresh}>
        {({ plafondWeroEnvoiArgent }) => (
          <AmountPart
            navigation={navigation}
            // The bank sends 0 if it has set no ceiling.
            transferLimit={readCeiling(plafondWeroEnvoiArgent) || readCeiling()}
          />
        )}
      </RemotePart>
    </TunnelPage>
  );
});

type Props = { navigation: Navigation; transferLimit: number };

/**
 * Rendered from the loaded data, so its hooks start only once the ceiling is known.
 */
const AmountPart = observer(({ navigation, transferLimit }: Props) => {
  const { weroStore, weroTransferStore } = useStores();
  const [check, isLoading] = useWeroCheckOutstanding();
  useStepEvent('WeroAmounts', weroTransferStore.beneficiary);

  const submit = (amount: string) => {
    sendTrackClick('ClickWeroAmount', {
      eventName: 'clic-sur-continuer',
      ...personOf(weroTransferStore.beneficiary),
      ...wayOf(weroStore),
    });
    // The click is tracked before this check, so refused amounts are counted too. After a refusal
    // the callback does not run, and the stored amount stays unchanged.
    void check(amount, () => weroTransferStore.setItems({ amount }, navigation.navigate));
  };

  return (
    <AmountItem
      amount={weroTransferStore.amount ?? ''}
      transferLimit={transferLimit}
      isLoading={isLoading}
      onSubmitAmount={submit}
    />
  );
});
