import { AccessibilityInfo, type View } from 'react-native';

/** Has a screen reader go on from this view. */
export const giveFocus = (view: View): void => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
