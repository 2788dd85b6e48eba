import { AccessibilityInfo } from 'react-native';

let isAsked = false;
const listeners = new Set<() => void>();

const keep = (isReduced: boolean) => {
  isAsked = isReduced;
  for (const tell of listeners) {
    tell();
  }
};

void AccessibilityInfo.isReduceMotionEnabled().then(keep);
AccessibilityInfo.addEventListener('reduceMotionChanged', keep);

/** Whether the system asks for as little motion as possible. */
export const reducedMotion = {
  isAsked: () => isAsked,
  /** Tells of each change; gives the function that ends it. */
  follow: (onChange: () => void): (() => void) => {
    listeners.add(onChange);
    return () => listeners.delete(onChange);
  },
};
