/*
 * Builds a Lottie document in which one layer holds all bars in a single group. The bars share one
 * fill, and the pulse sits on the layer's opacity, so they fade together.
 */
import type { AnimationDocument } from '@zq/platform';

/** Size of a bar, and the position of its top left corner. */
type Bar = readonly [width: number, height: number, x: number, y: number];

type Skeleton = { name: string; width: number; height: number; bars: readonly Bar[] };

/**
 * At 60 frames per second, one pulse takes two seconds.
 */
const FRAMES = 120;

/** Creates an animation of pulsing bars, as a placeholder for content that is still loading. */
export const createSkeletonAnimation = ({
  name,
  width,
  height,
  bars,
}: Skeleton): AnimationDocument & { nm: string } => ({
  v: '5.5.7',
  nm: name,
  fr: 60,
  ip: 0,
  op: FRAMES,
  w: width,
  h: height,
  layers: [
    {
      ty: 4,
      ind: 1,
      ip: 0,
      op: FRAMES,
      st: 0,
      ks: { ...still, o: pulse },
      shapes: [
        {
          ty: 'gr',
          it: [
            ...bars.map(([barWidth, barHeight, x, y]) => ({
              ty: 'rc',
              s: fixed([barWidth, barHeight]),
              p: fixed([x + barWidth / 2, y + barHeight / 2]),
              r: fixed(2),
            })),
            { ty: 'fl', c: fixed([230 / 255, 230 / 255, 237 / 255, 1]), o: fixed(100), r: 1 },
            { ty: 'tr', ...still, o: fixed(100) },
          ],
        },
      ],
    },
  ],
});

/**
 * Must stay above `still`, which calls it while the module loads.
 */
const fixed = (value: number | number[]) => ({ a: 0, k: value });

/**
 * Leaves out the opacity, because the layer adds a pulsing one and the group a constant one.
 */
const still = { a: fixed([0, 0]), p: fixed([0, 0]), s: fixed([100, 100]), r: fixed(0) };

const eased = { i: { x: [0.667], y: [1] }, o: { x: [0.333], y: [0] } };

/**
 * Starts and ends at 100, so a loop has no visible jump.
 */
const pulse = {
  a: 1,
  k: [
    { t: 0, s: [100], ...eased },
    { t: FRAMES / 2, s: [40], ...eased },
    { t: FRAMES, s: [100] },
  ],
};
