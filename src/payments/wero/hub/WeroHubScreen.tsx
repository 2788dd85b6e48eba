/*
 * Builds the start page of Wero and decides on each focus whether the customer may stay. It first
 * resets the tunnel, then closes leftover steps or replaces itself with the activation. Presses go
 * through `enter`, `scan` or `open`, which combine the click event, changes to the stores and the
 * navigation in a fixed order. The sections below only receive these functions, so tracking and
 * routes are decided here.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { BETWEEN_THE_BARS, Page, SharedStatusBar, StyledReverseScrollView, Wrapper } from '@zq/components';
import { observer } from 'mobx-react-lite';
import { useCallback, useRef } from 'react';
import { View, type ScrollView } from 'react-native';
import { openInTransfers, type StackNavigation } from '@/payments/common/navigation';
import { Routes, type Navigation, type RouteName } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { getIsEpiEnrolled } from '../getIsEpiEnrolled';
import { sendTrackClick, sendTrackScreen } from '../tracking';
import { ALL_STEPS, closeSteps } from '../tunnelStack';
import { useIsEpiEnrolled } from '../useIsEpiEnrolled';
import { useScanQrCode } from '../useScanQrCode';
import { UseCaseEntryType } from '../WeroStore';
import { HubHeader } from './HubHeader';
import { usePendingCount } from './useWeroPendingMoneyRequest';
import { WeroHubOperations } from './WeroHubOperations';
import { WeroHubQRCode } from './WeroHubQRCode';
import { WeroHubSettings } from './WeroHubSettings';

/** Start page of Wero. Customers who haven't activated Wero are sent to the activation. */
export const WeroHubScreen = observer(() => {
  const navigation = useNavigation<Navigation & StackNavigation>();
  const rootStore = useStores();
  const { weroStore } = rootStore;
  const { useCaseEntryTracking } = weroStore;
  const [openScanner, showMyQrCode] = useScanQrCode();
  const nbItems = usePendingCount();
  const isEnrolled = useIsEpiEnrolled();
  const page = useRef<ScrollView>(null);
  // Kept in a ref, since a new position needs no render. It is 0 until the first layout.
  const codesTop = useRef(0);

  // Asks `getIsEpiEnrolled` at the moment of focus, while `isEnrolled` decides what is rendered.
  // `replace` takes this page out of the stack, so going back from the activation doesn't lead
  // here again.
  useFocusEffect(
    useCallback(() => {
      rootStore.resetTunnelWero();
      if (getIsEpiEnrolled()) {
        closeSteps(navigation, ALL_STEPS);
      } else {
        navigation.replace(Routes.WeroEnrollment);
      }
    }, [rootStore, navigation]),
  );
  // Separate from the effect above, because a new count has to send the screen event again without
  // resetting the tunnel.
  useFocusEffect(
    useCallback(
      () => sendTrackScreen('WeroHubScreen', { nbItems, useCaseEntryTracking }),
      [nbItems, useCaseEntryTracking],
    ),
  );

  /**
   * Reports a press. Reads the store at that moment, because the press can change how the customer came to
   * Wero.
   */
  const track = (button: string) =>
    sendTrackClick('ClickWeroHub', {
      eventName: `clic-sur-${button}`,
      nbItems,
      useCaseEntryTracking: weroStore.useCaseEntryTracking,
    });
  // Returns a handler and does nothing during the render. The entry is stored before `track` reads
  // it, so a press on "envoyer" is already reported with EMMETTEUR_ENVOI.
  const enter = (entry: UseCaseEntryType, button: string, firstStep: RouteName) => () => {
    weroStore.setUseCaseEntryTracking(entry);
    track(button);
    navigation.navigate(firstStep);
  };
  // Here the click is reported first, so its event contains the entry from before the press.
  // SCAN_QR_CODE_IN_APP applies to what follows.
  const scan = () => {
    track('scanner-un-qr-code-wero');
    weroStore.setUseCaseEntryTracking(UseCaseEntryType.SCAN_QR_CODE_IN_APP);
    openScanner({
      onSuccess: (data) => openInTransfers(Routes.WeroScanQrCodeResult, { data, useCase: 'SCAN' }),
    });
  };
  // `prepare` runs before the navigation, so the next page opens on stores that are already reset.
  // It is called without its object, so the functions passed in must not depend on `this`.
  const open = (button: string, route: RouteName, prepare?: () => void) => () => {
    track(button);
    prepare?.();
    navigation.navigate(route);
  };

  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <StyledReverseScrollView ref={page}>
        {isEnrolled && (
          <>
            <HubHeader
              onPressSend={enter(UseCaseEntryType.EMMETTEUR_ENVOI, 'envoyer', Routes.WeroAmount)}
              onPressRequest={enter(
                UseCaseEntryType.DESTINATAIRE_DEMANDE,
                'demander',
                Routes.WeroAmountRequest,
              )}
            />
            <Wrapper marginVertical={8} />
            <View
              onLayout={({ nativeEvent }) => {
                // The position is relative to the parent, so another view around this one would
                // make the tour scroll to the wrong place.
                codesTop.current = nativeEvent.layout.y;
              }}
            >
              <WeroHubQRCode
                inFocus={() => page.current?.scrollTo({ y: codesTop.current, animated: true })}
                onPressShowQrCode={() => {
                  track('afficher-mon-qr-code-wero');
                  showMyQrCode();
                }}
                onPressScanQrCode={scan}
              />
            </View>
            <WeroHubOperations
              onPressPendingMoneyRequest={open(
                'demandes-argent-en-attente',
                Routes.WeroPendingOperations,
                rootStore.resetAfterTransfer,
              )}
              onPressOperation={open('voir-toutes-les-operations', Routes.WeroOperations)}
            />
            <WeroHubSettings
              inFocus={() => page.current?.scrollToEnd({ animated: true })}
              onPressLink={open('comptes-et-profil', Routes.WeroSettings, rootStore.resetAfterSettingsWero)}
            />
          </>
        )}
      </StyledReverseScrollView>
    </Page>
  );
});
