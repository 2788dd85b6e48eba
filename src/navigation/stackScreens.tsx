import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import type { ComponentType, ReactElement } from 'react';
import { getHeaderNavigationOptions, handleNavigationBackPress } from './header';
import { PendingScreen } from './PendingScreen';
import type { PendingRoute } from './pendingRoutes';
import type { Navigation, RouteName } from './routes';
import { ScreenFrame } from './ScreenFrame';

export type ScreenContext = { navigation: Navigation; route: { params?: Record<string, unknown> } };

export type ScreenOptions =
  | NativeStackNavigationOptions
  | ((context: ScreenContext) => NativeStackNavigationOptions);

/** One row for each screen of a stack. */
export type StackRow = {
  route: RouteName;
  // A navigator gives each screen its own route and navigation; the table can't know their types.
  // oxlint-disable-next-line typescript/no-explicit-any
  screen: ComponentType<any>;
  options?: ScreenOptions;
  /** What the screen is given besides the parameters of its caller. Asked anew whenever the navigator is drawn. */
  params?: () => object;
  /** Tells apart the places that share this screen: another one opens above it, and does not take its place. */
  place?: (params: object) => string;
};

/** Gives the rows of a group its options; a row's own ones go over them. */
export const group = (options: ScreenOptions, rows: readonly StackRow[]): StackRow[] =>
  rows.map((row) => ({
    ...row,
    options: (context) => ({ ...resolve(options, context), ...resolve(row.options, context) }),
  }));

export const redHeader = ({
  navigation,
}: Pick<ScreenContext, 'navigation'>): NativeStackNavigationOptions => ({
  headerShown: true,
  ...getHeaderNavigationOptions({ onBackPress: handleNavigationBackPress(navigation) }),
});

/** A screen whose feature is still to come: the shared placeholder, under the feature's name. */
export const pending = (route: PendingRoute, title = '', options?: ScreenOptions): StackRow => {
  const Pending = ({ navigation }: { navigation: Navigation }) => (
    <PendingScreen title={title} navigation={navigation} />
  );
  return {
    route,
    screen: Pending,
    options: (context) => ({ ...redHeader(context), title, ...resolve(options, context) }),
  };
};

/** Makes a stack navigator from its table. */
export const makeStack = (initialRoute: RouteName, rows: readonly StackRow[]) => {
  const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
  return () => (
    <Stack.Navigator
      initialRouteName={initialRoute}
      screenOptions={{ headerShown: false }}
      screenLayout={inFrame}
      UNSTABLE_router={returningToOpenScreens}
    >
      {rows.map(({ route, screen, options, params, place }) => (
        <Stack.Screen
          key={route}
          name={route}
          component={screen}
          initialParams={params?.()}
          getId={place && (({ params = {} }) => place(params))}
          options={(context) => resolve(options, context as unknown as ScreenContext)}
        />
      ))}
    </Stack.Navigator>
  );
};

const inFrame = ({
  options,
  children,
}: {
  options: NativeStackNavigationOptions;
  children: ReactElement;
}) => <ScreenFrame title={options.title}>{children}</ScreenFrame>;

/** Whoever navigates to a screen that is open already returns to it: the kit alone would open a second copy. */
const returningToOpenScreens = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) => {
    const { params } = (action.payload ?? {}) as { params?: NestedPlace };
    const leadsToPlace = action.type === 'NAVIGATE' || action.type === 'POP_TO';
    return router.getStateForAction(
      state,
      leadsToPlace ? { ...action, payload: { ...action.payload, params: anew(params), pop: true } } : action,
      options,
    );
  },
});

type NestedPlace = { screen?: string; params?: NestedPlace };

/** A navigator inside only follows parameters that it has not seen yet, but callers keep their places in tables. */
const anew = (place?: NestedPlace): NestedPlace | undefined =>
  place?.screen ? { ...place, params: anew(place.params) } : place;

const resolve = (options: ScreenOptions | undefined, context: ScreenContext) =>
  typeof options === 'function' ? options(context) : (options ?? {});
