/** A browser counts it from inside the border, which takes 2 of it. */
const SMALL_SLOP = { top: 7, bottom: 7 };

/** A label that wraps, or text that the customer enlarged, makes a button higher than its size says. */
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
