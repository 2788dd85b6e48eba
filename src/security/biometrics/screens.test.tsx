/*
 * Checks that going back from the success screen removes every step of the activation, using the
 * real stack configuration on top of a plain main section.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { BiometricRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import { makeStack } from '@/shared/navigation/stackScreens';
import { BiometricStackConfig } from './screens';

// React Navigation warns that the component of the first row is called `screen`, with a small letter.
beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

test('the back button of the last screen leaves the whole activation', () => {
  // The main section lies below the activation so that a route remains once the others are
  // removed. With none left, `leaveActivation` would open the loading screen instead.
  const RootStack = makeStack(Routes.MainAppSection, [
    { route: Routes.MainAppSection, screen: () => null },
    ...BiometricStackConfig,
  ]);
  render(
    themeWrapper(
      <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
        <RootStack />
      </NavigationContainer>,
    ),
  );
  // Pushes all the steps on top of each other. The parameter checked next belongs to the success
  // row alone, which proves that this screen is in front.
  act(() => Object.values(BiometricRoutes).forEach((route) => ReactNavigationHelper.push(route)));
  expect(ReactNavigationHelper.getCurrentRoute()?.params).toHaveProperty('homeNavigationPayload');

  // Screens further down stay mounted with their own back buttons, so the last match is the one in
  // front.
  const backButtons = screen.getAllByRole('button', { name: "Retour à l'écran précédent" });
  act(() => fireEvent.press(backButtons[backButtons.length - 1]));
  expect(ReactNavigationHelper.navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([
    Routes.MainAppSection,
  ]);
});
