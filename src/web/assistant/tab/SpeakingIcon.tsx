import { VectorAnimation, type AnimationDocument, type VectorAnimationHandle } from '@zq/platform';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { drawLayers, layer, path, rectangle, type Figure } from '@/shared/motion/drawing';

/**
 * Speech bubble that smiles, and shows lines of text for a second of each minute. A player also draws the
 * frames in which nothing moves, so it only gets the last two seconds of the minute.
 */
export const SpeakingIcon = () => {
  const animation = useRef<VectorAnimationHandle>(null);
  useEffect(() => {
    const timer = setInterval(() => animation.current?.play(), 60_000);
    return () => clearInterval(timer);
  }, []);
  return <VectorAnimation ref={animation} source={KwiboTabIconAnimation} style={StyleSheet.absoluteFill} />;
};

/** Frame in which the minute ends. */
const LENGTH = 1500;
const COLOR = 'grey600';

const bubble: Figure = {
  name: 'Bubble',
  fill: COLOR,
  outline: [
    path(
      'M410 372L670 372C720 372 760 412 760 462L760 582C760 632 720 672 670 672L510 672L430 734L430 672L410 672C360 672 320 632 320 582L320 462C320 412 360 372 410 372Z',
    ),
    rectangle(368, 228, 54, 356, 408),
  ],
  at: [
    [1452, 0, 0],
    [1462, 54, 0],
    [1472, -59, 0],
    [1482, 0, 0],
  ],
};

const smile: Figure = {
  name: 'Smile',
  fill: COLOR,
  outline: path('M0 10C10 -4 30 -2 34 14C60 56 130 56 156 14C160 -2 180 -4 190 10C160 96 30 96 0 10Z'),
  pivot: [95, 40],
  at: [540, 535],
  opacity: [
    [1444, 100],
    [1452, 0],
    [1481, 0],
    [1482, 100],
  ],
  scale: [
    [1481, 100],
    [1482, 0],
    [1490, 110],
    [1495, 100],
  ],
  turn: [
    [1481, 0],
    [1482, 107],
    [1491, 0],
    [1495, 0],
  ],
};

/**
 * Returns a line of text that moves through the bubble from left to right. It grows until the middle, then
 * shrinks.
 */
const line = (name: string, y: number, width: number, delay: number): Figure => ({
  name,
  fill: COLOR,
  outline: rectangle(width, 34, 17),
  pivot: [width / 2, 17],
  at: [
    [1452 + delay, 400, y],
    [1463 + delay, 540, y],
    [1472 + delay, 540, y],
    [1482 + delay, 680, y],
  ],
  scale: [
    [1452 + delay, 0, 100],
    [1463 + delay, 100, 100],
    [1472 + delay, 100, 100],
    [1482 + delay, 0, 100],
  ],
  opacity: [
    [1456, 0],
    [1457, 100],
    [1479 + delay, 100],
    [1480 + delay, 0],
  ],
});

const KwiboTabIconAnimation: AnimationDocument = {
  v: '5.7.0',
  fr: 25,
  ip: 1440,
  op: LENGTH,
  w: 152,
  h: 96,
  assets: [
    {
      id: 'drawing',
      layers: drawLayers(LENGTH, [
        bubble,
        smile,
        line('Top', 462, 266, 2),
        line('Middle', 522, 177, 1),
        line('Bottom', 582, 213, 0),
      ]),
    },
  ],
  layers: [
    {
      ...layer(LENGTH, 'Kwibo', 1, undefined, { at: [75.25, 47.75], pivot: [540, 540], scale: [24.8] }),
      ty: 0,
      refId: 'drawing',
      w: 1080,
      h: 1080,
    },
  ],
};
