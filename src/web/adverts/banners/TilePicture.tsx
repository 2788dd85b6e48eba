/*
 * Lays an advert's picture under the other content of a tile, at the height that the tile reports
 * and with the request headers from `usePicture`.
 */
import { useNotificationTileHeight } from '@zq/components';
import { Image, StyleSheet } from 'react-native';
import { pictureAddress, usePicture } from './picture';

type Props = { zqSiteBaseUrl?: string; imageUrl?: string };

/** Picture that fills the whole tile, even behind the cross. */
export const TilePicture = ({ zqSiteBaseUrl, imageUrl }: Props) => (
  <Image
    source={usePicture(pictureAddress(zqSiteBaseUrl, imageUrl))}
    resizeMode="stretch"
    style={[styles.picture, { height: useNotificationTileHeight() }]}
  />
);

/**
 * The absolute position takes the picture out of the layout, so the title is placed as if it
 * weren't there.
 */
const styles = StyleSheet.create({
  picture: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    width: '100%',
    borderRadius: 8,
  },
});
