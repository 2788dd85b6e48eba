import { useRoute } from '@react-navigation/native';
import { Backdrop } from '@zq/components';
import { ENV, ReactNavigationHelper } from '@zq/core';
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStores } from '@/shared/store/access';
import { WebViewPRI } from '@/web/webview/WebViewPRI';
import { CenteredContainer } from './CenteredContainer';

/** Shown while the bank holds the customer in a security zone: the zone's own page, which also ends it. */
export const BlockedUserWebView = observer(() => {
  const { zoneSecuStore } = useStores();
  const { visibleUrl } = zoneSecuStore;
  const { key } = useRoute();
  // A zone that ends forgets its page, which may still have something to say before the screen closes.
  const page = useRef(visibleUrl);
  page.current = visibleUrl || page.current;

  useEffect(() => {
    const hasPassed = zoneSecuStore.rememberPass();
    return reaction(
      () => zoneSecuStore.visibleUrl,
      (url) => {
        if (!url && !hasPassed()) {
          leave(key);
        }
      },
    );
  }, [zoneSecuStore, key]);

  return (
    <Backdrop>
      <CenteredContainer>
        <View style={styles.page}>
          <WebViewPRI headerShown={false} source={{ uri: ENV.zqSiteBaseUrl + page.current }} />
        </View>
      </CenteredContainer>
    </Backdrop>
  );
});

/** A zone that was given up, by a link say, leads nowhere: nobody may find it on their way back. */
const leave = (zone: string) => {
  const isOpen = ReactNavigationHelper.navigationRef.getRootState()?.routes.some(({ key }) => key === zone);
  if (isOpen) {
    ReactNavigationHelper.changeRootRoutes((routes) => routes.filter(({ key }) => key !== zone));
  }
};

const styles = StyleSheet.create({ page: { flex: 1, alignSelf: 'stretch' } });
