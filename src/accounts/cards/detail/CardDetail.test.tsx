import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react-native';
import { ModalContextProvider, themeWrapper } from '@zq/components';
import { createRootStore } from '@/app/store/RootStore';
import { aliasOf, cardsOf, toCardDetail, toCeilings } from '../../../../sandbox/cards/records';
import { connectToBank } from '../../../../sandbox/testing';
import { CardDetail } from './CardDetail';

const Stack = createNativeStackNavigator();
const CAMILLE = '10000001';

const nothing = (record: object) => Object.fromEntries(Object.keys(record).map((name) => [name, null]));

test('whatever the bank leaves out, a card can still be locked and opposed', async () => {
  const customer = connectToBank().signIn(CAMILLE);
  const [held] = cardsOf(customer);
  const carte = { aliasCarte: aliasOf(held.card) };
  held.card.terms = {
    detail: nothing(toCardDetail(held, customer.name)),
    ceilings: { ...nothing(toCeilings(held)), montantRetraitInterBancaire: { valeurMontant: 0 } },
  };
  createRootStore();
  render(
    themeWrapper(
      <NavigationContainer>
        <ModalContextProvider>
          <Stack.Navigator>
            <Stack.Screen name="CardDetail" component={CardDetail as never} initialParams={{ carte }} />
          </Stack.Navigator>
        </ModalContextProvider>
      </NavigationContainer>,
    ),
  );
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
