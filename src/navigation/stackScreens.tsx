import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { getHeaderNavigationOptions, handleNavigationBackPress } from './header';
import { PendingScreen } from './PendingScreen';
import { pendingRoutes, type PendingStack } from './pendingRoutes';
import { Routes, type Navigation, type RouteKey, type RouteName } from './routes';

type Context = { navigation: Navigation };

/** One row for each screen of a stack. */
export type StackRow = {
  route: RouteName;
  // A navigator gives each screen its own route and navigation; the table can't know their types.
  // oxlint-disable-next-line typescript/no-explicit-any
  screen: ComponentType<any>;
  options?: NativeStackNavigationOptions | ((context: Context) => NativeStackNavigationOptions);
};

export const redHeader = ({ navigation }: Context): NativeStackNavigationOptions =>
  getHeaderNavigationOptions({ onBackPress: handleNavigationBackPress(navigation) });

/** Makes a stack navigator from its table and from the routes that are still to come. */
export const makeStack = (rows: readonly StackRow[], pendingStack: PendingStack, initialRoute: RouteName) => {
  const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
  const screens = [...rows, ...pendingRows(pendingStack)];
  return () => (
    <Stack.Navigator initialRouteName={initialRoute} screenOptions={{ headerShown: false }}>
      {screens.map(({ route, screen, options }) => (
        <Stack.Screen
          key={route}
          name={route}
          component={screen}
          options={
            typeof options === 'function'
              ? ({ navigation }) => options({ navigation: navigation as unknown as Navigation })
              : options
          }
        />
      ))}
    </Stack.Navigator>
  );
};

const pendingRows = (stack: PendingStack): StackRow[] =>
  Object.entries(pendingRoutes[stack]).map(([key, title]) => ({
    route: Routes[key as RouteKey],
    screen: pendingScreen(title),
    options: (context) => ({ ...redHeader(context), headerShown: true, title }),
  }));

const pendingScreen = (title: string) => {
  const Pending = ({ navigation }: Context) => <PendingScreen title={title} navigation={navigation} />;
  return Pending;
};
