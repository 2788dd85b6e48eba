import { Dimensions } from 'react-native';
import { getMaxFontSizeMultiplier } from '../theme';

type GridShape = {
  /** 0 is no limit. */
  maxItemsPerRow?: number;
  /** The side of a cell before its text is enlarged and the row filled. */
  itemDimension: number;
  margin: number;
  isLandscape?: boolean;
  /** What holds the grid gives it no more room than this. */
  room?: number;
};

/** As many equal cells as fit in a row fill it, with a margin around each. */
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
  // Where not even one cell has its size, one takes the row.
  const columns = Math.max(1, Math.min(maxItemsPerRow || Infinity, fitting));
  return { realDimension: (windowWidth - margin * (columns + 1)) / columns, windowWidth };
};
