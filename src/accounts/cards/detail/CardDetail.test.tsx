import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { Deferred, ReactNavigationHelper } from '@zq/core';
import { files } from '@zq/platform';
import { createRootStore } from '@/app/store/RootStore';
import { aliasOf, cardsOf, toCardDetail, toCeilings } from '../../../../sandbox/cards/records';
import { connectToBank } from '../../../../sandbox/testing';
import { CardDetail } from './CardDetail';

const Stack = createNativeStackNavigator();
const CAMILLE = '10000001';

const nothing = (record: object) => Object.fromEntries(Object.keys(record).map((name) => [name, null]));

const open = (carte: object) => {
  createRootStore();
  render(
    themeWrapper(
      <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
        <ModalContextProvider>
          <Stack.Navigator>
            <Stack.Screen name="CardDetail" component={CardDetail as never} initialParams={{ carte }} />
            <Stack.Screen name="Elsewhere">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </ModalContextProvider>
      </NavigationContainer>,
    ),
  );
};

test('whatever the bank leaves out, a card can still be locked and opposed', async () => {
  const customer = connectToBank().signIn(CAMILLE);
  const [held] = cardsOf(customer);
  const carte = { aliasCarte: aliasOf(held.card) };
  held.card.terms = {
    detail: nothing(toCardDetail(held, customer.name)),
    ceilings: { ...nothing(toCeilings(held)), montantRetraitInterBancaire: { valeurMontant: 0 } },
  };
  open(carte);
  for (const name of [
    'Augmenter le plafond de paiement',
    'Modifier le plafond de retrait',
    'Vérrouiller la carte',
    'Mettre la carte en opposition',
  ]) {
    expect(await screen.findByRole('button', { name })).toBeOnTheScreen();
  }
  expect(screen.queryByText(/undefined|null|NaN|Dont :|Non souscrit/)).toBeNull();
});

test.each([
  ['stays with', () => {}, 1],
  ['has left', () => ReactNavigationHelper.navigate('Elsewhere'), 0],
])('a slow document opens for who %s the card', async (_, move, times) => {
  const [held] = cardsOf(connectToBank().signIn(CAMILLE));
  const answer = new Deferred<Awaited<ReturnType<typeof files.download>>>();
  jest.spyOn(files, 'download').mockReturnValue(answer.promise);
  const show = jest.spyOn(files, 'openPdf').mockResolvedValue();
  show.mockClear();
  open({ aliasCarte: aliasOf(held.card) });
  fireEvent.press(await screen.findByRole('button', { name: 'Conditions générales de ma carte' }));
  await act(async () => move());
  await act(async () => answer.resolve({ status: 200, headers: { 'content-type': 'application/pdf' } }));
  expect(show).toHaveBeenCalledTimes(times);
});
