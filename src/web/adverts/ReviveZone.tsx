import { observer } from 'mobx-react-lite';
import { useRevive } from './useRevive';
import { ZoneBanner, type ZoneProps } from './ZoneBanner';

/** The place that a screen keeps for an advert; without one it takes no room. */
export const ReviveZone = observer(({ reviveZoneName, ...look }: ZoneProps) => (
  <ZoneBanner {...look} advert={useRevive(reviveZoneName)} />
));
