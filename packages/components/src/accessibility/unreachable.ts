import type { ViewProps } from 'react-native';

/** Props for a view that is drawn but not in use. Screen readers, the keyboard and touches skip it. */
export const unreachable = {
  'aria-hidden': true,
  importantForAccessibility: 'no-hide-descendants',
  pointerEvents: 'none',
  // Only browsers know `inert`, and in them nothing else keeps the keyboard focus out.
  inert: true,
} as ViewProps;
