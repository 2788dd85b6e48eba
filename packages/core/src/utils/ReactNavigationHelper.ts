import {
  CommonActions,
  StackActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';

const navigationRef = createNavigationContainerRef<ParamListBase>();

type DispatchedAction = NavigationAction | ((state: NavigationState) => NavigationAction);

/** Navigation for code outside the screens. What is asked before the container is ready happens once it is. */
export const ReactNavigationHelper = {
  navigationRef,

  isReady: (): boolean => navigationRef.isReady(),

  getCurrentRoute: () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined),

  getCurrentOptions: () => (navigationRef.isReady() ? navigationRef.getCurrentOptions() : undefined),

  /** Returns to a route that is already open, and opens it otherwise. */
  navigate: (name: string, params?: object): void =>
    dispatch(CommonActions.navigate(name, returningToOpenScreens(params), { pop: true })),

  push: (name: string, params?: object): void => dispatch(StackActions.push(name, params)),

  replace: (name: string, params?: object): void => dispatch(StackActions.replace(name, params)),

  back: (): void =>
    whenReady(() => {
      if (navigationRef.canGoBack()) {
        navigationRef.goBack();
      }
    }),

  dispatch: (action: DispatchedAction): void => dispatch(action),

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

type NestedParams = { screen?: string; params?: object };

/** A destination inside a nested navigator ("screen" and "params") follows the same rule as the outer one. */
const returningToOpenScreens = (params?: NestedParams): object | undefined =>
  params?.screen ? { pop: true, ...params, params: returningToOpenScreens(params.params) } : params;
