/*
 * Runs the redirect screen in a real root stack while the test controls when the accounts arrive.
 * The screen starts its lookup, a sign-in is pushed over it, and only then is the lookup
 * completed. The final routes show what the replacement did to both.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Deferred, ReactNavigationHelper } from '@zq/core';
import { makeStack } from '@/shared/navigation/stackScreens';
import { StoresContext } from '@/shared/store/access';
import type { RootStore } from '../store/RootStore';
import { AccountDetailsRedirectScreen } from './AccountDetailsRedirectScreen';

const Empty = () => null;
const Root = makeStack('AppEntryLoading', [
  { route: 'AppEntryLoading', screen: Empty },
  { route: 'AccountDetailsRedirect', screen: AccountDetailsRedirectScreen },
  { route: 'VKAuthentication', screen: Empty },
  { route: 'MainAppSection', screen: Empty },
]);

test('is replaced by the account even below an open sign-in, so that nobody returns to it', async () => {
  const accounts = new Deferred<void>();
  const accountsStore = { untilAccounts: () => accounts.promise, allAccounts: null };
  const { navigate, push, navigationRef } = ReactNavigationHelper;
  render(
    <StoresContext.Provider value={{ accountsStore } as unknown as RootStore}>
      <NavigationContainer ref={navigationRef}>
        <Root />
      </NavigationContainer>
    </StoresContext.Provider>,
  );
  act(() => navigate('AccountDetailsRedirect', { idTechnique: 'unknown' }));
  act(() => push('VKAuthentication'));
  await act(async () => accounts.resolve());

  // With `allAccounts` null, no account matches, so the destination is the home page within
  // MainAppSection. It takes the place of the redirect and of VKAuthentication above it.
  expect(navigationRef.getRootState()).toMatchObject({
    routes: [{ name: 'AppEntryLoading' }, { name: 'MainAppSection' }],
  });
});
