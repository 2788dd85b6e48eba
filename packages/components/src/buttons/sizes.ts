/** A label that wraps, or text that the customer enlarged, makes a button higher than its size says. */
export const buttonSizes = {
  regular: {
    container: { minWidth: 208, minHeight: 48, paddingHorizontal: 14, paddingVertical: 6 },
    label: { fontSize: 16 },
    icon: { marginRight: 12 },
  },
  smallWider: {
    container: { minWidth: 208, minHeight: 34, paddingHorizontal: 32, paddingVertical: 6 },
    label: { fontSize: 14 },
    icon: { marginRight: 8 },
  },
  small: {
    container: { minWidth: 120, minHeight: 36, paddingHorizontal: 16, paddingVertical: 6 },
    label: { fontSize: 14 },
    icon: { marginRight: 8 },
  },
  tiny: {
    container: { minWidth: 100, minHeight: 35, paddingHorizontal: 12, paddingVertical: 6 },
    label: { fontSize: 14 },
    icon: { marginRight: 8 },
  },
  flex: { container: {}, label: {}, icon: {} },
} as const;

export type ButtonSize = keyof typeof buttonSizes;
