/*
 * Mounts the hook in a real navigator with the real providers, closes the offer with its cross and
 * checks that this is remembered in storage.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ContextualHelpProvider, ModalContextProvider, themeWrapper } from '@zq/components';
import { storage } from '@zq/core';
import { makeRootStore } from '@/app/store/RootStore';
import { provideRootStore } from '@/shared/store/access';
import { useWeroContextualHelp } from './useWeroContextualHelp';

const Stack = createNativeStackNavigator();
/**
 * Renders nothing itself, since the offer appears through the modal provider. It has to be a
 * screen because the hook relies on focus.
 */
const Hub = () => {
  useWeroContextualHelp();
  return null;
};

test('closes the offer of a tour for good with its cross', async () => {
  provideRootStore(makeRootStore());
  render(
    themeWrapper(
      <ModalContextProvider>
        <ContextualHelpProvider>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen name="Hub" component={Hub} />
            </Stack.Navigator>
          </NavigationContainer>
        </ContextualHelpProvider>
      </ModalContextProvider>,
    ),
  );
  // The offer is set in a focus effect, after the first render, so the query has to wait for the
  // button.
  fireEvent.press(await screen.findByRole('button', { name: "Fermer l'infobulle" }));
  await waitFor(() => expect(screen.queryByText('Commencez avec Wero')).toBeNull());
  expect(storage.Global.getItem('newWeroTourAlreadyPlayed', false)).toBe(true);
});
