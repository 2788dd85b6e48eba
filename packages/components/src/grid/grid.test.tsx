/*
 * Checks the grid at two levels. The table calls `computeWidth` directly with a simulated window,
 * and the last test renders `GridLinks` to see which links appear, what a press reports and which
 * sizes reach the cells. Both need `openWindow` first, because the widths follow from the
 * simulated window.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, PixelRatio, StyleSheet, type ViewStyle } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { computeWidth } from './computeWidth';
import { GridLinks, type GridLink } from './GridLinks';

/**
 * The height is 768 in every case, so a width of 375 with `isLandscape` must give the same cells
 * as a width of 768.
 */
const openWindow = (width: number, fontScale = 1) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 768, scale: 2, fontScale });
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(fontScale);
};

// Brings back the real window and text scale, so that no test inherits the size set by an earlier
// one.
afterEach(() => jest.restoreAllMocks());

// For the first row, floor((375 - 16) / (96 + 16)) is 3 columns, and (375 - 4 * 16) / 3 gives
// 103.67. At width 768 six columns fit: the default limit of 5 reduces them, while 0 lifts the
// limit.
test.each([
  { width: 375, columns: 3, side: 103.67 },
  { width: 375, maxItemsPerRow: 2, columns: 2, side: 163.5 },
  { width: 768, columns: 5, side: 134.4 },
  { width: 768, maxItemsPerRow: 0, columns: 6, side: 109.33 },
  { width: 375, isLandscape: true, columns: 5, side: 134.4 },
  { width: 375, fontScale: 1.5, columns: 2, side: 163.5 },
  // Too narrow for a single cell of the requested size.
  { width: 120, columns: 1, side: 88 },
])(
  'returns the width that fills a row: %j',
  ({ width, fontScale, maxItemsPerRow = 5, isLandscape, columns, side }) => {
    openWindow(width, fontScale);
    const { realDimension, windowWidth } = computeWidth({
      maxItemsPerRow,
      isLandscape,
      itemDimension: 96,
      margin: 16,
    });
    expect(realDimension).toBeCloseTo(side, 2);
    // Cells and margins together must use up the whole width, with one margin more than there are
    // columns.
    expect(columns * realDimension + (columns + 1) * 16).toBeCloseTo(windowWidth);
  },
);

test('a grid shows only links with `show`, and reports the one that is pressed', () => {
  openWindow(375);
  const link = (id: number, title: string, more?: Partial<GridLink>): GridLink => ({
    id,
    texts: { title },
    icon: 'ico_insurance',
    show: true,
    ...more,
  });
  const links = [
    link(1, 'Virements', { fullWidth: true }),
    link(2, 'Cartes', { stickerLabel: 'Nouveau' }),
    link(3, 'Assurances', { show: false }),
  ];
  const onItemPress = jest.fn();
  render(<GridLinks links={links} kind="rectangle" onItemPress={onItemPress} />);

  expect(screen.queryByText('Assurances')).toBeNull();
  expect(screen.getByText('Nouveau')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Virements' }));
  expect(onItemPress).toHaveBeenCalledWith(links[0]);

  const grid = screen.toJSON() as ReactTestRendererJSON;
  const cells = (grid.children as ReactTestRendererJSON[]).map((cell) =>
    StyleSheet.flatten(cell.props.style as ViewStyle),
  );
  // The full width is 375 - 2 * 16 = 343. The list has two entries because a hidden link leaves no
  // empty cell.
  expect(cells).toMatchObject([
    { width: 343, minHeight: 112 },
    { width: expect.closeTo(103.67, 2), minHeight: 112 },
  ]);
});
