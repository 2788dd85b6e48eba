type Rule = 'always' | 'never';

/** Edges on which a page keeps clear of the device's bars. */
export type ForceInset = { top?: Rule; bottom?: Rule; vertical?: Rule };

/** Edges for a page below a header that keeps clear of the device's bar at the bottom. */
export const BETWEEN_THE_BARS: ForceInset = { top: 'never', bottom: 'always' };

const DEFAULT_POLICY: ForceInset = { top: 'always', bottom: 'never', vertical: 'never' };

/** Padding for a page that asks to keep clear of the bar at the bottom, on a device without one. */
const MINIMUM_BOTTOM = 8;

export const getPaddings = (
  topInset: number,
  bottomInset: number,
  { top, bottom, vertical }: ForceInset = DEFAULT_POLICY,
) => ({
  paddingTop: [top, vertical].includes('always') ? topInset : 0,
  paddingBottom: [bottom, vertical].includes('always') ? bottomInset || MINIMUM_BOTTOM : 0,
});
