/*
 * Lets the customer choose how the transfer is made, once the accounts are loaded and it is
 * settled whether the beneficiary's bank can be reached. The outer component gathers these facts
 * and shows a spinner until then, and the inner one turns them into tiles. A press ends in
 * `choose`, which writes the type and the day to the shared `vupriStore` and gives it the means to
 * navigate. The deferred type first goes through the date picker.
 */
import { useNavigation } from '@react-navigation/native';
import { Page, StyledReverseScrollView, TitleWithLine } from '@zq/components';
import { parseDateOptionFrToDate } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useIsVigiloActiveOrTabletWithDeviceActive } from '@/security/signature/useTerminals';
import { AnalyticsService, Screens } from '@/shared/analytics';
import type { Navigation } from '@/shared/navigation/routes';
import { StepDatePicker } from '@/shared/presence/StepDatePicker';
import { useStores } from '@/shared/store/access';
import { AccountsSpinner } from '../accounts/AwaitedAccounts';
import { useFetchAccounts } from '../accounts/useFetchAccounts';
import { today } from '../rules/schedule';
import { LabelTypeTransfer, TransferTypeChoice } from '../rules/types';
import type { TransferAccounts } from '../services/records';
import { typeOf } from '../store/transferType';
import { isInstantPaymentAllowed } from './tileMessages';
import { TileTypeTransfer } from './TileTypeTransfer';
import { toTransferTiles } from './transferTiles';
import { useCheckTransferIpReachability } from './useCheckTransferIpReachability';
import { useRenewal } from './useRenewal';

/** Step of the wizard for the type of transfer: classic, instant, deferred or permanent. */
export const TransferTypeScreen = observer(() => {
  const { listAccountsVuPri: terms, compteEmetteur, beneficiaire } = useStores().vupriStore;
  const isRenewing = useRenewal();
  // The fetch is held back while `isRenewing` is true, and the hook gets its go-ahead on a later
  // render.
  useFetchAccounts(!isRenewing);
  const isVigiloActive = useIsVigiloActiveOrTabletWithDeviceActive();
  // While `terms` is null, `isInstantPaymentAllowed` returns false. The hook can therefore be
  // called on every render, as React requires, even before the accounts are there.
  const [isAsking, isBankReachable] = useCheckTransferIpReachability(
    isInstantPaymentAllowed({ terms, emitter: compteEmetteur, beneficiary: beneficiaire, isVigiloActive }),
  );
  // `TransferTypes` is mounted only with loaded terms, which is why `Offer` needs no null. If the
  // spinner returns, it is unmounted and an open date picker closes with it.
  return (
    <Page>
      {!terms || isRenewing || isAsking ? (
        <AccountsSpinner />
      ) : (
        <TransferTypes {...{ terms, isVigiloActive, isBankReachable }} />
      )}
    </Page>
  );
});

type Offer = { terms: TransferAccounts; isVigiloActive: boolean; isBankReachable: boolean };

const TransferTypes = observer((offer: Offer) => {
  const { vupriStore } = useStores();
  const { navigate } = useNavigation<Navigation>();
  const [isPickingDate, setPickingDate] = useState(false);
  const { compteEmetteur: emitter, beneficiaire: beneficiary } = vupriStore;
  const { derniereDateExecutionPossible } = offer.terms.listeEmetteursBeneficiaires;
  // Serves as the day of the tiles that ask for no date and as the earliest day in the picker.
  const firstDay = vupriStore.firstDay ?? today();

  // The type is stored before the day, so `editDebitDate` already runs with the new choice in the
  // store.
  const choose = (choice: TransferTypeChoice, date: Date) => {
    vupriStore.setTransferTypeChoice(choice);
    vupriStore.editDebitDate(date, (route) => navigate(route));
  };

  const tiles = toTransferTiles(
    {
      ...offer,
      emitter,
      beneficiary,
      // Passes null instead of the customer's last choice, because only the accounts decide which types are
      // possible.
      type: typeOf(null, emitter, beneficiary),
    },
    {
      [LabelTypeTransfer.CLASSIC]: () => choose(TransferTypeChoice.CLASSIC, firstDay),
      [LabelTypeTransfer.INSTANT]: () => choose(TransferTypeChoice.INSTANT, firstDay),
      // Opening the picker stores nothing. If the customer cancels, the type and the day chosen
      // earlier stay as they were.
      [LabelTypeTransfer.DEFERRED]: () => {
        void AnalyticsService.trackScreen(Screens.VupriDeferredDate);
        setPickingDate(true);
      },
      [LabelTypeTransfer.PERMANENT]: () => {
        // Runs before `choose`, so that the permanent type starts without the details of an
        // earlier visit.
        vupriStore.clearVirememtPermanentStepTypeOfTransfer();
        choose(TransferTypeChoice.PERMANENT, firstDay);
      },
    },
  );

  return (
    <StyledReverseScrollView contentContainerStyle={styles.content}>
      <TitleWithLine>{'Quel type\nde virement ?'}</TitleWithLine>
      {tiles.map((tile) => (
        <TileTypeTransfer
          key={tile.type}
          {...tile}
          accessibilityLabel={`${tile.label} (${tile.price}) ${tile.description} ${tile.disabled ? 'Ce type de virement est désactivé' : ''}`}
        />
      ))}
      <StepDatePicker
        isVisible={isPickingDate}
        date={firstDay}
        minimumDate={firstDay}
        maximumDate={parseDateOptionFrToDate(derniereDateExecutionPossible)}
        onConfirm={(date) => {
          // The picker is closed before `choose`, which can navigate to the next step.
          setPickingDate(false);
          choose(TransferTypeChoice.DEFERRED, date);
        }}
        onCancel={() => setPickingDate(false)}
      />
    </StyledReverseScrollView>
  );
});

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 24, gap: 12 },
});
