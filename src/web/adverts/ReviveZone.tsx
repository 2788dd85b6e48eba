import { observer } from 'mobx-react-lite';
import { useRevive } from './useRevive';
import { ZoneBanner, type ZoneProps } from './ZoneBanner';

/** Place for an advert on a screen. It takes no room without one. */
export const ReviveZone = observer(({ reviveZoneName, ...look }: ZoneProps) => (
  <ZoneBanner {...look} advert={useRevive(reviveZoneName)} />
));
