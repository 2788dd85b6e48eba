import { Easing } from 'react-native';

const SPEED = 2.2;
const SHORTEST_MS = 340;
const LONGEST_MS = 600;

/** Returns how far below its place the panel begins to move: a little more than its own height. */
export const startOffset = (height: number): number => Math.round(height * 1.08);

export const getAnimationDurationForDistance = (distance: number): number =>
  Math.min(LONGEST_MS, Math.max(SHORTEST_MS, Math.round(distance / SPEED)));

export const OPENING = Easing.bezier(0.22, 1, 0.36, 1);
export const CLOSING = Easing.in(Easing.cubic);
export const CLOSING_MS = 440;
