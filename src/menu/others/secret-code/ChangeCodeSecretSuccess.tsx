import { useNavigation } from '@react-navigation/native';
import {
  BETWEEN_THE_BARS,
  Button,
  ButtonLabel,
  Icon,
  Page,
  PageScrollView,
  Paragraph,
  SharedStatusBar,
  Wrapper,
} from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { StyleSheet } from 'react-native';
import { isSecurityZoneOpen } from '@/links/securityZone';
import { atHub } from '@/shared/navigation/inTab';
import { Outcome } from '@/shared/navigation/Outcome';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';

/** Screen that confirms the new secret code. */
export const ChangeCodeSecretSuccess = () => {
  const { authenticationNavigationStore, zoneSecuStore } = useStores();
  const navigation = useNavigation<Navigation>();

  const goHome = () => {
    const home = atHub(Routes.Accueil);
    if (isSecurityZoneOpen()) {
      // A security zone has demanded the new code, and is passed now. Below this screen lie its page, maybe a
      // sign-in, and pages from before it. The sign-in must not open the page that waits for it, because the
      // customer goes home.
      authenticationNavigationStore.reset();
      zoneSecuStore.visible.pass();
      ReactNavigationHelper.changeRootRoutes(() => [home]);
      return;
    }
    navigation.navigate(home.name, home.params);
    // Closes this screen, so that a later return to the tab shows the menu.
    navigation.popTo(Routes.OthersHub);
  };

  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <PageScrollView bounces={false} contentContainerStyle={styles.content}>
        <Wrapper kind="large">
          <Icon name="ico_validation" size={50} />
        </Wrapper>
        <Outcome style={styles.outcome}>
          <Wrapper kind="regular">
            <Paragraph kind="semiLarge" centered>
              Nous avons bien pris en compte votre demande.
            </Paragraph>
          </Wrapper>
          <Wrapper kind="ultra">
            <Paragraph kind="regular" centered>
              Vous pouvez désormais accéder à votre Espace Client avec votre nouveau code secret.
            </Paragraph>
          </Wrapper>
        </Outcome>
        <Button kind="dark" accessibilityLabel="Retour à l'accueil" onPress={goHome}>
          <ButtonLabel kind="dark">{"Retour à l'accueil"}</ButtonLabel>
        </Button>
      </PageScrollView>
    </Page>
  );
};

const styles = StyleSheet.create({
  outcome: { alignItems: 'center' },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 48,
    paddingVertical: 24,
  },
});
