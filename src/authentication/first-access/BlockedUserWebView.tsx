import { Button, ButtonLabel, Page, Paragraph, Title, Wrapper } from '@zq/components';
import { ENV, ReactNavigationHelper, openLinkInExternalBrowser } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useStores } from '@/store/access';

/**
 * Shown while the bank holds the customer in a security zone. Its page opens in the browser, which can't tell when
 * the zone ends: the customer says so, and the requests that wait let the bank decide again.
 */
export const BlockedUserWebView = observer(() => {
  const { zoneSecuStore } = useStores();
  const { visibleUrl } = zoneSecuStore;

  const goOn = () => {
    ReactNavigationHelper.back();
    zoneSecuStore.endZoneSecuCallback?.(true);
  };

  return (
    <Page forceInset={{ vertical: 'always' }} style={styles.page}>
      <Wrapper kind="regular">
        <Title kind="secondary" centered>
          Vérification de sécurité
        </Title>
      </Wrapper>
      <Wrapper kind="large">
        <Paragraph centered>
          Avant de continuer, votre banque vous demande de vous rendre sur son site.
        </Paragraph>
      </Wrapper>
      <Wrapper kind="regular">
        <Button
          accessibilityLabel="Ouvrir le site de la banque"
          onPress={() => void openLinkInExternalBrowser(ENV.zqSiteBaseUrl + visibleUrl)}
        >
          <ButtonLabel>Ouvrir le site</ButtonLabel>
        </Button>
      </Wrapper>
      <Button kind="dark-outline" accessibilityLabel="Continuer dans l'application" onPress={goOn}>
        <ButtonLabel>Continuer</ButtonLabel>
      </Button>
    </Page>
  );
});

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32 },
});
