import { NavigationContext } from '@react-navigation/native';
import { PressableIcon } from '@zq/components';
import { ZQDeviceInfo, orientation } from '@zq/platform';
import { useContext, useEffect } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import type { WebViewBridgeStore } from './useBridge';

type Props = { webViewBridgeStore: WebViewBridgeStore };

/** Gives a page the whole screen, and the customer a way out of it. */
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

  // The next screen is shown as ever, whether this one has gone or waits beneath.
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

/** Phones stay upright, tablets turn as they like. */
const restoreOrientation = () =>
  ZQDeviceInfo.IS_TABLET ? orientation.unlock() : orientation.lockToPortrait();

/** A split screen refuses it. */
const turn = (change: Promise<void>) => void change.catch(() => {});

const styles = StyleSheet.create({ close: { position: 'absolute', top: 16, right: 16 } });
