/*
 * Draws a bordered row with an icon, a title and a chevron, in the colours of the theme. The whole
 * row is one touch target.
 */
import { Icon, ImportantParagraph, Touchable, useTheme, type IconName } from '@zq/components';
import { StyleSheet } from 'react-native';

/**
 * `title` is also the accessibility label, so tests and screen readers find the row by its visible
 * text.
 */
type LinkTileProps = { icon: IconName; title: string; onPress: () => void; testID?: string };

/** Row with a border that leads to a page. */
export const LinkTile = ({ icon, title, onPress, testID }: LinkTileProps) => {
  const { common, iconColor } = useTheme().components;
  return (
    <Touchable
      accessibilityLabel={title}
      testID={testID}
      onPress={onPress}
      style={[styles.row, common.border.light, { backgroundColor: common.tile.backgroundColor }]}
    >
      <Icon name={icon} />
      <ImportantParagraph kind="semi" style={styles.title}>
        {title}
      </ImportantParagraph>
      <Icon name="ico_chevron_right" color={iconColor.dark} />
    </Touchable>
  );
};

/**
 * `flex: 1` on the title takes the width left between the icons. It keeps the chevron at the right
 * edge and makes a long title wrap.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    borderWidth: 1,
    borderRadius: 4,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  title: { flex: 1 },
});
