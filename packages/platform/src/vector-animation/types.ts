import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/**
 * Document in the Lottie JSON format. Keep the same object between renders, or the animation starts again.
 */
export type AnimationDocument = {
  v: string;
  /** Frames per second. */
  fr: number;
  /** First and last frame. */
  ip: number;
  op: number;
  w: number;
  h: number;
  layers: object[];
  assets?: object[];
};

export type VectorAnimationHandle = {
  play: () => void;
  /** Returns to the first frame and stops there. */
  reset: () => void;
};

export type VectorAnimationProps = {
  source: AnimationDocument;
  isLooping?: boolean;
  autoPlay?: boolean;
  /** Sets the size. The drawing keeps its proportions inside. */
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VectorAnimationHandle>;
};

/** Order for the player. Each new object is carried out, even if it repeats the last order. */
export type Order = { name: 'play' | 'reset' } | { name: 'rest'; progress: number };

export type PlayerProps = { source: AnimationDocument; isLooping: boolean; order: Order };
