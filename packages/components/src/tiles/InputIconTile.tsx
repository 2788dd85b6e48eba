/*
 * Shows a value and an icon as two separate `Tile` buttons that share one press handler. The text
 * style for the value is computed from the width left beside the icon, so that it fits on its
 * single line.
 */
import { StyleSheet } from 'react-native';
import { Icon, type IconSource } from '../icons';
import { useColumnWidth } from '../page/column';
import { useTheme } from '../theme';
import { Paragraph } from '../typography/Paragraph';
import { useFittedText } from '../typography/textScale';
import { Wrapper } from '../typography/Wrapper';
import { Tile } from './Tile';

/**
 * Serves as both a list of values and the source of the prop's type. The component renames the
 * prop to `position`, so it doesn't shadow this constant.
 */
export const iconPosition = ['right', 'left'] as const;

export type InputIconTileProps = {
  inputValue: string;
  onPress: () => void;
  iconPosition?: (typeof iconPosition)[number];
  /**
   * Names the icon button as it is. The value's text adds `inputValue` after a comma.
   */
  accessibilityLabel: string;
  iconSource: IconSource;
};

/** Value, such as a date, beside an icon. A press on either of them changes the value. */
export const InputIconTile = ({
  inputValue,
  onPress,
  iconPosition: position = 'right',
  accessibilityLabel,
  iconSource,
}: InputIconTileProps) => {
  const { extraBold } = useTheme().components.common.paragraph;
  // In a column 360 wide, the value gets 360 - 152 = 208. The font measured here must stay the
  // `extraBold` kind that the paragraph uses.
  const size = useFittedText(inputValue, extraBold, useColumnWidth() - BESIDE_VALUE);
  return (
    <Wrapper marginHorizontal style={position === 'right' ? styles.row : styles.reversed}>
      <Tile onPress={onPress} innerStyle={styles.value}>
        <Paragraph
          kind="extraBold"
          numberOfLines={1}
          accessibilityLabel={`${accessibilityLabel}, ${inputValue}`}
          style={size}
        >
          {inputValue}
        </Paragraph>
      </Tile>
      <Tile
        onPress={onPress}
        accessibilityLabel={accessibilityLabel}
        innerStyle={[styles.icon, position === 'left' && styles.spaced]}
      >
        <Icon name={iconSource} style={styles.image} />
      </Tile>
    </Wrapper>
  );
};

/** Width of the icon and of all margins. */
const BESIDE_VALUE = 152;

/**
 * `row-reverse` puts the icon first without changing the order of the elements. The value's right
 * margin then falls on the outer side, so `spaced` makes the gap of 8 instead.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  reversed: { flexDirection: 'row-reverse' },
  value: { flex: 1, alignSelf: 'center', justifyContent: 'center', marginRight: 8 },
  icon: { alignItems: 'center' },
  spaced: { marginRight: 8 },
  image: { width: 42, height: 24 },
});
