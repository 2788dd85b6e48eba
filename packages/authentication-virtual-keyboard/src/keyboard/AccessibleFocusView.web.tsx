import { Pressable } from 'react-native';
import type { AccessibleFocusViewProps } from './AccessibleFocusView';

/** In a browser, a screen reader moves the page's own focus to each control that it reads. */
export const AccessibleFocusView = ({ onFocusStart, onFocusEnd, ...touchable }: AccessibleFocusViewProps) => (
  <Pressable {...touchable} onFocus={onFocusStart} onBlur={onFocusEnd} />
);
