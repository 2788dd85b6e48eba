import type { ViewProps } from 'react-native';

/** For what is drawn but not in use: screen readers, the keyboard and touches pass over it. */
export const unreachable = {
  'aria-hidden': true,
  importantForAccessibility: 'no-hide-descendants',
  pointerEvents: 'none',
  // Browsers alone know it, and only it keeps the keyboard out.
  inert: true,
} as ViewProps;
