/*
 * Tests how a page shares out the window: the paddings at the device's edges, and the column that
 * a tablet gets. The pages are rendered inside a theme, and the checks read the styles that
 * result, or the width that a component inside is offered. The window's width is global state, so
 * it is put back after each test.
 */
import { HeaderShownContext } from '@react-navigation/elements';
import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet, Text } from 'react-native';
import { themeWrapper } from '../theme';
import { useColumnWidth } from './column';
import { BottomBarProvider } from './edges';
import { Page } from './Page';
import { StyledReverseScrollView } from './reverseContainers';

const former = Dimensions.get('window');
const openWindow = (width: number) => act(() => Dimensions.set({ window: { ...former, width } }));
afterEach(() => openWindow(former.width));

/**
 * Climbs as many native parents of a text as `generations` says and returns the style of the last
 * one. Components in between don't count, because their type isn't a string.
 */
const styleOf = (text: string, generations: number) => {
  let part = screen.getByText(text);
  for (let left = generations; left > 0;) {
    part = part.parent!;
    left -= Number(typeof part.type === 'string');
  }
  return StyleSheet.flatten(part.props.style as object) as Record<string, number>;
};

test.each([
  ['a page keeps clear of both edges of the device', false, false, { paddingTop: 47, paddingBottom: 34 }],
  ['a page above the tab bar leaves the bottom edge to the bar', false, true, { paddingBottom: 8 }],
  ['a page below a header leaves the top edge to the header', true, false, { paddingTop: 0 }],
])('%s', (_, isBelowHeader, isAboveBar, paddings) => {
  render(
    themeWrapper(
      <HeaderShownContext value={isBelowHeader}>
        <BottomBarProvider value={isAboveBar}>
          <Page forceInset={{ vertical: 'always' }}>
            <Text>Contenu</Text>
          </Page>
        </BottomBarProvider>
      </HeaderShownContext>,
      { top: 47, bottom: 34, left: 0, right: 0 },
    ),
  );
  expect(styleOf('Contenu', 1)).toMatchObject(paddings);
});

const Room = () => <Text>{`${useColumnWidth()} points`}</Text>;

// At 1180, a column of 640 leaves (1180 - 640) / 2 = 270 on each side. At 390 nothing is left
// over, so the page sets no padding.
test.each([
  ['a phone', 390, undefined, 390],
  ['a tablet', 1180, 270, 640],
])('on %s, a page inside another one has the same column', (_, width, paddingHorizontal, room) => {
  openWindow(width);
  render(
    themeWrapper(
      <Page>
        <Page>
          <Room />
        </Page>
        <Text>Dehors</Text>
      </Page>,
    ),
  );
  expect(styleOf('Dehors', 1).paddingHorizontal).toBe(paddingHorizontal);
  // A second padding would shrink the column to 1180 - 4 * 270 = 100.
  expect(styleOf(`${room} points`, 1).paddingHorizontal).toBeUndefined();
});

test('on a tablet, lists reach the edges, and a wide page has no column', () => {
  openWindow(1180);
  const { rerender } = render(
    themeWrapper(
      <Page>
        <StyledReverseScrollView testID="list" />
      </Page>,
    ),
  );
  const list = () => screen.getByTestId('list').props as { style: object; contentContainerStyle: object };
  // The negative margin cancels the page's padding, and the content gets the same 270 back.
  expect(StyleSheet.flatten(list().style)).toMatchObject({ marginHorizontal: -270 });
  expect(StyleSheet.flatten(list().contentContainerStyle)).toMatchObject({ marginHorizontal: 270 });

  rerender(
    themeWrapper(
      <Page isWide>
        <Room />
      </Page>,
    ),
  );
  expect(screen.getByText('1180 points')).toBeOnTheScreen();
});
