import { StyleSheet, Text, type TextProps } from 'react-native';
import { fitText, getTextCap, useTheme, type Theme } from '../theme';
import { keepPunctuation } from './keepPunctuation';
import { textOf } from './textOf';
import { useTextScale } from './textScale';

export type TitleKind = keyof Theme['components']['common']['title'];
export type TitleColor = keyof Theme['components']['common']['titleColor'];

export type TitleProps = TextProps & { kind?: TitleKind; kindColor?: TitleColor; centered?: boolean };

export const Title = ({
  kind = 'primary',
  kindColor = 'regular',
  centered = false,
  accessibilityRole = 'header',
  style,
  children,
  ...props
}: TitleProps) => {
  const { title, titleColor } = useTheme().components.common;
  const { enlargement, windowWidth } = useTextScale();
  const content = keepPunctuation(children);
  const size =
    enlargement > 1 &&
    typeof content === 'string' &&
    fitWords(enlargement, content, title[kind], windowWidth - (title[kind].fontSize > 14 ? MARGINS : BESIDE));
  return (
    <Text
      accessibilityRole={accessibilityRole}
      aria-level={accessibilityRole === 'header' ? headingLevel(kind) : undefined}
      accessibilityLabel={textOf(children)}
      maxFontSizeMultiplier={getTextCap()}
      aria-hidden={props.accessibilityElementsHidden}
      {...props}
      style={[centered ? styles.centered : styles.left, title[kind], titleColor[kindColor], size, style]}
    >
      {content}
    </Text>
  );
};

/** Width of both margins of a page. */
export const MARGINS = 48;
/** Width of all that a small title can have beside it in a tile: margins, and an icon on both sides. */
const BESIDE = 132;

/** Returns the size at which the longest word fits into this width. Phones would break it in the middle. */
export const fitWords = (
  enlargement: number,
  text: string,
  look: Theme['components']['common']['title'][TitleKind],
  room: number,
) => fitText(enlargement, 'textTransform' in look ? text.toUpperCase() : text, look, room, Infinity);

/** Returns the level of a heading in a browser. Phones have only one level. */
export const headingLevel = (kind: TitleKind): number => (kind === 'connexion' || kind === 'primary' ? 1 : 2);

/** Body text that looks like a title. Screen readers don't announce it as a heading. */
export const ImportantParagraph = (props: TitleProps) => <Title {...props} accessibilityRole="text" />;

/** A title that takes the free space of its row. */
export const FlexTitle = ({ style, ...props }: TitleProps) => (
  <Title {...props} style={[styles.flex, style]} />
);

const styles = StyleSheet.create({
  left: { textAlign: 'left' },
  centered: { textAlign: 'center' },
  flex: { flex: 1 },
});
