import { AuthNavigationHelper } from '@zq/authentication';
import { unreachable } from '@zq/components';
import { ENV } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { lazyPiece } from '@/shared/navigation/lazyScreen';
import { useStores } from '@/shared/store/access';

const WebViewPRIWithoutNavigation = lazyPiece(() =>
  import('@/web/webview/WebViewPRIWithoutNavigation').then((module) => module.WebViewPRIWithoutNavigation),
);

/** Page of a security zone that the customer must not see. It ends the zone by itself. */
export const HiddenWebViewSecuZone = observer(() => {
  const { hiddenUrl, reset } = useStores().zoneSecuStore;

  /**
   * Makes the requests fail that wait for the page, so that the customer can try again. A sign-in goes on
   * waiting, because it must not succeed without the page. The customer can leave it.
   */
  const giveUp = () => {
    if (!AuthNavigationHelper.isOpen()) {
      reset();
    }
  };

  return hiddenUrl ? (
    <View {...unreachable} style={styles.hidden}>
      <WebViewPRIWithoutNavigation source={{ uri: ENV.zqSiteBaseUrl + hiddenUrl }} onError={giveUp} />
    </View>
  ) : null;
});

// The page lies below the screens and is as large as they are, because an iPhone doesn't load a page that
// isn't displayed.
const styles = StyleSheet.create({ hidden: { ...StyleSheet.absoluteFill, opacity: 0 } });
