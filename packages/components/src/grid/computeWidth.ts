import { Dimensions } from 'react-native';
import { getMaxFontSizeMultiplier } from '../theme';

type GridShape = {
  /** Use 0 for no limit. */
  maxItemsPerRow?: number;
  /** Smallest side of a cell at normal text size. Cells grow until they fill their row. */
  itemDimension: number;
  margin: number;
  isLandscape?: boolean;
  /** Width of the parent, if it is narrower than the window. */
  room?: number;
};

/**
 * Returns the width of a grid and of its cells. A row has as many equal cells as fit, with a margin around
 * each.
 */
export const computeWidth = ({
  maxItemsPerRow,
  itemDimension,
  margin,
  isLandscape = false,
  room = Infinity,
}: GridShape) => {
  const { width, height } = Dimensions.get('window');
  const windowWidth = Math.min(isLandscape ? height : width, room);
  const fitting = Math.floor((windowWidth - margin) / (itemDimension * getMaxFontSizeMultiplier() + margin));
  // A row has at least one cell, even if there is less room than requested.
  const columns = Math.max(1, Math.min(maxItemsPerRow || Infinity, fitting));
  return { realDimension: (windowWidth - margin * (columns + 1)) / columns, windowWidth };
};
