import type { TextProps } from 'react-native';

/** On phones a pressable text needs nothing more. */
export const keyboardPress = (_onPress: NonNullable<TextProps['onPress']>): Partial<TextProps> => ({});
