import { useNavigation, useRoute } from '@react-navigation/native';
import { AuthNavigationHelper } from '@zq/authentication';
import { Backdrop } from '@zq/components';
import { ENV, ReactNavigationHelper } from '@zq/core';
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStores } from '@/shared/store/access';
import { WebViewPRI } from '@/web/webview/WebViewPRI';
import { CenteredContainer } from './CenteredContainer';

/**
 * Screen with a "zone de sécurité", a page of the bank that the customer must pass before they can go on. The
 * page itself reports that it has been passed.
 */
export const BlockedUserWebView = observer(() => {
  const { zoneSecuStore } = useStores();
  const { visibleUrl } = zoneSecuStore;
  const { key } = useRoute();
  const navigation = useNavigation();
  // The store clears the address when the zone ends. The page must stay until this screen has closed.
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

  useEffect(() => {
    let isLeft = false;
    const stopListening = navigation.addListener('beforeRemove', ({ data: { action } }) => {
      // The page of the zone can also lead to another place, where the customer passes the zone.
      isLeft = action.type !== 'NAVIGATE';
    });
    return () => {
      stopListening();
      // A sign-in ends by itself if the customer leaves its zone.
      if (isLeft && !AuthNavigationHelper.isOpen()) {
        zoneSecuStore.reset();
      }
    };
  }, [navigation, zoneSecuStore]);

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

/**
 * Closes the screen of a zone that ended without being passed, for example because a link opened. The
 * customer would otherwise find it on their way back, and it would lead nowhere.
 */
const leave = (zone: string) => {
  const isOpen = ReactNavigationHelper.navigationRef.getRootState()?.routes.some(({ key }) => key === zone);
  if (isOpen) {
    ReactNavigationHelper.changeRootRoutes((routes) => routes.filter(({ key }) => key !== zone));
  }
};

const styles = StyleSheet.create({ page: { flex: 1, alignSelf: 'stretch' } });
