import { AccessibilityInfo } from 'react-native';

export const screenReader = {
  /** Tells at once, and at each change, whether one is active; gives the function that ends it. */
  follow: (onChange: (isActive: boolean) => void): (() => void) => {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', onChange);
    AccessibilityInfo.isScreenReaderEnabled().then(onChange, () => onChange(false));
    return () => subscription.remove();
  },
};
