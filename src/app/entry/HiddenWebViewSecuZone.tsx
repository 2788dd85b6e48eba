import { unreachable } from '@zq/components';
import { ENV } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { giveUpCheck } from '@/links/bankCheck';
import { lazyPiece } from '@/shared/navigation/lazyScreen';
import { useStores } from '@/shared/store/access';

const WebViewPRIWithoutNavigation = lazyPiece(() =>
  import('@/web/webview/WebViewPRIWithoutNavigation').then((module) => module.WebViewPRIWithoutNavigation),
);

/** Time that the page gets. Customers wait for its requests without knowing why. */
const LIMIT_MS = 30_000;

/** Page of a security zone that the customer must not see. It ends the zone by itself. */
export const HiddenWebViewSecuZone = observer(() => {
  const { hidden } = useStores().zoneSecuStore;
  const { isHolding, url } = hidden;

  useEffect(() => {
    if (!isHolding) {
      return undefined;
    }
    // Repeats, because a sign-in keeps the page open, and later requests also wait for it.
    const timer = setInterval(() => giveUpCheck(hidden), LIMIT_MS);
    return () => clearInterval(timer);
  }, [hidden, isHolding]);

  return isHolding ? (
    <View {...unreachable} style={styles.hidden}>
      <WebViewPRIWithoutNavigation
        source={{ uri: ENV.zqSiteBaseUrl + url }}
        onError={() => giveUpCheck(hidden)}
      />
    </View>
  ) : null;
});

// The page lies below the screens and is as large as they are, because an iPhone doesn't load a page that
// isn't displayed.
const styles = StyleSheet.create({ hidden: { ...StyleSheet.absoluteFill, opacity: 0 } });
