import { unreachable } from '@zq/components';
import { ENV } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { lazyPiece } from '@/shared/navigation/lazyScreen';
import { useStores } from '@/shared/store/access';

const WebViewPRIWithoutNavigation = lazyPiece(() =>
  import('@/web/webview/WebViewPRIWithoutNavigation').then((module) => module.WebViewPRIWithoutNavigation),
);

/** A security zone that the customer is not to see: its page works unseen, and ends the zone by itself. */
export const HiddenWebViewSecuZone = observer(() => {
  const { hiddenUrl } = useStores().zoneSecuStore;
  return hiddenUrl ? (
    <View {...unreachable} style={styles.hidden}>
      <WebViewPRIWithoutNavigation source={{ uri: ENV.zqSiteBaseUrl + hiddenUrl }} />
    </View>
  ) : null;
});

// Below the screens and as large as they are: an iPhone makes no page at all of one that is not displayed.
const styles = StyleSheet.create({ hidden: { ...StyleSheet.absoluteFill, opacity: 0 } });
