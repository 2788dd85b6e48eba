import { AuthenticationQueueManager } from '@zq/authentication';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { isSecondTouch, isSlowSecondTouch, type Touch } from './doublePress';
import { getPlace, isElsewhere, type Place } from './PressGuardPlace';

type Press = {
  touch: Touch;
  /** Component under the finger. */
  part: { isConnected?: boolean } | null;
  place: Place;
};

let first: Press | undefined;

/**
 * Stops the second half of a double press if the control that got the first half is gone. Otherwise it would
 * press whatever lies there now. On a keypad, two fast presses both count, because the first key is still
 * there. `isElsewhere` decides when it also stops a slower press.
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
  const place = getPlace();
  const isSamePart = () => first?.part === target;
  if (first && isElsewhere(first.place, isSamePart) && isSlowSecondTouch(first.touch, nativeEvent)) {
    if (place.panels !== first.place.panels) {
      // Some customers press a third time, and would answer a message before they have read it.
      first = { ...first, touch: nativeEvent };
    }
    return true;
  }
  if (first && isSecondTouch(first.touch, nativeEvent)) {
    return first.part?.isConnected === false;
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
