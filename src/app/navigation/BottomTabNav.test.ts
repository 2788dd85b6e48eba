/*
 * Calls the function behind the tab options directly, without a navigator, and checks the colour
 * and size of the labels and the measures of the bar.
 */
import { lightTheme } from '@zq/components';
import { Routes } from '@/shared/navigation/routes';
import { makeScreenOptions } from './BottomTabNav';

const { activeTintColor: active, inactiveTintColor: inactive } = lightTheme.components.tabBar;

/**
 * Each call makes a new function with its own kept options, so no case sees the options of
 * another.
 */
const optionsOf = (name: string, { isKwiboPanelOpened = false, bottom = 0, fontSize = 14 } = {}) =>
  makeScreenOptions({ isKwiboPanelOpened, theme: lightTheme, bottom, fontSize })({ route: { name } });

test.each([
  [Routes.Accueil, false, undefined],
  // The open panel covers the focused tab, too.
  [Routes.Accueil, true, inactive],
  [Routes.KwiboWebViewPanelTrigger, true, active],
])('the tab %s (assistant open: %s) has its label in %j', (name, isKwiboPanelOpened, color) =>
  expect(optionsOf(name, { isKwiboPanelOpened }).tabBarLabelStyle).toMatchObject(color ? { color } : {}),
);

// The larger of 13 and the given size wins: 6 becomes 13, while 14 stays.
test.each([
  [14, 14],
  [6, 13],
])('a font size of %d for enlarged text gives labels of %d, because they never grow', (fontSize, size) =>
  expect(optionsOf(Routes.Accueil, { fontSize }).tabBarLabelStyle).toMatchObject({ fontSize: size }),
);

// An inset of 34 gives a height of 62 + 34 = 96 and becomes the padding. With an inset of 0, the
// padding falls back to 8.
test.each([
  [0, { height: 62, paddingBottom: 8 }],
  [34, { height: 96, paddingBottom: 34 }],
])('keeps the labels above the bottom edge of the device (%d points)', (bottom, expected) =>
  expect(optionsOf(Routes.Accueil, { bottom }).tabBarStyle).toMatchObject(expected),
);
