import { useReducedMotion, VectorAnimation, type VectorAnimationProps } from '@zq/platform';

/** Pulsing placeholder for content that is still loading. */
export const SkeletonPlayer = (props: Pick<VectorAnimationProps, 'source' | 'style'>) => (
  // With reduced motion, a looping animation would stop at its middle, where the bars are faintest.
  <VectorAnimation {...props} autoPlay isLooping={!useReducedMotion()} />
);
