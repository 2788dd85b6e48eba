import { memo, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { CloseCrossIcon } from '../card/CloseCrossIcon';
import { useColumnWidth } from '../page/column';
import { useEnlargement } from '../typography/textScale';
import { Tile } from './Tile';

export const NOTIFICATION_TILE_WIDTH = 274;
export const MICRO_TILE_WIDTH = 80;
export const NOTIFICATION_TILE_SPACING = 16;

/** Returns the height that the slider, its placeholder and its tiles share. */
export const useNotificationTileHeight = (): number => 104 * useEnlargement();

export type NotificationTileProps = {
  children?: ReactNode;
  onPress?: () => void;
  closable?: boolean;
  onPressClose?: () => void;
  accessibilityLabel?: string;
  centered?: boolean;
  kind?: 'standard' | 'small';
  withPadding?: boolean;
  noPadding?: boolean;
  footer?: ReactNode;
};

/** Tile in the slider of notifications. */
export const NotificationTile = memo(
  ({
    children,
    onPress,
    closable = false,
    onPressClose,
    accessibilityLabel = 'notification',
    centered = false,
    kind = 'standard',
    withPadding = true,
    noPadding = false,
    footer,
  }: NotificationTileProps) => {
    const columnWidth = useColumnWidth();
    const height = useNotificationTileHeight();
    const width = kind === 'small' ? MICRO_TILE_WIDTH : NOTIFICATION_TILE_WIDTH;
    const marginLeft = centered ? columnWidth / 2 - NOTIFICATION_TILE_WIDTH / 2 : NOTIFICATION_TILE_SPACING;
    return (
      <View style={{ width, height: height + 8, marginLeft }}>
        <Tile
          withPadding={withPadding}
          innerStyle={[styles.tile, { width: width - SHADOW_ROOM, height }, noPadding && styles.noPadding]}
        >
          <View style={styles.column}>
            {closable && (
              <Touchable
                accessibilityLabel="fermer la notification"
                hitSlop={CROSS_SLOP}
                onPress={onPressClose}
                style={[styles.close, noPadding && styles.closeAlone]}
              >
                <CloseCrossIcon />
              </Touchable>
            )}
            {/* Screen readers treat the content as one element, with the close button beside it. Inside it,
                they couldn't reach the close button. */}
            <Touchable
              accessibilityLabel={accessibilityLabel}
              accessibilityHint="Notification, appuyez pour voir les détails"
              disabled={!onPress}
              onPress={onPress}
              style={styles.content}
            >
              {children}
            </Touchable>
            {!!footer && <View style={styles.footer}>{footer}</View>}
          </View>
        </Tile>
      </View>
    );
  },
);

/** The close button is in a corner, so its touch area extends towards the middle of the tile. */
const CROSS_SLOP = { top: 8, right: 8, bottom: 24, left: 24 };

// Android cuts a shadow at the edge of the box around it.
const SHADOW_ROOM = Platform.OS === 'android' ? 6 : 0;

const styles = StyleSheet.create({
  tile: { zIndex: 1, paddingHorizontal: 8, paddingVertical: 8 },
  noPadding: { paddingHorizontal: 0, paddingVertical: 0 },
  column: { flex: 1 },
  close: { alignSelf: 'flex-end', zIndex: 3 },
  closeAlone: { paddingTop: 8, paddingHorizontal: 8 },
  content: { flex: 1, flexDirection: 'row' },
  footer: { alignSelf: 'flex-end', zIndex: 3 },
});
