import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { lazyPiece } from '@/shared/navigation/lazyScreen';
import { useRevive } from '@/web/adverts/useRevive';
import type { ReviveZoneName } from '@/web/adverts/zones';
import type { ReviveContentProps } from './WidgetReviveContent';

/** Content of the widget. Its code loads with the first advert. */
const WidgetReviveContent = lazyPiece(() =>
  import('./WidgetReviveContent').then((module) => module.WidgetReviveContent),
);

type Props = Omit<ReviveContentProps, 'reviveAd'> & {
  zoneName: ReviveZoneName;
  /**
   * Shown while there is no advert. Without it, the widget then takes no room, and neither does its title.
   */
  FallBackComponent?: ReactNode;
};

/** Widget whose content is an advert. */
export const WidgetRevive = observer(({ zoneName, FallBackComponent = null, ...content }: Props) => {
  const [reviveAd] = useRevive(zoneName);
  return reviveAd ? <WidgetReviveContent {...content} reviveAd={reviveAd} /> : FallBackComponent;
});
