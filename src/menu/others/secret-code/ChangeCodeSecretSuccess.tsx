import { useNavigation } from '@react-navigation/native';
import {
  Button,
  ButtonLabel,
  Icon,
  Page,
  PageScrollView,
  Paragraph,
  SharedStatusBar,
  UNDER_THE_HEADER,
  Wrapper,
} from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { StyleSheet } from 'react-native';
import { isSignInChecked } from '@/links/checkedSignIn';
import { atHub } from '@/shared/navigation/inTab';
import { Outcome } from '@/shared/navigation/Outcome';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { useCheckedSignIn } from './useCheckedSignIn';

/** Screen that confirms the new secret code. */
export const ChangeCodeSecretSuccess = () => {
  const { authenticationNavigationStore, zoneSecuStore } = useStores();
  const navigation = useNavigation<Navigation>();
  useCheckedSignIn();

  const goHome = () => {
    const home = atHub(Routes.Accueil);
    const isOfSignIn = isSignInChecked();
    // The bank may have demanded the new code before letting the customer in ("zone de sécurité"). No other page
    // must open then.
    authenticationNavigationStore.reset();
    zoneSecuStore.endZoneSecuCallback?.(true);
    if (isOfSignIn) {
      // Below lie the sign-in, the check, and maybe pages from before it.
      ReactNavigationHelper.changeRootRoutes(() => [home]);
      return;
    }
    navigation.navigate(home.name, home.params);
    // Closes this screen, so that a later return to the tab shows the menu.
    navigation.popTo(Routes.OthersHub);
  };

  return (
    <Page forceInset={UNDER_THE_HEADER}>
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
