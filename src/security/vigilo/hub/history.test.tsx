/*
 * Drives the history list and the detail screen in a real stack navigator against a simulated
 * bank. Each test enrols a phone through `open`, then prepares the bank's state, and only then
 * calls `show`, so that the first load already meets that state.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { storage } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { connectToBank } from '../../../../sandbox/testing';
import { TransactionDetailScreen } from './TransactionDetailScreen';
import { TransactionsHistoryScreen } from './TransactionsHistoryScreen';

const Stack = createNativeStackNavigator();
const CAMILLE = '10000001';

const open = async () => {
  const bank = connectToBank();
  const seaId = bank.enrolPhone(CAMILLE);
  // The seaId from the bank goes into the user storage and the platform's profiles before
  // `checkSDK` runs, so that all three name the same enrolment.
  storage.User.setItem('seaId', seaId);
  globalThis.__platform!.oobProfiles = [{ seaId, status: 'ACTIVATED' }];
  await OobSDKWrapper.checkSDK();
  return {
    ...bank,
    show: () =>
      render(
        themeWrapper(
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen
                name="OOBSDK/TRANSACTIONS_HISTORY"
                component={TransactionsHistoryScreen as never}
              />
              <Stack.Screen name="OOBSDK/TRANSACTION_DETAIL" component={TransactionDetailScreen as never} />
            </Stack.Navigator>
          </NavigationContainer>,
        ),
      ),
  };
};

test('shows an operation that was refused on this phone, with its label', async () => {
  const { askForApproval, answerOnPhone, show } = await open();
  const id = askForApproval(CAMILLE, 'cardPayment');
  answerOnPhone(CAMILLE, false);
  show();
  fireEvent.press(await screen.findByRole('button', { name: /Paiement par carte/ }));
  // The id that the bank gave out proves that the detail belongs to the operation that was
  // pressed.
  expect(await screen.findByText(id)).toBeOnTheScreen();
  expect(screen.getByText('Statut : REFUSED')).toBeOnTheScreen();
  expect(screen.getByText(/^Libellé : /)).toHaveTextContent('Libellé : 129,90 EUR');
});

test('a history that does not load is not shown as an empty one', async () => {
  const { fail, show } = await open();
  // Only the first request fails. "Rafraîchir" therefore gets a real answer, and since this test
  // asks for no approval, that answer is the empty list.
  fail('/oobDevice/transactions', { times: 1 });
  show();
  expect(await screen.findByText('Service indisponible')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Rafraîchir' }));
  expect(await screen.findByText("Vous n'avez aucune opération ces dernières 24h")).toBeOnTheScreen();
});
