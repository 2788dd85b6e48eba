import type { NavigationAction, NavigationState, PartialState, Router } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType, ReactElement } from 'react';
import { hasFormerPages, noteClosed, notePages, withoutClosed } from './formerPages';
import { getHeaderNavigationOptions, handleNavigationBackPress } from './header';
import { openAtPlace } from './openAtPlace';
import { Routes, type Navigation, type RouteName } from './routes';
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
  /** Something is ordered there: who asks for the screen gets a new one, also while a former one is open. */
  beginsAnew?: boolean;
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

/** Makes a stack navigator from its table, and what loads the code of its first screen ahead. */
export const makeStack = (initialRoute: RouteName, rows: readonly StackRow[]) => {
  const Stack = createNativeStackNavigator<Record<string, object | undefined>>();
  const toRouter = makeRouter(initialRoute, rows);
  const first = rows.find(({ route }) => route === initialRoute)?.screen as Partial<Preloadable> | undefined;
  const Navigator = () => (
    <Stack.Navigator
      initialRouteName={initialRoute}
      screenOptions={{ headerShown: false }}
      screenLayout={inFrame}
      UNSTABLE_router={toRouter}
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
  return Object.assign(Navigator, { preload: async () => first?.preload?.() });
};

type Preloadable = { preload: () => Promise<unknown> };

type Layout = {
  options: NativeStackNavigationOptions;
  navigation: { getState: () => NavigationState };
  route: { key: string };
  children: ReactElement;
};

const inFrame = ({ options, children, ...screen }: Layout) => (
  <ScreenFrame title={options.title} isWindow={isWindow(screen)}>
    {children}
  </ScreenFrame>
);

/** An iPhone opens the assistant's panel as a window of its own, and then whatever comes over it. */
const isWindow = ({ navigation, route }: Pick<Layout, 'navigation' | 'route'>): boolean => {
  const { routes } = navigation.getState();
  const panel = routes.findIndex(({ name }) => name === Routes.KwiboWebViewPanel);
  return panel >= 0 && routes.findIndex(({ key }) => key === route.key) >= panel;
};

/**
 * Whoever navigates to a screen that is open already returns to it: the kit alone would open a second copy. And nobody
 * goes back to the pages of a customer who has left: the stack starts anew instead.
 */
const makeRouter =
  (initialRoute: RouteName, rows: readonly StackRow[]) =>
  <State extends NavigationState, Action extends NavigationAction>(
    router: Router<State, Action>,
  ): Partial<Router<State, Action>> => {
    const adapt = (state: State, action: Action): Action => {
      const { type, payload } = action as NavigationAction;
      if (type === 'NAVIGATE' || type === 'POP_TO') {
        const { params } = (payload ?? {}) as { params?: NestedPlace };
        return { ...action, payload: { ...payload, params: anew(params), pop: true } };
      }
      if (type !== 'RESET' || !payload) {
        return action;
      }
      return hasFormerPages(payload as State, state)
        ? { ...action, payload: { index: 0, routes: [{ name: initialRoute }] } }
        : { ...action, payload: withoutClosed(payload as State) };
    };
    return {
      getStateForAction: (state, action, options) => {
        if (isOutdated(state)) {
          return state;
        }
        const next = router.getStateForAction(notePages(state), adapt(state, action), options);
        // The arrows of a browser only ever reset the root.
        if (action.type === 'RESET' && initialRoute !== Routes.AppEntryLoading) {
          noteClosed(state, next);
        }
        return notePages(openAtPlace(beginAnew(next, action, rows)));
      },
      getRehydratedState: (state, options) => notePages(router.getRehydratedState(state, options)),
    };
  };

/** All that is left of a version that is too old: no link, push or time away leads past it. */
const isOutdated = ({ routes }: NavigationState) => routes.at(-1)?.name === Routes.UpdateApplication;

type NestedPlace = { screen?: string; params?: NestedPlace };

/**
 * A navigator inside only follows parameters that it has not seen yet, but callers keep their places in tables. So a
 * screen can tell who comes from elsewhere: they bring new parameters, be they empty.
 */
const anew = (place?: NestedPlace): NestedPlace | undefined =>
  place?.screen ? { ...place, params: { ...anew(place.params) } } : place;

let begun = 0;

/**
 * Gives a screen that was asked for another key, if its row says so. Who comes back by a tab or an arrow asks for none,
 * and finds it as it was.
 */
const beginAnew = <State extends NavigationState | PartialState<NavigationState>>(
  next: State | null,
  { type, payload }: NavigationAction,
  rows: readonly StackRow[],
): State | null => {
  const { name } = (payload ?? {}) as { name?: string };
  if (!next || !REQUESTS.has(type) || !rows.some((row) => row.route === name && row.beginsAnew)) {
    return next;
  }
  const screen = { ...next.routes.at(-1), key: `${name ?? ''}-${++begun}` };
  return { ...next, routes: [...next.routes.slice(0, -1), screen] };
};

const REQUESTS: ReadonlySet<string> = new Set(['NAVIGATE', 'POP_TO', 'PUSH']);

const resolve = (options: ScreenOptions | undefined, context: ScreenContext) =>
  typeof options === 'function' ? options(context) : (options ?? {});
