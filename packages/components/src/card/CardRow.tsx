/*
 * Builds a Tile with an icon at the start, texts in the middle and a smaller icon at the end.
 * Props that the row doesn't use itself, such as onPress and accessibilityLabel, go on to the
 * Tile.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Icon, type IconSource } from '../icons';
import { Tile, type TileProps } from '../tiles/Tile';
import { Paragraph } from '../typography/Paragraph';
import { useLineLimit } from '../typography/textScale';
import { Title } from '../typography/Title';

type Props = Pick<TileProps, 'accessibilityLabel' | 'onPress' | 'innerStyle'> & {
  icon: IconSource;
  /**
   * Changes the drawing only. Its box stays 32 by 32, so the texts of rows with different icons
   * line up.
   */
  iconSize?: number;
  accessibilityIcon?: string;
  title: string;
  /**
   * Falls back to useLineLimit only when undefined or null. A 0 is kept, which React Native reads
   * as no limit.
   */
  titleLines?: number;
  /** Shown after the title. */
  tag?: ReactNode;
  description: string;
  descriptionStyle?: StyleProp<TextStyle>;
  rightIcon?: IconSource;
};

/** Row for something a customer can do with a card: an icon, a title, a description and an arrow. */
export const CardRow = ({
  icon,
  iconSize = 32,
  accessibilityIcon,
  title,
  titleLines,
  tag,
  description,
  descriptionStyle,
  rightIcon = 'ico_chevron_right',
  innerStyle,
  ...tile
}: Props) => {
  const limit = useLineLimit();
  return (
    <Tile {...tile} accessible isFirstItem={false} innerStyle={[styles.tile, innerStyle]}>
      <View style={styles.icon}>
        <Icon name={icon} size={iconSize} accessibilityLabel={accessibilityIcon} />
      </View>
      <View style={styles.texts}>
        <View style={styles.title}>
          <Title kind="semi" accessibilityRole="text" numberOfLines={titleLines ?? limit} style={styles.name}>
            {title}
          </Title>
          {tag}
        </View>
        <Paragraph kind="captionMedium" style={descriptionStyle}>
          {description}
        </Paragraph>
      </View>
      <Icon name={rightIcon} size={16} />
    </Tile>
  );
};

/**
 * A tag that doesn't fit beside the title wraps below it, 4 points lower. The caller's innerStyle
 * comes after `tile` and wins where both set a property.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center' },
  icon: { width: 32, height: 32, marginRight: 12, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, marginRight: 8 },
  title: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 8,
    rowGap: 4,
    marginBottom: 4,
  },
  name: { flexShrink: 1 },
});
