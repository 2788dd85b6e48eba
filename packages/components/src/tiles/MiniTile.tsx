/*
 * Draws a grey chip with a caption and an optional small icon inside a `Touchable`, which receives
 * all remaining props.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable, type TouchableProps } from '../buttons/Touchable';
import { Icon, type IconSource } from '../icons';
import { palette } from '../theme';
import { Paragraph } from '../typography/Paragraph';

/**
 * `children` is left out because the chip supplies its own content. A caller's `hitSlop` replaces
 * the default of 11, since the props are spread after it, whereas `style` is merged with
 * `touchArea`.
 */
export type MiniTileProps = Omit<TouchableProps, 'children'> & { label?: string; icon?: IconSource };

/** Small chip with a label. */
export const MiniTile = ({ label = 'Saisir un label ici SVP', icon, style, ...touchable }: MiniTileProps) => (
  <Touchable hitSlop={11} {...touchable} style={[styles.touchArea, style]}>
    <View style={styles.chip}>
      <Paragraph kind="captionSmall">{label}</Paragraph>
      {!!icon && <Icon name={icon} size={10} style={styles.icon} />}
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  touchArea: { alignItems: 'center' },
  chip: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 4,
    borderRadius: 2,
    backgroundColor: palette.grey400,
  },
  icon: { alignSelf: 'center', marginLeft: 4 },
});
