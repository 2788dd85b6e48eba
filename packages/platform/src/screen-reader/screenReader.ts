import { AccessibilityInfo, type View } from 'react-native';

export const screenReader = {
  /**
   * Reports at once, and after each change, whether a screen reader is active. Returns a function that stops
   * this.
   */
  follow: (onChange: (isActive: boolean) => void): (() => void) => {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', onChange);
    AccessibilityInfo.isScreenReaderEnabled().then(onChange, () => onChange(false));
    return () => subscription.remove();
  },

  /** Lets the screen reader go on with the content of this view. */
  moveInto: (view: View): void => AccessibilityInfo.sendAccessibilityEvent(view, 'focus'),
};
