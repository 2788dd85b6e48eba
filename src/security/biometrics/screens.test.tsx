import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { BiometricRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import { makeStack } from '@/shared/navigation/stackScreens';
import { BiometricStackConfig } from './screens';

// The rows' placeholders are named after their column.
beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

test('back from the last screen leaves the whole enrolment behind', () => {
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
  act(() => Object.values(BiometricRoutes).forEach((route) => ReactNavigationHelper.push(route)));
  expect(ReactNavigationHelper.getCurrentRoute()?.params).toHaveProperty('homeNavigationPayload');

  const backButtons = screen.getAllByRole('button', { name: "Retour à l'écran précédent" });
  act(() => fireEvent.press(backButtons[backButtons.length - 1]));
  expect(ReactNavigationHelper.navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([
    Routes.MainAppSection,
  ]);
});
