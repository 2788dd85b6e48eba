/*
 * Shows the customer's Pelagio contracts, one tile for each. The result depends on the state of
 * the contracts: nothing, an error, a placeholder, the list or the offer. `usePelagioAccounts`
 * supplies both that state and the function that loads it again, which the error screen calls on a
 * press. `gaugeOf` computes the fill of a contract's bar, and `Contract` draws the bar and puts it
 * into words for screen readers. As a mobx observer, the widget is drawn again when observable
 * state that it has read changes.
 */
import { AccountTile, RemoteCommonError, Wrapper } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { PelagioAccount } from '@/accounts/abm/PelagioAccountsStore';
import { LoadingService } from '@/accounts/loading/placeholders';
import { calculSoldeJauge, getIconByPrestaType } from '@/accounts/prestationRules';
import { suspensionNoteOf } from '@/accounts/tiles/Account';
import { openInTab } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import { PelagioOffer } from '../promotions/offers';
import { useAccountsFirst } from '../useAccountsFirst';
import { useTrackOpenWidget } from '../widget-frame/useTrackOpenWidget';
import { WidgetHeaderWithContextMenu } from '../widget-frame/WidgetHeaderWithContextMenu';
import type { WidgetRecord } from '../widgetConfiguration';
import { usePelagioAccounts } from './usePelagioAccounts';
import type { WidgetProps } from './widgetFactory';

/** Widget with the customer's Pelagio contracts, or with the offer if there are none. */
export const PelagioWidget = observer(({ config, navigation }: WidgetProps) => {
  const [, haveAccountsFailed] = useAccountsFirst();
  const [contracts, reload] = usePelagioAccounts();

  // The load of the contracts depends on the accounts, so if those have failed, the state can stay
  // initial. This check must come before the one for the placeholder, which would otherwise be
  // shown with nothing to end it.
  if (RemoteData.isInitial(contracts) && haveAccountsFailed) {
    return null;
  }
  if (RemoteData.isFailure(contracts)) {
    return (
      <Wrapper centered kind="large">
        <RemoteCommonError onPress={reload} />
      </Wrapper>
    );
  }
  // Covers the initial state as well as a running load. Below this return, `contracts` is a
  // success, so `value` can be read.
  if (!RemoteData.isSuccess(contracts)) {
    return (
      <Wrapper kind="large">
        {renderWidgetHeader(config)}
        <LoadingService />
      </Wrapper>
    );
  }
  return contracts.value.length > 0 ? (
    <Wrapper kind="large">
      {renderWidgetHeader(config)}
      {contracts.value.map((contract) => (
        <Contract key={contract.id} contract={contract} config={config} />
      ))}
    </Wrapper>
  ) : (
    <PelagioOffer config={config} navigation={navigation} />
  );
});

const renderWidgetHeader = (config: WidgetRecord) => (
  <WidgetHeaderWithContextMenu config={config}>Pelagio</WidgetHeaderWithContextMenu>
);

const Contract = ({ contract, config }: { contract: PelagioAccount; config: WidgetRecord }) => {
  const trackOpenWidget = useTrackOpenWidget(config);
  const gauge = gaugeOf(contract);
  // A missing gauge stays undefined for the bar but counts as 0 in the label: 0.25 reads as
  // "25.00%", undefined as "0.00%".
  const gaugeLabel = `solde actuel ${((gauge ?? 0) * 100).toFixed(2)}% du plafond`;

  const open = () => {
    trackOpenWidget();
    openInTab(Routes.Accueil, Routes.PelagioDetails, { url: contract.url });
  };

  return (
    <Wrapper marginHorizontal kind="medium">
      <AccountTile
        label={contract.labelToDisplay}
        numeroCompte={contract.numeroCompteFormate ?? ''}
        isNumberFormatted
        numberPrefix="N°"
        displayAmount={false}
        iconLeft={getIconByPrestaType(contract.typePrestation)}
        iconLeftAccessibilityLabel={gaugeLabel}
        progressBarValue={gauge}
        progressBarAccessibilityLabel={gaugeLabel}
        note={suspensionNoteOf({ ...contract, label: contract.labelToDisplay })}
        onPress={open}
      />
    </Wrapper>
  );
};

/** Returns the balance as a share of the ceiling, or undefined if the contract has no ceiling. */
const gaugeOf = ({ plafondDefini, soldes, montantPlafond }: PelagioAccount) =>
  plafondDefini && soldes?.soldeActuel && montantPlafond
    ? calculSoldeJauge(soldes.soldeActuel, montantPlafond)
    : undefined;
