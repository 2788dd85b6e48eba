/*
 * Checks which parts of an aggregate react to a press, by rendering the real page and counting its
 * buttons. The records go through the same mapping functions as the application's models, then
 * reach the page as route parameters of a stack navigator.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react-native';
import { themeWrapper } from '@zq/components';
import { createRootStore } from '@/app/store/RootStore';
import { Routes } from '@/shared/navigation/routes';
import { StoresContext } from '@/shared/store/access';
import { mapOperationDTOtoOperationModel, mapOperationFutureDTOtoOperationModel } from '../models';
import type { OperationCouranteDTO, OperationFutureDTO } from '../records';
import { DetailAgregationList } from './DetailAgregationList';

const Stack = createNativeStackNavigator();

/**
 * The booked and the planned case share this purchase, so the kind of operation alone makes the
 * difference between one button and none.
 */
const purchase = { libOpe: 'Librairie', libelleAAfficher: 'Librairie', categorisable: true };
const booked = mapOperationDTOtoOperationModel({
  listeOpeFilles: [purchase],
} as unknown as OperationCouranteDTO);
const planned = (part: object) =>
  mapOperationFutureDTOtoOperationModel({ operationsFilles: [part] } as unknown as OperationFutureDTO);

test.each([
  ['a booked purchase can be pressed', booked, 1],
  ['a planned purchase cannot be pressed', planned(purchase), 0],
  ['a planned aggregate can be pressed', planned({ ...purchase, agregat: true }), 1],
])('%s', (_, operation, buttons) => {
  // The page reads the stores from context and uses focus effects, so it needs both the provider
  // and a navigator around it.
  render(
    themeWrapper(
      <StoresContext.Provider value={createRootStore()}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen
              name={Routes.DetailAgregation}
              component={DetailAgregationList as never}
              initialParams={{ operation, operationType: 'GTC' }}
            />
          </Stack.Navigator>
        </NavigationContainer>
      </StoresContext.Provider>,
    ),
  );
  // `queryAllByRole` returns an empty array when nothing matches, where `getAllByRole` would throw
  // and break the case with 0 buttons.
  expect(screen.queryAllByRole('button', { name: /Librairie/ })).toHaveLength(buttons);
});
