/*
 * Renders the configuration screen with a root store, navigation and a simulated bank, then adds a
 * widget and reads the saved order. It shows that the new widget is appended to what the customer
 * had, even though the home page was never rendered in this test.
 */
import 'react-native-gesture-handler/jestSetup';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { ReactNavigationHelper, storage } from '@zq/core';
import { createRootStore } from '@/app/store/RootStore';
import { Routes } from '@/shared/navigation/routes';
import { StoresContext } from '@/shared/store/access';
import { connectToBank } from '../../../sandbox/testing';
import { WidgetId } from '../widgetConfiguration';
import { WidgetsConfiguration } from './WidgetsConfiguration';

const Stack = createNativeStackNavigator();

test('keeps all widgets of a customer who arrives without opening the home page first', async () => {
  const { COMPTE_A_VUE, JOVIX, BOURSE, WERO } = WidgetId;
  // The storage is emptied first, so that the test starts only from the values it writes itself.
  storage.User.clearAll();
  connectToBank().signIn('10000002');
  // `JOVIX` deliberately stands before `COMPTE_A_VUE`, so the final check would notice if the
  // customer's order were lost.
  storage.User.setItem('widgetOrder', [JOVIX, COMPTE_A_VUE, BOURSE]);
  storage.User.setItem('prestationWidgetConfigDisplayedHash', String(COMPTE_A_VUE));
  render(
    themeWrapper(
      <StoresContext.Provider value={createRootStore()}>
        <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
          <Stack.Navigator>
            <Stack.Screen name={Routes.WidgetsConfiguration} component={WidgetsConfiguration} />
          </Stack.Navigator>
        </NavigationContainer>
      </StoresContext.Provider>,
    ),
  );
  // `findByRole` waits for the button, because the screen shows only a loading view at first.
  fireEvent.press(await screen.findByRole('button', { name: /^Ajouter le widget ,Wero/ }));
  expect(storage.User.getItem('widgetOrder')).toEqual([JOVIX, COMPTE_A_VUE, BOURSE, WERO]);
});
