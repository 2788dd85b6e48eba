import { AccessibilityInfo, type View } from 'react-native';

/** Moves the focus of a screen reader to this view. */
export const giveFocus = (view: View): void => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
