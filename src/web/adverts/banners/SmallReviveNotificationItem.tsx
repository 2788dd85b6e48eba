/*
 * Draws the small tile of an advert: a picture over the whole tile, with the title on top of it
 * near the lower edge. Presses on the tile and on its cross go to the handlers from the props.
 */
import { NotificationTile, Title } from '@zq/components';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { ItemProps } from './StandardReviveNotificationItem';
import { TilePicture } from './TilePicture';

export const SmallReviveNotificationItem = memo(
  ({
    zqSiteBaseUrl,
    imageUrl,
    titleText,
    titleFontColor,
    closable,
    centered,
    onPress,
    onPressClose,
  }: ItemProps) => (
    <NotificationTile
      kind="small"
      noPadding
      withPadding={false}
      accessibilityLabel={`notification ${titleText ?? ''}`}
      {...{ closable, centered, onPress, onPressClose }}
    >
      <TilePicture {...{ zqSiteBaseUrl, imageUrl }} />
      <Title kind="semi" centered style={[styles.title, { color: titleFontColor }]}>
        {titleText}
      </Title>
    </NotificationTile>
  ),
);

/**
 * `flex-end` moves the title to the bottom of the tile.
 */
const styles = StyleSheet.create({
  title: { flex: 1, alignSelf: 'flex-end', marginBottom: 4, fontSize: 10, lineHeight: 12 },
});
