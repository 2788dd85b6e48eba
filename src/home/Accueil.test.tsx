import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { ReactNavigationHelper, storage } from '@zq/core';
import { connectToBank } from '../../sandbox/testing';
import { Routes } from '@/navigation/routes';
import { StoresContext } from '@/store/access';
import { createRootStore } from '@/store/RootStore';
import { Accueil } from './Accueil';

const Stack = createNativeStackNavigator();

type Bank = ReturnType<typeof connectToBank>;
type Customer = ReturnType<Bank['signIn']>;

const open = (customerNumber: string, prepare?: (customer: Customer, bank: Bank) => void) => {
  storage.User.clearAll();
  const bank = connectToBank();
  prepare?.(bank.signIn(customerNumber), bank);
  if (!prepare) {
    bank.signIn(customerNumber);
  }
  render(
    themeWrapper(
      <StoresContext.Provider value={createRootStore()}>
        <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
          <ModalContextProvider>
            <Stack.Navigator>
              <Stack.Screen name={Routes.HomeHub} component={Accueil} />
              <Stack.Screen name={Routes.MainAppSection}>{() => null}</Stack.Screen>
            </Stack.Navigator>
          </ModalContextProvider>
        </NavigationContainer>
      </StoresContext.Provider>,
    ),
  );
  return bank;
};

test('shows the accounts under the role of the customer, and opens one', async () => {
  open('10000001');
  const joint = await screen.findByRole('button', { name: /Compte joint/ });
  expect(joint).toHaveTextContent(/1 234,50 €/);
  expect(screen.getByRole('button', { name: /Henri Moreau/ })).toHaveTextContent(/- 126,40 €/);
  expect(screen.getAllByRole('header').map(({ props }) => props.accessibilityLabel)).toEqual([
    'Mes comptes courants',
    'Par procuration',
  ]);
  expect(screen.getByText('Consultation bientôt\ndisponible')).toBeOnTheScreen();

  fireEvent.press(joint);
  expect(ReactNavigationHelper.getCurrentRoute()).toMatchObject({
    name: 'MainAppSection',
    params: { screen: 'Accueil', params: { screen: 'OperationsDetail', initial: false } },
  });
});
