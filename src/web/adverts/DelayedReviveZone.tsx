import { observer } from 'mobx-react-lite';
import { useDelayedRevive } from './useDelayedRevive';
import { ZoneBanner, type ZoneProps } from './ZoneBanner';

/** A `ReviveZone` that leaves its screen the first seconds. */
export const DelayedReviveZone = observer(
  ({ reviveZoneName, delay, ...look }: ZoneProps & { delay?: number }) => (
    <ZoneBanner {...look} advert={useDelayedRevive(reviveZoneName, delay)} />
  ),
);
