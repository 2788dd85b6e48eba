/*
 * Draws the button that stands beside a search box: an icon with an optional text, or nothing at
 * all when no icon is given. The value of `iconPosition` doubles as the key of the style that
 * keeps the gap to the box.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Icon, type IconSource } from '../icons';
import { Paragraph, type ParagraphProps } from '../typography/Paragraph';
import { Wrapper } from '../typography/Wrapper';

export type SearchInputIconProps = {
  /** Without an icon, there is no button. */
  iconSource?: IconSource;
  iconLabel?: string;
  kindIconLabel?: ParagraphProps['kind'];
  /** The side of the search box on which the button stands. */
  iconPosition?: 'left' | 'right';
  onPressIcon?: () => void;
};

export const SearchInputIcon = ({
  iconSource,
  iconLabel,
  kindIconLabel = 'regularSmall',
  iconPosition = 'right',
  onPressIcon,
}: SearchInputIconProps) =>
  iconSource ? (
    <Touchable hitSlop={SLOP} onPress={onPressIcon} style={[styles.button, styles[iconPosition]]}>
      <Wrapper kind="tiny" centered>
        <Icon testID="icon" name={iconSource} />
      </Wrapper>
      {!!iconLabel && (
        <Paragraph kind={kindIconLabel} centered>
          {iconLabel}
        </Paragraph>
      )}
    </Touchable>
  ) : null;

const SLOP = { top: 8, bottom: 8, left: 8, right: 8 };

/**
 * `left` and `right` name the side of the box, so the margin is on the opposite side: a button on
 * the left has its gap of 8 on its right.
 */
const styles = StyleSheet.create({
  button: { marginTop: 4 },
  left: { marginRight: 8 },
  right: { marginLeft: 8 },
});
