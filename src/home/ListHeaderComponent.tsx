import { observer } from 'mobx-react-lite';
import { ReviveZone } from '@/adverts/ReviveZone';
import { PriReviveZoneName } from '@/adverts/zones';
import { NotificationPlaceholder } from '@/alerts/NotificationPlaceholder';
import { lazyScreen } from '@/navigation/lazyScreen';
import { useAreAccountsDrawn } from './useAreAccountsDrawn';

const NotificationsSlider = lazyScreen(
  () => import('@/alerts/NotificationsSlider').then((module) => module.NotificationsSlider),
  { Loading: NotificationPlaceholder, Failure: () => null },
);

/** Above the widgets. */
export const ListHeaderComponent = () => (
  <>
    <Notifications />
    <ReviveZone reviveZoneName={PriReviveZoneName.PRI_HOME_CORE_PAGE} shouldTrackDisplay={false} />
  </>
);

const Notifications = observer(() =>
  useAreAccountsDrawn() ? <NotificationsSlider /> : <NotificationPlaceholder />,
);
