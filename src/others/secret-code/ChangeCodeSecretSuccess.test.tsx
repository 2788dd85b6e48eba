/*
 * Renders the success screen in a real navigator with a fresh root store, and checks that its
 * button leads to the home screen and calls the callback held in the store.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { Text } from 'react-native';
import { provideRootStore } from '@/store/access';
import { RootStore } from '@/store/RootStore';
import { ChangeCodeSecretSuccess } from './ChangeCodeSecretSuccess';

/**
 * The first screen declared is the initial route, so the test starts on the success screen.
 */
const Stack = createNativeStackNavigator();
const Home = () => <Text>home</Text>;

test('whoever had to change their code first goes on with what the bank held back', async () => {
  // The store is provided and given its callback before rendering, so the screen finds both.
  const root = new RootStore();
  provideRootStore(root);
  const release = jest.fn();
  root.zoneSecuStore.setEndZoneSecuCallback(release);
  render(
    themeWrapper(
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="ChangeSecretCodeSuccess" component={ChangeCodeSecretSuccess} />
          <Stack.Screen name="MainAppSection" component={Home} />
        </Stack.Navigator>
      </NavigationContainer>,
    ),
  );
  fireEvent.press(screen.getByRole('button', { name: "Retour à l'accueil" }));
  // Navigation finishes after the press, so this waits for the home text before the callback is
  // checked.
  expect(await screen.findByText('home')).toBeOnTheScreen();
  expect(release).toHaveBeenCalledWith(true);
});
