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

/** Screen of a stack. Each stack navigator is made from a table of such rows. */
export type StackRow = {
  route: RouteName;
  // Each screen gets a route and a navigation of its own type, which the table can't know.
  // oxlint-disable-next-line typescript/no-explicit-any
  screen: ComponentType<any>;
  options?: ScreenOptions;
  /**
   * Returns parameters that the screen gets in addition to those of its caller. Runs whenever the navigator
   * renders.
   */
  params?: () => object;
  /**
   * Returns a key for the place that the screen shows. A place with another key opens above it instead of
   * replacing it.
   */
  place?: (params: object) => string;
  /**
   * True if customers order something on the screen, or if it lists what the bank says now. Navigating to it
   * then starts it again, even if it is already open.
   */
  beginsAnew?: boolean;
};

/**
 * Adds shared options to the rows of a group. A row's own options override them. If a row has its own header,
 * the shared background is left out, because phones would draw it above that header.
 */
export const group = (options: ScreenOptions, rows: readonly StackRow[]): StackRow[] =>
  rows.map((row) => ({
    ...row,
    options: (context) => {
      const own = resolve(row.options, context);
      return { ...resolve(options, context), ...(own.header && { headerBackground: undefined }), ...own };
    },
  }));

export const redHeader = ({
  navigation,
}: Pick<ScreenContext, 'navigation'>): NativeStackNavigationOptions => ({
  headerShown: true,
  ...getHeaderNavigationOptions({ onBackPress: handleNavigationBackPress(navigation) }),
});

/**
 * Options of a screen that only a swipe from its left edge closes. Since iOS 26, any other swipe to the right would
 * close it, too. A thumb that scrolls an approval would cancel the order, and a finger that moves a slider on a page of
 * the bank would lose what the customer has typed.
 */
export const closesFromEdge = { fullScreenGestureEnabled: false } as const;

/** Creates a stack navigator from its table. Its `preload` loads the code of the first screen. */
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

/**
 * True for the assistant's panel and all screens above it, because an iPhone opens them as windows of their
 * own.
 */
const isWindow = ({ navigation, route }: Pick<Layout, 'navigation' | 'route'>): boolean => {
  const { routes } = navigation.getState();
  const panel = routes.findIndex(({ name }) => name === Routes.KwiboWebViewPanel);
  return panel >= 0 && routes.findIndex(({ key }) => key === route.key) >= panel;
};

/**
 * Changes how the library's router works. Navigating to an open screen returns to it instead of opening a
 * second copy. If a browser's arrow leads to pages of a customer who has left, the stack opens its first
 * screen instead.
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
        // A browser's arrows only reset the root stack. In any other stack, the application itself has closed
        // pages.
        if (action.type === 'RESET' && initialRoute !== Routes.AppEntryLoading) {
          noteClosed(state, next);
        }
        return notePages(openAtPlace(beginAnew(next, action, rows)));
      },
      getRehydratedState: (state, options) => notePages(router.getRehydratedState(state, options)),
    };
  };

/**
 * True if the application is too old. Only the screen that asks for the update stays open, so all navigation
 * is ignored.
 */
const isOutdated = ({ routes }: NavigationState) => routes.at(-1)?.name === Routes.UpdateApplication;

type NestedPlace = { screen?: string; params?: NestedPlace };

/**
 * Copies the parameters of a nested place. A nested navigator ignores an object that it has already received,
 * and callers reuse the objects in their tables. So a screen opened from outside its stack always has
 * parameters, even if they are empty.
 */
const anew = (place?: NestedPlace): NestedPlace | undefined =>
  place?.screen ? { ...place, params: { ...anew(place.params) } } : place;

let begun = 0;

/**
 * Gives the requested screen a new key if its row has `beginsAnew`, so that it starts again. A return by a
 * tab or an arrow requests no screen, so the customer finds it as it was.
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
