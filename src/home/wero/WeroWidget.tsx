import { customSlugify } from '@zq/analytics';
import { Wrapper } from '@zq/components';
import { memo } from 'react';
import { openFirstStep } from '@/payments/wero/tunnelStack';
import { useIsEpiEnrolled } from '@/payments/wero/useIsEpiEnrolled';
import { useScanQrCode } from '@/payments/wero/useScanQrCode';
import { UseCaseEntryType } from '@/payments/wero/WeroStore';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { openInTab } from '@/shared/navigation/inTab';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { WidgetHeaderWithContextMenu } from '../widget-frame/WidgetHeaderWithContextMenu';
import type { WidgetProps } from '../widgets/widgetFactory';
import { WeroActivationTile } from './WeroActivationTile';
import { WeroShortcuts } from './WeroShortcuts';

/**
 * Widget for payments between people. Customers who have activated the service can pay and ask for money from
 * here.
 */
export const WeroWidget = memo(({ config }: WidgetProps) => {
  const { weroStore, resetTunnelWero } = useStores();
  const [openScanner] = useScanQrCode();
  const isEnrolled = useIsEpiEnrolled();

  const openTransfers = (screen: RouteName, params?: object) => openInTab(Routes.Virements, screen, params);

  /**
   * Returns the handler of a press. It stores how the customer comes to Wero (`entry`) before the next screen
   * opens, because that screen reports it.
   */
  const way = (go: () => void, entry?: UseCaseEntryType) => (name: string) => {
    if (entry) {
      weroStore.setUseCaseEntryTracking(entry);
    }
    trackClickHere('SetUpMyAccountsWidgetContextMenu', { widgetName: customSlugify(name) });
    go();
  };
  /**
   * Begins a new payment or request, even if another one was left half-way. An order that the bank already has
   * goes on.
   */
  const begin = (firstStep: RouteName, entry: UseCaseEntryType) =>
    way(() => {
      resetTunnelWero();
      openFirstStep(firstStep);
    }, entry);
  const openHub = way(() => openTransfers(Routes.WeroHub));
  const scan = () =>
    openScanner({
      onSuccess: (data) => openTransfers(Routes.WeroScanQrCodeResult, { data, useCase: 'SCAN' }),
    });

  return (
    <Wrapper kind="large">
      <WidgetHeaderWithContextMenu
        config={config}
        showMenuConfigureAccounts={false}
        showWeroManagement={isEnrolled}
      >
        Wero
      </WidgetHeaderWithContextMenu>
      {isEnrolled ? (
        <WeroShortcuts
          onRequest={begin(Routes.WeroAmountRequest, UseCaseEntryType.DESTINATAIRE_DEMANDE)}
          onScan={way(scan, UseCaseEntryType.SCAN_QR_CODE_IN_APP)}
          onSend={begin(Routes.WeroAmount, UseCaseEntryType.EMMETTEUR_ENVOI)}
          onOpenHub={openHub}
        />
      ) : (
        <WeroActivationTile
          activationMessage="Simplifiez vos transactions. Envoyez ou demandez de l'argent simplement en utilisant Wero"
          buttonMessage="Découvrir le service"
          onPress={openHub}
        />
      )}
    </Wrapper>
  );
});
