/*
 * Lays out a pressable tile: an icon and one or two lines of text on the left, a chevron on the
 * right. The caller supplies the icon as a function, and the tile calls it at each render. If the
 * caller gives an accessibility label, the whole content is hidden from screen readers, so that
 * they don't read the texts in addition to the label.
 */
import { Icon, ImportantParagraph, Paragraph, Tile, Wrapper, useComponentsTheme } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type TileWithIconProps = {
  text: string;
  /**
   * Only undefined gives the layout with a single line. An empty string still gives two lines, the
   * second one blank.
   */
  subText?: string;
  renderIcon: () => ReactNode;
  onPress: () => void;
  /** Screen readers say this instead of the texts of the tile. */
  accessibilityLabel?: string;
};

/** Tile on the home page before the sign-in. It leads to something that customers often need. */
export const TileWithIcon = ({
  text,
  subText,
  renderIcon,
  onPress,
  accessibilityLabel,
}: TileWithIconProps) => {
  const { iconDarkColor } = useComponentsTheme().components.notification;
  // Spreading undefined adds no props, so without a label the texts stay readable for screen
  // readers.
  const silence = accessibilityLabel === undefined ? undefined : SILENT;
  return (
    <Tile
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      innerStyle={styles.tile}
      onPress={onPress}
    >
      <View {...silence} style={styles.content}>
        {renderIcon()}
        <View style={styles.texts}>
          {subText === undefined ? (
            <ImportantParagraph kind="semi">{text}</ImportantParagraph>
          ) : (
            <>
              <Wrapper kind="tiny">
                <ImportantParagraph kind="semi">{text}</ImportantParagraph>
              </Wrapper>
              <Paragraph kind="captionMedium" numberOfLines={1} accessibilityLabel={`, ${subText}`}>
                {subText}
              </Paragraph>
            </>
          )}
        </View>
      </View>
      <Icon name="ico_chevron_right" size={16} color={iconDarkColor} />
    </Tile>
  );
};

/**
 * `importantForAccessibility` has an effect on Android only, and this value also covers the
 * children. `aria-hidden` covers iOS and the browser.
 */
const SILENT = { 'aria-hidden': true, importantForAccessibility: 'no-hide-descendants' } as const;

const styles = StyleSheet.create({
  tile: { justifyContent: 'space-between', alignItems: 'center', paddingTop: 16 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, marginHorizontal: 12 },
});
