/*
 * Reads codes with the camera once access is granted, and shows `CameraAccess` until then. The
 * camera hands each text to `read`, which decodes it and calls the handler of the result.
 * Meanwhile the lock stops further readings and replaces the viewfinder with a spinner. If the
 * camera reports a refusal, `onRefused` withdraws the access again, which brings the access page
 * back.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { BETWEEN_THE_BARS, Page, PageScrollView, SharedStatusBar, Spinner, palette } from '@zq/components';
import { Camera } from '@zq/platform';
import { useCallback, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openInTransfers } from '@/payments/common/navigation';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { InfoTile } from '../components/InfoTile';
import type { ScannedCode } from '../services/records';
import { sendTrackScreen } from '../tracking';
import { areaHeader } from './areaHeader';
import { CameraAccess } from './CameraAccess';
import { BAR_ROOM } from './ScannerQrCodeBottomTabBar';
import { useCameraAccess } from './useCameraAccess';
import { useCodeReader } from './useCodeReader';
import { Viewfinder } from './Viewfinder';

type Props = ScreenProps<typeof Routes.WeroScannerQrCode>;

const openResult = (data: ScannedCode) =>
  openInTransfers(Routes.WeroScanQrCodeResult, { data, useCase: 'SCAN' });

/**
 * Scanner for QR codes. It passes the content to the `onSuccess` of its parameters, or else opens the result.
 */
export const WeroScannerScreen = ({ route, navigation }: Props) => {
  const { weroStore } = useStores();
  const [isGranted, onRefused] = useCameraAccess();
  const [read, isLocked] = useCodeReader(
    (route.params?.onSuccess as typeof openResult | undefined) ?? openResult,
  );
  // Kept here rather than in the viewfinder, which is unmounted while a code is decoded. So the
  // torch keeps its setting.
  const [isTorchOn, setIsTorchOn] = useState(false);
  const isFocused = useIsFocused();
  const headerHeight = useHeaderHeight();

  useFocusEffect(
    useCallback(
      () =>
        sendTrackScreen('WeroQrCode', {
          route: Routes.WeroScannerQrCode,
          useCaseEntryTracking: weroStore.useCaseEntryTracking,
        }),
      [weroStore],
    ),
  );
  // A layout effect sets the header before the frame is painted, so its colour changes along with
  // the page below.
  useLayoutEffect(
    () => navigation.setOptions(areaHeader({ navigation, isOverPicture: isGranted })),
    [navigation, isGranted],
  );

  // Has to stay below the hooks, which must run in the same order at each render. The first render
  // ends here too, because access counts as missing until the phone answers.
  if (!isGranted) {
    return (
      <Page forceInset={BETWEEN_THE_BARS}>
        <PageScrollView contentContainerStyle={[styles.centered, { paddingTop: headerHeight }]}>
          <CameraAccess />
        </PageScrollView>
      </Page>
    );
  }
  // The camera is mounted while the screen has focus, so a page opened on top unmounts it. It
  // comes first among its siblings, so the veils and signs are drawn over it. The second veil
  // isn't absolute: it takes up the height of the header and pushes the advice below it.
  return (
    <View style={styles.screen}>
      <SharedStatusBar kind="connected" />
      {isFocused && (
        <Camera
          isTorchOn={isTorchOn}
          onRead={isLocked ? undefined : (text) => void read(text)}
          onRefused={onRefused}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View style={[styles.veil, StyleSheet.absoluteFill]} />
      <View style={[styles.veil, { height: headerHeight }]} />
      <View style={styles.advice}>
        <InfoTile>Pointez l’objectif de votre téléphone devant le QR code Wero pour le scanner.</InfoTile>
      </View>
      <View style={styles.middle}>
        {isLocked ? (
          <Spinner kind="secondary" size="large" />
        ) : (
          <Viewfinder isTorchOn={isTorchOn} onToggleTorch={() => setIsTorchOn(!isTorchOn)} />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  // The tab bar lies over the page, as the header does.
  centered: { flexGrow: 1, justifyContent: 'center', paddingBottom: BAR_ROOM },
  screen: { flex: 1, backgroundColor: palette.primaryBlack },
  // Darkens the picture, so that white signs stay visible over a white page.
  veil: { backgroundColor: palette.blackOpaque },
  advice: { padding: 16 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 80 },
});
