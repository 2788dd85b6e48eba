import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { getHeaderNavigationOptions } from './header';

const Stack = createNativeStackNavigator();

test('an iPhone draws the buttons of a header as they are, without glass behind them', () => {
  const { UNSAFE_root } = render(
    <NavigationContainer>
      <Stack.Navigator
        screenOptions={{ ...getHeaderNavigationOptions({}), headerRight: () => <Text>Fermer</Text> }}
      >
        <Stack.Screen name="page">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const buttons = UNSAFE_root.findAll(
    ({ type, props }) => typeof type === 'string' && ['left', 'right'].includes(props.type as string),
  );
  expect(buttons.map(({ props }) => props.hidesSharedBackground as boolean)).toEqual([true, true]);
});
