import type { DimensionValue, ViewStyle } from 'react-native';

/** The one spacing scale, from the widest gap to the narrowest. */
export const kindValues = {
  huge: 48,
  ultra: 32,
  large: 24,
  regular: 16,
  medium: 12,
  small: 8,
  tiny: 4,
  micro: 2,
} as const;

export type SpacingKind = keyof typeof kindValues;

export const kindType = Object.keys(kindValues) as SpacingKind[];

/** `true` means the regular margin. Any other value is used as it is. */
export type Margin = true | DimensionValue | `${number}px`;

export type Margins = {
  /** Adds this margin below the box. */
  kind?: SpacingKind;
  marginHorizontal?: Margin;
  marginVertical?: Margin;
};

const toLength = (margin: Margin): DimensionValue =>
  margin === true ? kindValues.regular : toPoints(margin);

// "4px" is another way of writing 4.
const toPoints = (margin: Exclude<Margin, true>): DimensionValue =>
  typeof margin === 'string' && margin.endsWith('px')
    ? Number.parseFloat(margin)
    : (margin as DimensionValue);

export const getMargin = ({ kind, marginHorizontal, marginVertical }: Margins): ViewStyle => {
  const margins: ViewStyle = {};
  if (marginHorizontal !== undefined) {
    margins.marginHorizontal = toLength(marginHorizontal);
  }
  if (marginVertical !== undefined) {
    margins.marginVertical = toLength(marginVertical);
  }
  if (kind) {
    margins.marginBottom = kindValues[kind];
  }
  return margins;
};
