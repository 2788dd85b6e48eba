export type SvgMaskOptions = {
  /** Space between the view and the edge of the hole. */
  padding?: number;
  /** Radius of the hole's corners. */
  radius?: number;
  offset?: { dx?: number; dy?: number };
};

export type Size = { width: number; height: number };

/** View that an overlay leaves uncovered, and the size of the overlay. */
export type Spotlight = {
  step?: { name: string };
  position: { x: number; y: number };
  size: Size;
  canvasSize: Size;
};

export type RoundedRect = Size & { left: number; top: number; cornerRadius: number };

/**
 * Returns a function that draws an overlay with a hole around one view, as a path to fill by the even-odd
 * rule.
 */
export const createSvgMaskPath =
  (getOptions: (stepName?: string) => SvgMaskOptions) =>
  (spotlight: Spotlight): string => {
    const { width, height } = spotlight.canvasSize;
    const hole = holeOf(spotlight, getOptions(spotlight.step?.name));
    return `M0,0H${width}V${height}H0V0Z ${buildRoundedRectPath(hole)}`;
  };

/**
 * Returns the hole around a view. If it starts outside the overlay, it is moved inside. If it ends outside,
 * it is cut.
 */
export const holeOf = (
  { position, size, canvasSize }: Spotlight,
  { padding = 0, radius = 0, offset: { dx = 0, dy = 0 } = {} }: SvgMaskOptions,
): RoundedRect => {
  const left = clampNumber(position.x - padding + dx, 0, canvasSize.width);
  const top = clampNumber(position.y - padding + dy, 0, canvasSize.height);
  return {
    left,
    top,
    width: clampNumber(size.width + 2 * padding, 0, canvasSize.width - left),
    height: clampNumber(size.height + 2 * padding, 0, canvasSize.height - top),
    cornerRadius: radius,
  };
};

export const buildRoundedRectPath = ({ left, top, width, height, cornerRadius }: RoundedRect): string => {
  const r = Math.max(0, Math.min(cornerRadius, width / 2, height / 2));
  const right = left + width;
  const bottom = top + height;
  const arcTo = (x: number, y: number) => `A${r},${r} 0 0 1 ${x},${y}`;
  return [
    `M${left + r},${top}`,
    `H${right - r}`,
    arcTo(right, top + r),
    `V${bottom - r}`,
    arcTo(right - r, bottom),
    `H${left + r}`,
    arcTo(left, bottom - r),
    `V${top + r}`,
    arcTo(left + r, top),
    'Z',
  ].join(' ');
};

export const clampNumber = (value: number, lowest: number, highest: number): number =>
  Math.max(lowest, Math.min(highest, value));
