import { Pressable } from 'react-native';
import type { AccessibleFocusViewProps } from './AccessibleFocusView';

/** Screen readers take a page's own focus along to what can be pressed. */
export const AccessibleFocusView = ({ onFocusStart, onFocusEnd, ...touchable }: AccessibleFocusViewProps) => (
  <Pressable {...touchable} onFocus={onFocusStart} onBlur={onFocusEnd} />
);
