/*
 * Draws the tile that leads to the notifications. The bell's own press is turned off, so a press
 * anywhere is left to the tile's `onPress`.
 */
import { NotificationIconBadge } from '@/home/alerts/NotificationIconBadge';
import { Clicks } from '@/shared/analytics';
import { TileWithIcon } from './TileWithIcon';

export const SeeNotificationsTile = ({ onPress }: { onPress: () => void }) => (
  <TileWithIcon text="Voir mes notifications" renderIcon={renderBell} onPress={onPress} />
);

const renderBell = () => (
  <NotificationIconBadge kind="dark" pressable={false} analyticClickName={Clicks.GaugeNotifications} />
);
