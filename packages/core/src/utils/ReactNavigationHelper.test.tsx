/*
 * Runs the navigation helper against a real container with one native stack nested in another,
 * wired up through the helper's own ref and ready callback. The ref and the queue of waiting calls
 * live at module level and are shared by the tests, so the first one has to make its early calls
 * before anything renders. Later steps are wrapped in `act` so that the new state has settled when
 * the routes are read.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { ReactNavigationHelper } from './ReactNavigationHelper';

const Root = createNativeStackNavigator();
const Inner = createNativeStackNavigator();
const Empty = () => null;

const Section = () => (
  <Inner.Navigator>
    <Inner.Screen name="Hub" component={Empty} />
    <Inner.Screen name="Detail" component={Empty} />
    <Inner.Screen name="More" component={Empty} />
  </Inner.Navigator>
);

const App = () => (
  <NavigationContainer
    ref={ReactNavigationHelper.navigationRef}
    onReady={ReactNavigationHelper.handleNavigationContainerReady}
  >
    <Root.Navigator>
      <Root.Screen name="Entry" component={Empty} />
      <Root.Screen name="Section" component={Section} />
      <Root.Screen name="Other" component={Empty} options={{ presentation: 'transparentModal' }} />
    </Root.Navigator>
  </NavigationContainer>
);

const { navigate, push, replace, back, getCurrentRoute, getCurrentOptions, navigationRef } =
  ReactNavigationHelper;
const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

test('a call before the container is ready takes effect once it is', () => {
  expect([getCurrentRoute()?.name, getCurrentOptions(), ReactNavigationHelper.isReady()]).toEqual([
    undefined,
    undefined,
    false,
  ]);
  // This call only joins the queue; `onReady` runs it during the render. `initial: false` puts Hub
  // beneath Detail, which the third `back` below relies on.
  navigate('Section', { screen: 'Detail', params: { id: 1 }, initial: false });
  render(<App />);
  expect(getCurrentRoute()).toMatchObject({ name: 'Detail', params: { id: 1 } });

  act(() => navigate('Section', { screen: 'More' }));
  act(() => push('Other'));
  expect([openRoutes(), getCurrentOptions()]).toMatchObject([
    ['Entry', 'Section', 'Other'],
    { presentation: 'transparentModal' },
  ]);

  act(() => back());
  act(() => back());
  expect(getCurrentRoute()?.name).toBe('Detail');
  act(() => back());
  expect(getCurrentRoute()?.name).toBe('Hub');

  // The inner stack has no screen called Other, so the action passes up to the root stack, which
  // swaps out Section as a whole.
  act(() => replace('Other'));
  expect(openRoutes()).toEqual(['Entry', 'Other']);
  act(() => back());
  // Only Entry is left, so `canGoBack` is false and nothing is dispatched.
  act(() => back());
  expect(openRoutes()).toEqual(['Entry']);
});

test('the routes of the root navigator can change before the customer has gone anywhere', () => {
  render(<App />);
  act(() => ReactNavigationHelper.changeRootRoutes((routes) => [...routes, { name: 'Other' }]));
  expect(openRoutes()).toEqual(['Entry', 'Other']);
});
