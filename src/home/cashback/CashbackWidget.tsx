/*
 * Decides what the home page shows for cashback from two remote states, the customer's key and the
 * kitty: an error with a retry, nothing, a placeholder or the content. The order of the checks
 * matters, because each one relies on the cases that the earlier ones have ruled out. A press on
 * the content is tracked first, then opens the partner's page in the external browser.
 */
import { RemoteCommonError, Wrapper } from '@zq/components';
import { RemoteData, openLinkInExternalBrowser } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { remoteConfig } from '@/shared/remote-config';
import { useAccountsFirst } from '../useAccountsFirst';
import { useTrackOpenWidget } from '../widget-frame/useTrackOpenWidget';
import { WidgetHeaderWithContextMenu } from '../widget-frame/WidgetHeaderWithContextMenu';
import type { WidgetRecord } from '../widgetConfiguration';
import type { WidgetProps } from '../widgets/widgetFactory';
import { CashbackContent, LoadingCashback } from './CashbackContent';
import { amountOf, determineUrlRedirectionWidget, pendingAmountOf } from './cashbackRules';
import type { InfoCagnotteCashback } from './services';
import { useInfoCashback } from './useInfoCashback';

/** Widget with the kitty that the customer has earned at the partner's shops. */
export const CashbackWidget = observer(({ config }: WidgetProps) => {
  // The hooks stand before the first `return`, because React needs them to run in the same order
  // on each render.
  const [, haveAccountsFailed] = useAccountsFirst();
  const [token, cagnotte, retry] = useInfoCashback();
  const trackOpenWidget = useTrackOpenWidget(config);

  if (RemoteData.isFailure(token) || RemoteData.isFailure(cagnotte)) {
    return (
      <CashbackWidgetContainer config={config}>
        <Wrapper centered>
          <RemoteCommonError onPress={retry} />
        </Wrapper>
      </CashbackWidgetContainer>
    );
  }
  // Without the service the store never asks for the kitty, which then stays initial. This check
  // must come before the placeholder, or that would never go away.
  if (RemoteData.isSuccess(token) && !token.value?.affiche) {
    return null;
  }
  // Loading depends on the accounts. If they have failed and no key was requested, the widget
  // hides instead of waiting.
  if (RemoteData.isInitial(token) && haveAccountsFailed) {
    return null;
  }
  // From here on both values are present, and TypeScript knows it too.
  if (!RemoteData.isSuccess(token) || !RemoteData.isSuccess(cagnotte)) {
    return (
      <CashbackWidgetContainer config={config}>
        <LoadingCashback />
      </CashbackWidgetContainer>
    );
  }

  // The page depends on the amount: 1250 cents are 12.5 euros, below 20, so the offers open.
  const open = () => {
    trackOpenWidget();
    void openLinkInExternalBrowser(determineUrlRedirectionWidget(token.value, cagnotte.value));
  };
  return hasSomethingToShow(cagnotte.value) ? (
    <CashbackWidgetContainer config={config}>
      <CashbackContent infoCagnotteCashback={cagnotte.value} onPress={open} />
    </CashbackWidgetContainer>
  ) : null;
});

/**
 * An empty kitty is shown only if the remote setting asks for it. Otherwise one positive amount is
 * enough: with 0 cents available and 500 pending, the widget appears.
 */
const hasSomethingToShow = (cagnotte: InfoCagnotteCashback) =>
  remoteConfig.getBoolean('cashback_display_cagnotte_solde_zero') ||
  amountOf(cagnotte) > 0 ||
  pendingAmountOf(cagnotte) > 0;

/**
 * Shared by the error, the placeholder and the content, so the header stays the same when the
 * state changes.
 */
const CashbackWidgetContainer = ({ config, children }: { config: WidgetRecord; children: ReactNode }) => (
  <Wrapper kind="large">
    <WidgetHeaderWithContextMenu config={config} showMenuConfigureAccounts={false}>
      Cashback
    </WidgetHeaderWithContextMenu>
    {children}
  </Wrapper>
);
