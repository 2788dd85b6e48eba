/*
 * Puts the notifications and an advert zone above the widgets. The slider is rendered once the
 * accounts are drawn, and until then a placeholder takes its position.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { NotificationsPlace } from '@/home/alerts/NotificationsPlace';
import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { ReviveZone } from '@/web/adverts/ReviveZone';
import { PriReviveZoneName } from '@/web/adverts/zones';
import { useAreAccountsDrawn } from './useAreAccountsDrawn';

/**
 * Loading shows the same placeholder as the wait for the accounts, so the two waits look like one.
 * A failure leaves the area empty.
 */
const NotificationsSlider = lazyScreen(
  () => import('@/home/alerts/NotificationsSlider').then((module) => module.NotificationsSlider),
  { Loading: NotificationsPlace, Failure: () => null },
);

/** Notifications and an advert above the widgets. */
export const ListHeaderComponent = () => (
  <>
    <View style={styles.notifications}>
      <Notifications />
    </View>
    <ReviveZone reviveZoneName={PriReviveZoneName.PRI_HOME_CORE_PAGE} shouldTrackDisplay={false} />
  </>
);

/**
 * Observes on its own, so the switch to the slider doesn't draw the advert zone again.
 */
const Notifications = observer(() =>
  useAreAccountsDrawn() ? <NotificationsSlider /> : <NotificationsPlace />,
);

// Places the notifications halfway between the header and the first title.
const styles = StyleSheet.create({ notifications: { top: -12 } });
