import { clampNumber, type RoundedRect, type Size } from './maskPath';

const MARGIN = 10;
const GAP = 12;
const USUAL_WIDTH = 320;
/**
 * Minimum height of a bubble with text of the usual size. If there is less room beside the hole, the bubble
 * covers it.
 */
const LEAST_HEIGHT = 160;

type Insets = { top: number; bottom: number };

/** Returns the place of a bubble on the side of the hole that has more room, and the position of its tip. */
export const placeBubble = (
  hole: RoundedRect,
  canvas: Size,
  insets: Insets,
  isWide: boolean,
  textScale = 1,
) => {
  const widest = canvas.width - 2 * MARGIN;
  const width = isWide ? widest : Math.min(USUAL_WIDTH, widest);
  const centre = hole.left + hole.width / 2;
  const left = clampNumber(centre - width / 2, MARGIN, canvas.width - width - MARGIN);

  const above = hole.top - GAP - insets.top - MARGIN;
  const below = canvas.height - hole.top - hole.height - GAP - insets.bottom - MARGIN;
  const isBelow = below >= above;
  const room = Math.max(above, below);
  const box = { left, width, tip: clampNumber(centre - left, 20, width - 20) };

  if (room < LEAST_HEIGHT * textScale) {
    const maxHeight = canvas.height - insets.top - insets.bottom - 2 * MARGIN;
    return { ...box, side: 'over' as const, bottom: insets.bottom + MARGIN, maxHeight };
  }
  return isBelow
    ? { ...box, side: 'below' as const, top: hole.top + hole.height + GAP, maxHeight: room }
    : { ...box, side: 'above' as const, bottom: canvas.height - hole.top + GAP, maxHeight: room };
};
