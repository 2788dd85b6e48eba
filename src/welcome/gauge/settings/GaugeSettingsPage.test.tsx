import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { reducedMotion } from '@zq/platform';
import { createRootStore } from '@/app/store/RootStore';
import { connectToBank } from '../../../../sandbox/testing';
import { GaugeSettingsPage } from './GaugeSettingsPage';

const Stack = createNativeStackNavigator();

beforeEach(() => jest.spyOn(reducedMotion, 'isAsked').mockReturnValue(true));

test('a press on "Réessayer" shows at once that all is asked for again', async () => {
  const { signIn, fail, hold } = connectToBank();
  signIn('10000001');
  createRootStore();
  fail('perso/restit.json', { raison: 'err_tech', times: 1 });
  render(
    themeWrapper(
      <NavigationContainer>
        <ModalContextProvider>
          <Stack.Navigator>
            <Stack.Screen name="GaugeSettings" component={GaugeSettingsPage} />
          </Stack.Navigator>
        </ModalContextProvider>
      </NavigationContainer>,
    ),
  );
  const retry = await screen.findByText('Réessayer');
  const release = hold('perso/comptes.json');
  await act(async () => fireEvent.press(retry));
  expect(screen.queryByText('Réessayer')).toBeNull();
  release();
  expect(await screen.findByText('Votre compte favori')).toBeOnTheScreen();
});
