/*
 * Gathers the gauge's settings, the accounts and their balances, and shows a spinner, an error
 * with a retry, or the form. The form appears once all three are there, with the balances turned
 * into a lookup by account id. Its save comes back here through `useChange`, and a successful one
 * leads to another tab.
 */
import { useNavigation } from '@react-navigation/native';
import { Page, RemoteCommonError, SharedStatusBar, Spinner, Wrapper } from '@zq/components';
import { RemoteData, useSingleRun } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { selectSyntheseParGroupeProduit } from '@/accounts/selectors';
import { useAccounts } from '@/accounts/useAccounts';
import { useChange, useIsWaiting } from '@/payments/common/useChange';
import { useKeptOnceLoaded } from '@/payments/common/useKeptOnceLoaded';
import { openInTab } from '@/shared/navigation/inTab';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import type { SettingsToSave } from '../records';
import { useAbmAccounts, useGaugeSettings, useSaveGaugeSettings } from '../useGaugeStores';
import { AccountModalInfo } from './AccountModalInfo';
import { mappedSoldeByPrestationId } from './gaugeRatio';
import { GaugeSettingsForm } from './GaugeSettingsForm';

/**
 * Screen "Compte favori et jauge": the customer chooses which account the gauge follows, and what it shows.
 */
export const GaugeSettingsPage = observer(() => {
  const navigation = useNavigation<Navigation>();
  const [settings, fetchSettings, forgetSettings] = useGaugeSettings();
  const [accounts, fetchAccounts] = useAbmAccounts();
  const [newestSynthesis, fetchSynthesis] = useAccounts(selectSyntheseParGroupeProduit);
  // Keeps the loaded balances while newer ones are fetched. Using `newestSynthesis` directly would
  // replace the form with the spinner during a reload, and typed text would be lost.
  const synthesis = useKeptOnceLoaded(newestSynthesis);
  const [, saveGaugeSettings] = useSaveGaugeSettings();
  const { change } = useStores().saveGaugeSettingsStore;
  // Replaces the whole form with the spinner, whereas `isSaving` leaves the form in place and
  // marks its button as loading.
  const isWaiting = useIsWaiting(change);

  const [refreshAllGaugeServices, isRefreshing] = useSingleRun(async () => {
    await fetchAccounts();
    await fetchSynthesis();
    await fetchSettings();
  });

  const [save, isSaving] = useChange(
    change,
    forgetSettings,
    async (isWanted, noteSent, wanted: SettingsToSave) => {
      noteSent();
      const isSaved = await saveGaugeSettings(wanted);
      // A customer who has left the screen in the meantime stays where they are.
      if (isSaved && isWanted()) {
        openInTab(Routes.Autres, Routes.OthersHub, { saveGaugeSettings: true });
      }
      // Returned even if the customer has left, so `useChange` learns the outcome either way.
      return isSaved;
    },
  );

  const all: RemoteData<unknown>[] = [settings, accounts, synthesis];
  const record = RemoteData.getValue(settings);
  const comptes = RemoteData.getValue(accounts)?.comptes;
  const groups = RemoteData.getValue(synthesis);

  // A refresh loads the data one after the other. Until its turn, data that failed before still counts as
  // failed, so `isRefreshing` keeps the spinner.
  if (isWaiting || isRefreshing || (!all.some(RemoteData.isFailure) && !all.every(RemoteData.isSuccess))) {
    return (
      <Frame isCentered>
        <Spinner size="large" />
      </Frame>
    );
  }
  // One failure is enough to get here, even while other data is still loading. An empty list of
  // accounts is not missing data: `![]` is false, so that customer goes on to the form with
  // `AccountModalInfo` above it.
  if (!record || !comptes || !groups) {
    return (
      <Frame>
        <Wrapper centered marginVertical>
          <RemoteCommonError onPress={() => void refreshAllGaugeServices()} />
        </Wrapper>
      </Frame>
    );
  }
  return (
    <Frame>
      <GaugeSettingsForm
        gaugeSettings={record}
        abmAccounts={comptes}
        soldesById={mappedSoldeByPrestationId(groups)}
        loading={isSaving}
        onSaveSettings={save}
      />
      <AccountModalInfo isVisible={comptes.length === 0} onUserClose={() => navigation.goBack()} />
    </Frame>
  );
});

/**
 * Sits at the root of all three results, so React keeps the page and status bar mounted and swaps
 * just the children.
 */
const Frame = ({ isCentered = false, children }: { isCentered?: boolean; children: ReactNode }) => (
  <Page style={isCentered && { justifyContent: 'center' }}>
    <SharedStatusBar kind="connected" />
    {children}
  </Page>
);
