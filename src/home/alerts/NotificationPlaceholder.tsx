import {
  LoadingPlace,
  NOTIFICATION_TILE_WIDTH,
  ShadowBox,
  useComponentsTheme,
  useNotificationTileHeight,
} from '@zq/components';
import { StyleSheet } from 'react-native';
import { Skeleton } from '@/accounts/loading/Skeleton';

/** Placeholder for the first card. It keeps the widgets below from moving later. */
export const NotificationPlaceholder = () => {
  const height = useNotificationTileHeight();
  const { borderBottomColor } = useComponentsTheme().components.lineSeparator.light;
  return (
    <LoadingPlace>
      <ShadowBox isShadowVisible style={[styles.card, { height, borderColor: borderBottomColor }]}>
        <Skeleton bars={BARS} height={72} />
      </ShadowBox>
    </LoadingPlace>
  );
};

/** Placeholders for the picture of an alert, its two lines and its date. */
const BARS = [
  { left: 0, top: 8, width: 56, height: 56 },
  { left: 68, top: 14, width: 108, height: 10 },
  { left: 68, top: 32, width: 164, height: 14 },
  { right: 0, top: 60, width: 72, height: 10 },
];

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    flexDirection: 'column',
    justifyContent: 'center',
    width: NOTIFICATION_TILE_WIDTH,
    margin: 16,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
});
