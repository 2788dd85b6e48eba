/**
 * Extends the touch area of small buttons to at least 44 points. Browsers measure it from inside the border,
 * so an outlined button loses 2 of these points on each side.
 */
const SMALL_SLOP = { top: 7, bottom: 7 };

/** Heights are minimums. A label that wraps, or enlarged text, makes a button higher. */
export const buttonSizes = {
  regular: {
    container: { minWidth: 208, minHeight: 48, paddingHorizontal: 14, paddingVertical: 6 },
    label: { fontSize: 16 },
    icon: { marginRight: 12 },
    hitSlop: undefined,
  },
  smallWider: {
    container: { minWidth: 208, minHeight: 34, paddingHorizontal: 32, paddingVertical: 6 },
    label: { fontSize: 14 },
    icon: { marginRight: 8 },
    hitSlop: SMALL_SLOP,
  },
  small: {
    container: { minWidth: 120, minHeight: 36, paddingHorizontal: 16, paddingVertical: 6 },
    label: { fontSize: 14 },
    icon: { marginRight: 8 },
    hitSlop: SMALL_SLOP,
  },
  tiny: {
    container: { minWidth: 100, minHeight: 35, paddingHorizontal: 12, paddingVertical: 6 },
    label: { fontSize: 14 },
    icon: { marginRight: 8 },
    hitSlop: SMALL_SLOP,
  },
  flex: { container: {}, label: {}, icon: {}, hitSlop: { top: 12, bottom: 12, left: 2, right: 2 } },
} as const;

export type ButtonSize = keyof typeof buttonSizes;
