import {
  CommonActions,
  StackActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';

const navigationRef = createNavigationContainerRef<ParamListBase>();

type RootRoutes = (Omit<NavigationState['routes'][number], 'key'> & { key?: string })[];
type DispatchedAction = NavigationAction | ((state: NavigationState) => NavigationAction);

/** Navigation for code outside the screens. A call before the container is ready takes effect once it is. */
export const ReactNavigationHelper = {
  navigationRef,

  isReady: (): boolean => navigationRef.isReady(),

  getCurrentRoute: () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined),

  getCurrentOptions: () => (navigationRef.isReady() ? navigationRef.getCurrentOptions() : undefined),

  /** Returns the open screens of the root navigator, the one in front last. Empty before the container is ready. */
  getRootRoutes: (): NavigationState['routes'] =>
    (navigationRef.isReady() && navigationRef.getRootState()?.routes) || [],

  navigate: (name: string, params?: object): void => dispatch(CommonActions.navigate(name, params)),

  push: (name: string, params?: object): void => dispatch(StackActions.push(name, params)),

  replace: (name: string, params?: object): void => dispatch(StackActions.replace(name, params)),

  back: (): void =>
    whenReady(() => {
      if (navigationRef.canGoBack()) {
        navigationRef.goBack();
      }
    }),

  dispatch: (action: DispatchedAction): void => dispatch(action),

  /**
   * Replaces the routes of the root navigator, wherever the customer is in the application.
   * The last route is shown.
   */
  changeRootRoutes: (change: (routes: RootRoutes) => RootRoutes): void =>
    whenReady(() => {
      // `getRootState` leaves out the screen inside a tab that hasn't been rendered yet. `getState` is
      // undefined before the first navigation.
      const root = (navigationRef.getState() as NavigationState | undefined) ?? navigationRef.getRootState()!;
      const routes = change(root.routes);
      const reset = CommonActions.reset({ ...root, routes, index: routes.length - 1 });
      navigationRef.dispatch({ ...reset, target: root.key });
    }),

  handleNavigationContainerReady: (): void => waiting.splice(0).forEach((act) => act()),
};

const waiting: (() => void)[] = [];

const whenReady = (act: () => void): void => {
  if (navigationRef.isReady()) {
    act();
  } else {
    waiting.push(act);
  }
};

const dispatch = (action: DispatchedAction): void => whenReady(() => navigationRef.dispatch(action));
