import { Backdrop } from '@zq/components';
import { ENV } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStores } from '@/shared/store/access';
import { WebViewPRI } from '@/web/webview/WebViewPRI';
import { CenteredContainer } from './CenteredContainer';

/** Shown while the bank holds the customer in a security zone: the zone's own page, which also ends it. */
export const BlockedUserWebView = observer(() => {
  const { visibleUrl } = useStores().zoneSecuStore;
  // A zone that ends forgets its page, which may still have something to say before the screen closes.
  const page = useRef(visibleUrl);
  page.current = visibleUrl || page.current;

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

const styles = StyleSheet.create({ page: { flex: 1, alignSelf: 'stretch' } });
