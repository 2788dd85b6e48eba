import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { ReactNavigationHelper } from '@zq/core';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import { awaitedScreen } from './awaitedScreen';

const Stack = createNativeStackNavigator();
const Approval = awaitedScreen(async () => () => null);

test.each([
  ['only a swipe from the edge leaves an approval', 'Accounts', { fullScreenGestureEnabled: false }],
  [
    'no swipe pulls an approval away from above the assistant',
    Routes.KwiboWebViewPanel,
    { gestureEnabled: false },
  ],
])('on an iPhone, %s', async (_, below, expected) => {
  render(
    <NavigationContainer ref={ReactNavigationHelper.navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name={below}>{() => null}</Stack.Screen>
        <Stack.Screen name={OobRoutes.VALIDATE_TRANSACTION} component={Approval} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => ReactNavigationHelper.navigate(OobRoutes.VALIDATE_TRANSACTION));
  expect(ReactNavigationHelper.getCurrentOptions()).toMatchObject(expected);
});
