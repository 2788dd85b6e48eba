import { AccessibilityInfo } from 'react-native';

export const screenReader = {
  /** Tells at once, and at each change, whether one is active; gives the function that ends it. */
  follow: (onChange: (isActive: boolean) => void): (() => void) => {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', onChange);
    void AccessibilityInfo.isScreenReaderEnabled().then(onChange);
    return () => subscription.remove();
  },
};
