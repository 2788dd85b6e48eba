import { Backdrop } from '@zq/components';
import { ENV } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useStores } from '@/shared/store/access';
import { WebViewPRI } from '@/web/webview/WebViewPRI';
import { CenteredContainer } from './CenteredContainer';

/**
 * Screen with a security zone ("zone de sécurité"), a page that the customer must pass before they can go on.
 * The page itself reports that it has been passed. `src/links/securityZone.ts` gives the zone up when this
 * screen closes.
 */
export const BlockedUserWebView = observer(() => {
  const { url } = useStores().zoneSecuStore.visible;
  return (
    <Backdrop>
      <CenteredContainer>
        <View style={styles.page}>
          <WebViewPRI headerShown={false} source={{ uri: ENV.zqSiteBaseUrl + url }} />
        </View>
      </CenteredContainer>
    </Backdrop>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, alignSelf: 'stretch' } });
