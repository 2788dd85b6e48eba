import { observer } from 'mobx-react-lite';
import { useDelayedRevive } from './useDelayedRevive';
import { ZoneBanner, type ZoneProps } from './ZoneBanner';

/** `ReviveZone` that loads its advert only after a few seconds. */
export const DelayedReviveZone = observer(
  ({ reviveZoneName, delay, ...look }: ZoneProps & { delay?: number }) => (
    <ZoneBanner {...look} advert={useDelayedRevive(reviveZoneName, delay)} />
  ),
);
