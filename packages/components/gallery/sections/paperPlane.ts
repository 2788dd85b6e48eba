/*
 * Describes a Lottie animation as plain data: 90 frames at 30 per second, so 3 seconds. The
 * plane's layer comes before the disc's because Lottie draws earlier layers on top, and in the
 * opposite order the disc would cover the plane. Only the plane moves. It tilts and rises until
 * frame 45, and frame 90 repeats the values of frame 0, so that a loop doesn't jump.
 */
import type { AnimationDocument } from '@zq/platform';

/**
 * Wraps a value that stays the same for the whole animation: `still(100)` gives `{ a: 0, k: 100
 * }`. Values that move are written out with `a: 1` and a list of keyframes.
 */
const still = (k: unknown) => ({ a: 0, k });
/**
 * Starts and ends each move slowly. The last keyframe of a list goes without it, as no move
 * follows.
 */
const ease = { i: { x: [0.4], y: [1] }, o: { x: [0.6], y: [0] } };

/** Paper plane that flies away from its disc and back. */
export const paperPlane: AnimationDocument = {
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: 90,
  w: 200,
  h: 200,
  assets: [],
  layers: [
    {
      ty: 4,
      ip: 0,
      op: 90,
      st: 0,
      ks: {
        o: still(100),
        r: {
          a: 1,
          k: [
            { t: 0, s: [0], ...ease },
            { t: 45, s: [-24], ...ease },
            { t: 90, s: [0] },
          ],
        },
        p: {
          a: 1,
          k: [
            { t: 0, s: [100, 110, 0], ...ease },
            { t: 45, s: [112, 80, 0], ...ease },
            { t: 90, s: [100, 110, 0] },
          ],
        },
        a: still([0, 0, 0]),
        s: still([100, 100, 100]),
      },
      shapes: [
        {
          ty: 'gr',
          it: [
            {
              ty: 'sh',
              ks: still({
                c: true,
                v: [
                  [-40, 0],
                  [44, -32],
                  [8, 40],
                  [-4, 12],
                ],
                i: [
                  [0, 0],
                  [0, 0],
                  [0, 0],
                  [0, 0],
                ],
                o: [
                  [0, 0],
                  [0, 0],
                  [0, 0],
                  [0, 0],
                ],
              }),
            },
            { ty: 'fl', c: still([1, 1, 1, 1]), o: still(100) },
            {
              ty: 'tr',
              p: still([0, 0]),
              a: still([0, 0]),
              s: still([100, 100]),
              r: still(0),
              o: still(100),
            },
          ],
        },
      ],
    },
    {
      ty: 4,
      ip: 0,
      op: 90,
      st: 0,
      ks: {
        o: still(100),
        r: still(0),
        p: still([100, 100, 0]),
        a: still([0, 0, 0]),
        s: still([100, 100, 100]),
      },
      shapes: [
        {
          ty: 'gr',
          it: [
            { ty: 'el', p: still([0, 0]), s: still([180, 180]) },
            { ty: 'fl', c: still([0.914, 0.016, 0.118, 1]), o: still(100) },
            {
              ty: 'tr',
              p: still([0, 0]),
              a: still([0, 0]),
              s: still([100, 100]),
              r: still(0),
              o: still(100),
            },
          ],
        },
      ],
    },
  ],
};
