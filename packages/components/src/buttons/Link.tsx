/*
 * Makes a line of text pressable, underlined by default.
 */
import { getTextCap } from '../theme';
import { Paragraph, type ParagraphProps } from '../typography/Paragraph';
import { LINE_SLOP, Touchable, type TouchableProps } from './Touchable';

export type LinkProps = Pick<
  TouchableProps,
  'accessibilityLabel' | 'accessibilityHint' | 'accessibilityRole' | 'disabled'
> &
  Pick<ParagraphProps, 'children' | 'kind' | 'kindColor' | 'centered' | 'maxFontSizeMultiplier'> & {
    onPress?: () => void;
    underlined?: boolean;
  };

export const Link = ({
  children,
  kind,
  kindColor,
  centered,
  underlined = true,
  maxFontSizeMultiplier = getTextCap(),
  ...props
}: LinkProps) => (
  <Touchable {...props} hitSlop={LINE_SLOP}>
    <Paragraph
      kind={kind}
      kindColor={kindColor}
      centered={centered}
      underLine={underlined}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
    >
      {children}
    </Paragraph>
  </Touchable>
);
