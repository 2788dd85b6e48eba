import { useReducedMotion, VectorAnimation, type VectorAnimationProps } from '@zq/platform';

/** Pulses in the place of what still loads. */
export const SkeletonPlayer = (props: Pick<VectorAnimationProps, 'source' | 'style'>) => (
  // Where nothing may move, a loop rests at its middle, which is the faintest moment of the pulse.
  <VectorAnimation {...props} autoPlay isLooping={!useReducedMotion()} />
);
