import { AuthenticationQueueManager } from '@zq/authentication';
import { countOpenings } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { isSecondTouch } from './doublePress';

type Touched = {
  /** What the finger hit. */
  part: { isConnected?: boolean } | null;
  place: string;
};

let first: Touched = { part: null, place: '' };

/**
 * One press is one press, wherever it lands: the second half of a double one was meant for what got the first, and
 * reaches nothing that has taken its place. Two keys typed fast are two presses, for the first one is still there.
 */
export const PressGuard = ({ children }: PropsWithChildren) => (
  <View
    style={styles.window}
    // Who takes a touch for itself keeps it from everything inside.
    onStartShouldSetResponderCapture={isStray}
    {...withoutTouch}
  >
    {children}
  </View>
);

const isStray = ({ nativeEvent, target }: Pick<GestureResponderEvent, 'nativeEvent' | 'target'>): boolean => {
  const place = `${ReactNavigationHelper.getCurrentRoute()?.key ?? ''} ${countOpenings()}`;
  if (isSecondTouch(nativeEvent)) {
    return place !== first.place || first.part?.isConnected === false;
  }
  first = { part: target, place };
  AuthenticationQueueManager.noteAct();
  return false;
};

/** A screen reader presses without a touch, and so does the keyboard's own "OK". */
const withoutTouch = {
  onClickCapture: AuthenticationQueueManager.noteAct,
  onSubmitEditingCapture: AuthenticationQueueManager.noteAct,
};

const styles = StyleSheet.create({ window: { flex: 1 } });
