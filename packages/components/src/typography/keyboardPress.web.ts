import type { TextProps } from 'react-native';

/** In a browser, a text that is pressed inside a sentence is a link for the keyboard too. */
export const keyboardPress = (onPress: NonNullable<TextProps['onPress']>): Partial<TextProps> =>
  ({
    accessibilityRole: 'link',
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key === 'Enter') {
        onPress(event as never);
      }
    },
  }) as Partial<TextProps>;
