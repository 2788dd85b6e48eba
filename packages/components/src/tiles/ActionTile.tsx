/*
 * Draws a pressable row on `Tile`: a picture on a coloured square, the two texts in the middle,
 * and a chevron. `Tile` receives the press handler and one label joined from both texts, so screen
 * readers get the whole name from the button, while `aria-hidden` keeps the picture out of it.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { palette } from '../theme';
import { Paragraph } from '../typography/Paragraph';
import { useIsTextEnlarged } from '../typography/textScale';
import { Title } from '../typography/Title';
import { ChevronIcon } from './ChevronIcon';
import { Tile } from './Tile';

export type ActionTileProps = {
  /** Component that draws a vector image. */
  Icon: ComponentType<{ width?: number; height?: number }>;
  titleText: string;
  /**
   * Cut to one line with an ellipsis at normal text size. For enlarged text, `numberOfLines` is 0,
   * which means no limit.
   */
  subTitleText: string;
  onPress: () => void;
  tileStyle?: StyleProp<ViewStyle>;
  iconBackgroundColor?: string;
};

/** Tile that opens a service, with its name and a summary. */
export const ActionTile = ({
  Icon,
  titleText,
  subTitleText,
  onPress,
  tileStyle,
  iconBackgroundColor = palette.grey100,
}: ActionTileProps) => (
  <Tile
    accessibilityLabel={`${titleText} ${subTitleText}`}
    onPress={onPress}
    innerStyle={[styles.tile, tileStyle]}
  >
    <View aria-hidden style={[styles.icon, { backgroundColor: iconBackgroundColor }]}>
      <Icon width={32} height={32} />
    </View>
    <View style={styles.texts}>
      <Title kind="tertiary" accessibilityRole="text">
        {titleText}
      </Title>
      <Paragraph
        kind="regularSmall"
        kindColor="dark"
        numberOfLines={useIsTextEnlarged() ? 0 : 1}
        ellipsizeMode="tail"
      >
        {subTitleText}
      </Paragraph>
    </View>
    <ChevronIcon width={5.5} height={9.5} />
  </Tile>
);

/**
 * `Tile` applies these after its own styles, so `marginTop: 0` cancels the 4 it adds above a
 * raised tile, and 16 replaces its side padding of 12.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center', paddingHorizontal: 16, marginTop: 0 },
  icon: {
    width: 49,
    height: 49,
    borderRadius: 8,
    marginRight: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1, justifyContent: 'center' },
});
