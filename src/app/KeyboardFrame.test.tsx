/*
 * Plays Android's keyboard events to the frame and reads the bottom padding that results.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform, StyleSheet, View } from 'react-native';
import { KeyboardFrame } from './KeyboardFrame';

const WINDOW = { x: 0, y: 0, width: 400, height: 800 };

/**
 * The keyboard reaches from screenY to the window's bottom: 500 of 800 gives a height and a
 * padding of 300, and 420 gives 380.
 */
const bottomAfter = async (event: string, screenY: number) => {
  await act(async () => {
    DeviceEventEmitter.emit(event, {
      duration: 0,
      endCoordinates: { screenY, height: WINDOW.height - screenY },
    });
  });
  return StyleSheet.flatten(screen.getByTestId('page').parent?.parent?.props.style).paddingBottom;
};

test('on Android, everything ends above the keyboard, even if its height changes', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  render(
    <KeyboardFrame>
      <View testID="page" />
    </KeyboardFrame>,
  );
  // The frame measures the overlap against its own layout, which the test renderer never reports
  // by itself.
  await act(async () => {
    fireEvent(screen.getByTestId('page').parent!, 'layout', {
      persist: () => {},
      nativeEvent: { layout: WINDOW },
    });
  });
  expect(await bottomAfter('keyboardDidShow', 500)).toBe(300);
  expect(await bottomAfter('keyboardDidShow', 420)).toBe(380);
  expect(await bottomAfter('keyboardDidHide', 800)).toBe(0);
});
