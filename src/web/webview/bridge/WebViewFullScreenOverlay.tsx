import { NavigationContext } from '@react-navigation/native';
import { PressableIcon } from '@zq/components';
import { ZQDeviceInfo, orientation } from '@zq/platform';
import { useContext, useEffect } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import type { WebViewBridgeStore } from './useBridge';

type Props = { webViewBridgeStore: WebViewBridgeStore };

/** Full screen for a page, with a button to leave it. */
export const WebViewFullScreenOverlay = ({ webViewBridgeStore: { state, dispatch } }: Props) => {
  const { isLandscapeMandatory, isRotationActive, isFullScreenEnabled, isCloseButtonVisible } = state;
  const { setParams, exitAction } = state;

  useEffect(() => {
    if (isLandscapeMandatory) {
      turn(orientation.lockToLandscape());
    } else if (isRotationActive !== undefined) {
      turn(isRotationActive ? orientation.unlock() : restoreOrientation());
    }
  }, [isLandscapeMandatory, isRotationActive]);

  useEffect(() => {
    if (isFullScreenEnabled !== undefined) {
      setParams({ headerShown: !isFullScreenEnabled });
    }
  }, [isFullScreenEnabled, setParams]);

  // Ends the full screen if the customer goes to another screen or the page closes. The next screen must look
  // as usual.
  const isActive = Boolean(isLandscapeMandatory || isRotationActive || isFullScreenEnabled);
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (!isActive) {
      return undefined;
    }
    const stopListening = navigation?.addListener('blur', () => dispatch({ type: 'exitFullScreen' }));
    return () => {
      stopListening?.();
      turn(restoreOrientation());
    };
  }, [isActive, navigation, dispatch]);

  return (
    <>
      {isFullScreenEnabled && <StatusBar hidden animated showHideTransition="slide" />}
      {isCloseButtonVisible && (
        <PressableIcon
          icon="ico_close"
          accessibilityLabel="Sortir du mode plein écran"
          innerStyle={styles.close}
          onPress={() => {
            dispatch({ type: 'exitFullScreen' });
            exitAction?.();
          }}
        />
      )}
    </>
  );
};

/** Phones stay upright, and tablets can turn. */
const restoreOrientation = () =>
  ZQDeviceInfo.IS_TABLET ? orientation.unlock() : orientation.lockToPortrait();

/** Changes the orientation. A failure is ignored, because a split screen refuses the change. */
const turn = (change: Promise<void>) => void change.catch(() => {});

const styles = StyleSheet.create({ close: { position: 'absolute', top: 16, right: 16 } });
