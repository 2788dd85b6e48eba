/*
 * Switches between real bottom tabs and reads the status bar style that reaches the native module.
 * This checks that `SharedStatusBar` follows the focused screen rather than the order of mounting.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { themeWrapper } from '../theme';
import { SharedStatusBar } from './SharedStatusBar';

type Tabs = { Accueil: undefined; Virement: undefined; Cartes: undefined };
const Tab = createBottomTabNavigator<Tabs>();

test('the status bar fits the tab in front, and not the one that was opened last', () => {
  jest.useFakeTimers();
  const navigation = createNavigationContainerRef<Tabs>();
  render(
    themeWrapper(
      <NavigationContainer ref={navigation}>
        <SharedStatusBar />
        <Tab.Navigator>
          <Tab.Screen name="Accueil">{() => <SharedStatusBar kind="connected" />}</Tab.Screen>
          <Tab.Screen name="Virement">{() => <SharedStatusBar />}</Tab.Screen>
          <Tab.Screen name="Cartes">{() => <SharedStatusBar kind="connected" />}</Tab.Screen>
        </Tab.Navigator>
      </NavigationContainer>,
    ),
  );
  // The timers must run before the style is read, because React Native's `StatusBar` sends its
  // changes to the native side with a delay.
  const styleOn = (tab: keyof Tabs) => {
    act(() => navigation.navigate(tab));
    act(() => jest.runOnlyPendingTimers());
    return NativeModules.StatusBarManager.setStyle.mock.lastCall[0];
  };
  // Tabs stay mounted once opened. On the later visits to "Virement", its bar can therefore only
  // return because the tab is in front again.
  expect((['Virement', 'Accueil', 'Virement', 'Cartes', 'Virement'] as const).map(styleOn)).toEqual([
    'dark-content',
    'light-content',
    'dark-content',
    'light-content',
    'dark-content',
  ]);
});
