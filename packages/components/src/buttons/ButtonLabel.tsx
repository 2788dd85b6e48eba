/*
 * Draws the text of a button with the theme's size limit for enlarged text, unless the caller sets
 * another.
 */
import { StyleSheet, Text, type TextProps } from 'react-native';
import { getTextCap, useTheme, type Theme } from '../theme';
import { buttonSizes, type ButtonSize } from './sizes';

export type ButtonKind = keyof Theme['components']['button']['buttonStyles'];

export type ButtonLabelProps = TextProps & { kind?: ButtonKind; size?: ButtonSize };

/**
 * The font comes after the theme and size styles, so only the kind or the caller's style can
 * replace it.
 */
export const ButtonLabel = ({ kind = 'primary', size = 'regular', style, ...props }: ButtonLabelProps) => {
  const { label, buttonStyles } = useTheme().components.button;
  return (
    <Text
      maxFontSizeMultiplier={getTextCap()}
      {...props}
      style={[styles.label, label, buttonSizes[size].label, styles.font, buttonStyles[kind].label, style]}
    />
  );
};

const styles = StyleSheet.create({
  label: { textAlign: 'center' },
  font: { fontFamily: 'SourceSansPro-SemiBold' },
});
