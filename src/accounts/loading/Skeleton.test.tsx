/*
 * Mounts a skeleton on the first screen of a real navigation stack and replaces the animation loop
 * with a fake whose start and stop set a flag. The flag then tells whether the bars pulse while
 * the test goes to another screen and back.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { Animated } from 'react-native';
import { ACCOUNT_BARS, Skeleton } from './Skeleton';

const Stack = createNativeStackNavigator();

test('only pulses while its screen is in front, because it would keep a phone busy behind another one', () => {
  let isPulsing = false;
  const start = () => (isPulsing = true);
  const stop = () => (isPulsing = false);
  // The fake must be in place before the render, because the skeleton creates and starts its loop
  // in an effect on mounting.
  jest.spyOn(Animated, 'loop').mockReturnValue({ start, stop, reset: stop });
  render(
    themeWrapper(
      <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="accounts">{() => <Skeleton bars={ACCOUNT_BARS} height={32} />}</Stack.Screen>
          <Stack.Screen name="elsewhere">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    ),
  );
  expect(isPulsing).toBe(true);
  // The stack keeps the first screen mounted below the new one, so the loop has to be stopped by
  // the cleanup of its effect, not by an unmount.
  act(() => ReactNavigationHelper.navigate('elsewhere'));
  expect(isPulsing).toBe(false);
  act(() => ReactNavigationHelper.back());
  expect(isPulsing).toBe(true);
});
