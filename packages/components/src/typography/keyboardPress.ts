import type { TextProps } from 'react-native';

/** Returns no props, because phones need none for a pressable text. */
export const keyboardPress = (_onPress: NonNullable<TextProps['onPress']>): Partial<TextProps> => ({});
