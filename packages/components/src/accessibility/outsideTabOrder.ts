import { Platform } from 'react-native';

/**
 * Props for a button that the Tab key skips in a browser. Android doesn't get them, because TalkBack could no
 * longer press the button.
 */
export const outsideTabOrder = Platform.OS === 'web' ? ({ tabIndex: -1 } as const) : undefined;
