import { observer } from 'mobx-react-lite';
import { useDelayedRevive } from './useDelayedRevive';
import { ZoneBanner, type ZoneProps } from './ZoneBanner';

/** `ReviveZone` that first leaves its screen a few seconds, then loads its advert. */
export const DelayedReviveZone = observer(
  ({ reviveZoneName, delay, ...look }: ZoneProps & { delay?: number }) => (
    <ZoneBanner {...look} advert={useDelayedRevive(reviveZoneName, delay)} />
  ),
);
