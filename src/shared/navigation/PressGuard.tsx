import { AuthenticationQueueManager } from '@zq/authentication';
import { countOpenings } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { isSecondTouch, type Touch } from './doublePress';

type Press = {
  touch: Touch;
  /** Component under the finger. */
  part: { isConnected?: boolean } | null;
  place: string;
};

let first: Press | undefined;

/**
 * Stops the second half of a double press if the control that got the first half is gone. Otherwise it would
 * press whatever lies there now. On a keypad, two fast presses both count, because the first key is still
 * there.
 */
export const PressGuard = ({ children }: PropsWithChildren) => (
  <View
    style={styles.window}
    // If this returns true, nothing inside receives the touch.
    onStartShouldSetResponderCapture={stopStrayPress}
    {...withoutTouch}
  >
    {children}
  </View>
);

const stopStrayPress = ({
  nativeEvent,
  target,
}: Pick<GestureResponderEvent, 'nativeEvent' | 'target'>): boolean => {
  const place = `${ReactNavigationHelper.getCurrentRoute()?.key ?? ''} ${countOpenings()}`;
  if (first && isSecondTouch(first.touch, nativeEvent)) {
    return place !== first.place || first.part?.isConnected === false;
  }
  first = { touch: nativeEvent, part: target, place };
  AuthenticationQueueManager.noteAct();
  return false;
};

/** Presses without a touch: those of a screen reader, and the "OK" of the keyboard. */
const withoutTouch = {
  onClickCapture: AuthenticationQueueManager.noteAct,
  onSubmitEditingCapture: AuthenticationQueueManager.noteAct,
};

const styles = StyleSheet.create({ window: { flex: 1 } });
