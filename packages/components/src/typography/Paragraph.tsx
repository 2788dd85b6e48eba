/*
 * Draws body text in a style and colour of the theme, after `keepPunctuation` has prepared its
 * children. The two variants below it add one style each and leave the rest to `Paragraph`. Styles
 * go from general to specific, and the caller's comes last, so it can override all the others.
 */
import { StyleSheet, Text, type TextProps } from 'react-native';
import { getTextCap, useTheme, type Theme } from '../theme';
import { keepPunctuation } from './keepPunctuation';
import { keyboardPress } from './keyboardPress';
import { useIsTextEnlarged } from './textScale';

export type ParagraphKind = keyof Theme['components']['common']['paragraph'];
export type ParagraphColor = keyof Theme['components']['common']['paragraphColor'];

export type ParagraphProps = TextProps & {
  kind?: ParagraphKind;
  /**
   * Applied after `kind`, so it replaces a colour that the kind may set.
   */
  kindColor?: ParagraphColor;
  centered?: boolean;
  underLine?: boolean;
};

/** The body text of the whole application. */
export const Paragraph = ({
  kind = 'regular',
  kindColor = 'regular',
  centered,
  underLine,
  style,
  children,
  ...props
}: ParagraphProps) => {
  // In the element below, `props` is spread after the font size cap, `aria-hidden` and the
  // keyboard handlers, so a caller who passes one of these replaces it. Without `onPress` no
  // keyboard handlers are added.
  const { paragraph, paragraphColor } = useTheme().components.common;
  return (
    <Text
      maxFontSizeMultiplier={getTextCap()}
      aria-hidden={props.accessibilityElementsHidden}
      {...(props.onPress && keyboardPress(props.onPress))}
      {...props}
      style={[
        paragraph[kind],
        paragraphColor[kindColor],
        centered && styles.centered,
        underLine && styles.underlined,
        style,
      ]}
    >
      {keepPunctuation(children)}
    </Text>
  );
};

/** A paragraph that takes the free space of its row. */
export const FlexParagraph = ({ style, ...props }: ParagraphProps) => (
  <Paragraph {...props} style={[styles.flex, style]} />
);

/** Justified text. Enlarged text isn't justified, because its lines have too few words. */
export const JustifiedText = ({ style, ...props }: ParagraphProps) => (
  <Paragraph {...props} style={[!useIsTextEnlarged() && styles.justified, style]} />
);

const styles = StyleSheet.create({
  centered: { textAlign: 'center' },
  underlined: { textDecorationLine: 'underline' },
  flex: { flex: 1 },
  justified: { textAlign: 'justify' },
});
