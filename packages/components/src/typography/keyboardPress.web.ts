import type { TextProps } from 'react-native';

/** Returns props that turn a pressable text into a link, so that the keyboard can reach it in a browser. */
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
