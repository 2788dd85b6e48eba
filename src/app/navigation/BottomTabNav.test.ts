import { lightTheme } from '@zq/components';
import { Routes } from '@/shared/navigation/routes';
import { makeScreenOptions } from './BottomTabNav';

const { activeTintColor: active, inactiveTintColor: inactive } = lightTheme.components.tabBar;

const optionsOf = (name: string, { isKwiboPanelOpened = false, bottom = 0 } = {}) =>
  makeScreenOptions({ isKwiboPanelOpened, theme: lightTheme, bottom, fontSize: 12 })({ route: { name } });

test.each([
  [Routes.Accueil, false, undefined],
  // The panel lies over whichever tab is focused.
  [Routes.Accueil, true, inactive],
  [Routes.KwiboWebViewPanelTrigger, true, active],
])('the tab %s, assistant open: %s, is named in %j', (name, isKwiboPanelOpened, color) =>
  expect(optionsOf(name, { isKwiboPanelOpened }).tabBarLabelStyle).toMatchObject(color ? { color } : {}),
);

test.each([
  [0, { height: 62, paddingBottom: 8 }],
  [34, { height: 96, paddingBottom: 34 }],
])('over an edge of %d points the bar keeps its labels in reach', (bottom, expected) =>
  expect(optionsOf(Routes.Accueil, { bottom }).tabBarStyle).toMatchObject(expected),
);
