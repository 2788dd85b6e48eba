import { palette, type PaletteColor } from '@zq/components';
import type { AnimationDocument } from '@zq/platform';

/** Fixed value, or keyframes. Each keyframe is a row with the frame and the value there. */
type Track = readonly number[] | readonly (readonly number[])[];

type Motion = {
  /** Position of the pivot. */
  at?: Track;
  pivot?: readonly [x: number, y: number];
  /** In per cent. A second number scales the height, which otherwise follows the width. */
  scale?: Track;
  turn?: Track;
  /** In per cent. The opacity of a group applies to all parts without their own. */
  opacity?: Track;
};

type Outline = object;

/** Shape, or a group of figures that move together. */
export type Figure = Motion & { name: string } & (
    | { parts: readonly Figure[] }
    | { outline: Outline | readonly Outline[]; fill?: PaletteColor; stroke?: PaletteColor }
  );

const LENGTH = 300;
const SIZE = { w: 343, h: 316 };
const STROKE_WIDTH = 4;
/** Fill rule with which an outline inside another one cuts a hole. */
const EVEN_ODD = 2;

/** Creates an animation of five seconds. Later figures cover earlier ones. */
export const animate = (name: string, figures: readonly Figure[]): AnimationDocument => {
  const document = {
    nm: name,
    v: '5.9.6',
    fr: 60,
    ip: 0,
    op: LENGTH,
    ...SIZE,
    ddd: 0,
    markers: [],
    assets: [{ id: 'drawing', layers: drawLayers(LENGTH, figures) }],
    layers: [
      { ...layer(LENGTH, `${name} - Null`, 1), ty: 3 },
      { ...layer(LENGTH, name, 2, 1), ty: 0, refId: 'drawing', ...SIZE },
    ],
  };
  return document;
};

/** Returns the layers of a drawing that lasts `length` frames. */
export const drawLayers = (length: number, figures: readonly Figure[]): object[] => {
  const layers: object[] = [];
  figures.forEach((figure) => addLayers({ length, layers }, figure));
  return layers.toReversed();
};

/**
 * Returns a scale that grows from 0 to a little over the full size, then settles. The parameters are frames.
 */
export const popAt = (begin: number, beyond: number, below: number, end: number): Track => [
  [begin, 0],
  [beyond, 115.47],
  [below, 97.6],
  [end, 100],
];

/** Returns a rectangle. `x` and `y` are its upper left corner, as for an ellipse. */
export const rectangle = (w: number, h: number, radius = 0, x = 0, y = 0): Outline => ({
  ty: 'rc',
  p: still([x + w / 2, y + h / 2]),
  s: still([w, h]),
  r: still(radius),
});

export const ellipse = (w: number, h: number, x = 0, y = 0): Outline => ({
  ty: 'el',
  p: still([x + w / 2, y + h / 2]),
  s: still([w, h]),
});

type Point = readonly [x: number, y: number];

/** Returns the outline of a vector path. Only the commands M, L, C and Z are supported. */
export const path = (d: string): Outline => {
  const vertices: Point[] = [];
  const arriving: Point[] = [];
  const leaving: Point[] = [];
  for (const [, numbers] of d.matchAll(/[MLC]([^MLCZ]*)/g)) {
    const values = numbers
      .trim()
      .split(/[\s,]+/)
      .map(Number);
    const [x, y] = values.slice(-2);
    if (values.length > 2) {
      const [fromX, fromY] = vertices[vertices.length - 1];
      leaving[leaving.length - 1] = [values[0] - fromX, values[1] - fromY];
    }
    vertices.push([x, y]);
    arriving.push(values.length > 2 ? [values[2] - x, values[3] - y] : [0, 0]);
    leaving.push([0, 0]);
  }
  return { ty: 'sh', ks: still({ c: d.endsWith('Z'), v: vertices, i: arriving, o: leaving }) };
};

const still = (k: unknown) => ({ a: 0, k });
const ease = { i: { x: [0.4], y: [1] }, o: { x: [0.6], y: [0] } };

const isMoving = (track: Track): track is readonly (readonly number[])[] => Array.isArray(track[0]);

const follow = (track: Track, toValue = (value: readonly number[]): readonly number[] => value) => {
  if (isMoving(track)) {
    return { a: 1, k: track.map(([t, ...value]) => ({ t, s: toValue(value), ...ease })) };
  }
  const value = toValue(track);
  return still(value.length === 1 ? value[0] : value);
};

export const layer = (op: number, nm: string, ind: number, parent?: number, motion: Motion = {}) => {
  const { at = [0, 0], pivot = [0, 0], scale, turn = [0], opacity = [100] } = motion;
  return {
    nm,
    ind,
    parent,
    ip: 0,
    op,
    st: 0,
    ks: {
      o: follow(opacity),
      r: follow(turn),
      p: follow(at, ([x, y]) => [x, y, 0]),
      a: still([...pivot, 0]),
      s: scale ? follow(scale, ([x, y = x]) => [x, y, 100]) : still([100, 100, 100]),
    },
  };
};

type Drawing = { length: number; layers: object[] };

const addLayers = (drawing: Drawing, figure: Figure, parent?: number, fade?: Track): void => {
  const { length, layers } = drawing;
  const { name, opacity = fade, ...motion } = figure;
  const add = (suffix: string, ty: number, look: object, shown?: Track) =>
    layers.push({
      ...layer(length, name + suffix, layers.length + 1, parent, { ...motion, opacity: shown }),
      ty,
      ...look,
    });
  if ('parts' in figure) {
    // A layer passes its movement to its child layers, but not its opacity.
    const ind = add(' - Null', 3, {});
    figure.parts.forEach((part) => addLayers(drawing, part, ind, opacity));
    return;
  }
  const { outline, fill, stroke } = figure;
  if (fill) {
    add(
      '',
      4,
      { shapes: [paint(outline, { ty: 'fl', c: colour(fill), o: still(100), r: EVEN_ODD })] },
      opacity,
    );
  }
  if (stroke) {
    const line = { ty: 'st', c: colour(stroke), o: still(100), w: still(STROKE_WIDTH), lc: 2, lj: 2 };
    add(' - Stroke', 4, { shapes: [paint(outline, line)] }, opacity);
  }
};

const paint = (outline: Outline | readonly Outline[], style: object) => ({
  ty: 'gr',
  it: [
    outline,
    style,
    { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
  ].flat(),
});

const colour = (name: PaletteColor) =>
  still([1, 3, 5].map((start) => parseInt(palette[name].slice(start, start + 2), 16) / 255).concat(1));
