/*
 * Makes a line of text with an icon on its left or right pressable as a whole. Unlike `Link`, it
 * is not underlined by default.
 */
import { StyleSheet, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Icon, type IconSource } from '../icons';
import { Paragraph, type ParagraphProps } from '../typography/Paragraph';
import { LINE_SLOP, Touchable, type TouchableProps } from './Touchable';

export type LinkWithIconProps = Pick<TouchableProps, 'accessibilityLabel' | 'disabled'> &
  Pick<ParagraphProps, 'children' | 'kind'> & {
    iconSource: IconSource;
    iconPosition?: 'left' | 'right';
    onPress?: () => void;
    underlined?: boolean;
    paragraphStyle?: StyleProp<TextStyle>;
    imageStyle?: StyleProp<ImageStyle>;
    innerStyle?: StyleProp<ViewStyle>;
  };

/**
 * `paragraphStyle`, `imageStyle` and `innerStyle` go to the text, the icon and the touch area in
 * turn. The first and last come after the built-in styles and can override them.
 */
export const LinkWithIcon = ({
  children,
  iconSource,
  iconPosition = 'left',
  underlined = false,
  kind = 'regular',
  paragraphStyle,
  imageStyle,
  innerStyle,
  ...props
}: LinkWithIconProps) => {
  // The icon is created once, then placed before or after the text.
  const icon = <Icon name={iconSource} style={imageStyle} />;
  return (
    <Touchable {...props} hitSlop={LINE_SLOP} style={[styles.link, innerStyle]}>
      {iconPosition === 'left' && icon}
      <Paragraph kind={kind} underLine={underlined} style={[styles[iconPosition], paragraphStyle]}>
        {children}
      </Paragraph>
      {iconPosition === 'right' && icon}
    </Touchable>
  );
};

/**
 * `iconPosition` is used as a key here, so a new position needs a style of the same name. With the
 * icon on the left, the text gets a left margin of 12.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center' },
  // Styles of the text, by the side on which the icon stands.
  left: { flexShrink: 1, marginLeft: 12 },
  right: { flexShrink: 1, marginRight: 8 },
});
