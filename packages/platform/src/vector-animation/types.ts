import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A document in the Lottie JSON format. It is played as long as it stays the same object. */
export type AnimationDocument = {
  v: string;
  /** Frames in a second. */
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
  /** Back to the first picture, and at rest there. */
  reset: () => void;
};

export type VectorAnimationProps = {
  source: AnimationDocument;
  isLooping?: boolean;
  autoPlay?: boolean;
  /** Gives the size; the drawing keeps its proportions inside. */
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VectorAnimationHandle>;
};

/** What is asked of the player at the moment; each new order is carried out, also when it says the same again. */
export type Order = { name: 'play' | 'reset' } | { name: 'rest'; progress: number };

export type PlayerProps = { source: AnimationDocument; isLooping: boolean; order: Order };
