import { unreachable } from '@zq/components';
import { ENV } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { giveUpSecurityZone } from '@/links/securityZone';
import { lazyPiece } from '@/shared/navigation/lazyScreen';
import { useStores } from '@/shared/store/access';

const WebViewPRIWithoutNavigation = lazyPiece(() =>
  import('@/web/webview/WebViewPRIWithoutNavigation').then((module) => module.WebViewPRIWithoutNavigation),
);

/** Time for the page to end the zone. Until then, requests wait, and customers don't know why. */
const LIMIT_MS = 30_000;

/** Page of a security zone that the customer must not see. It ends the zone by itself. */
export const HiddenWebViewSecuZone = observer(() => {
  const { hidden } = useStores().zoneSecuStore;
  const { isHolding, url } = hidden;

  useEffect(() => {
    if (!isHolding) {
      return undefined;
    }
    // Repeats, because a waiting sign-in keeps the page open, and later requests then wait for it as well.
    const timer = setInterval(() => giveUpSecurityZone(hidden), LIMIT_MS);
    return () => clearInterval(timer);
  }, [hidden, isHolding]);

  return isHolding ? (
    <View {...unreachable} style={styles.hidden}>
      <WebViewPRIWithoutNavigation
        source={{ uri: ENV.zqSiteBaseUrl + url }}
        onError={() => giveUpSecurityZone(hidden)}
      />
    </View>
  ) : null;
});

// The page lies below the screens and is as large as they are, because an iPhone doesn't load a page that
// isn't displayed.
const styles = StyleSheet.create({ hidden: { ...StyleSheet.absoluteFill, opacity: 0 } });
