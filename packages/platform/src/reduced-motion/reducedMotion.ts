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

/** Setting of the system that asks for as little motion as possible. */
export const reducedMotion = {
  isAsked: () => isAsked,
  /** Runs `onChange` after each change of the setting. Returns a function that stops this. */
  follow: (onChange: () => void): (() => void) => {
    listeners.add(onChange);
    return () => listeners.delete(onChange);
  },
};
