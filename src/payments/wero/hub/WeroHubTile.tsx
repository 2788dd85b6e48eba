/*
 * Draws a pressable row: an optional element on the left, up to two texts in the middle and an
 * icon on the right. The middle column takes the width that the other two leave, so the icon stays
 * at the right edge however short the texts are.
 */
import { Icon, ImportantParagraph, Paragraph, Tile, Wrapper } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { title?: string; subTitle?: string; leftElement?: ReactNode; onPress: () => void };

/** Tile that opens another page from the hub. */
export const WeroHubTile = ({ title, subTitle, leftElement, onPress }: Props) => (
  <Wrapper kind="small" marginHorizontal>
    <Tile withPadding={false} innerStyle={styles.tile} onPress={onPress}>
      {leftElement && <View style={styles.left}>{leftElement}</View>}
      <View style={styles.texts}>
        {title && <ImportantParagraph kind="semi">{title}</ImportantParagraph>}
        {subTitle && <Paragraph kind="caption">{subTitle}</Paragraph>}
      </View>
      <View style={styles.chevron}>
        <Icon name="ico_path" size={16} />
      </View>
    </Tile>
  </Wrapper>
);

/**
 * Both side columns are 32 wide. The rotated box is square, so the turn doesn't change the room it
 * takes.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center', columnGap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  left: { width: 32, alignItems: 'center' },
  texts: { flex: 1, rowGap: 4 },
  chevron: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ rotate: '-90deg' }],
  },
});
