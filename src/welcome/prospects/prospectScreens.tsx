import {
  BETWEEN_THE_BARS,
  Button,
  ButtonLabel,
  Icon,
  Link,
  Page,
  PageScrollView,
  Paragraph,
  Wrapper,
} from '@zq/components';
import { ENV, openLinkInExternalBrowser } from '@zq/core';
import { StyleSheet } from 'react-native';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';

/**
 * Screen for people who have already requested an account. Asks whether they did so in a branch or online.
 */
export const Prospects = ({ navigation }: ScreenProps<typeof Routes.Prospects>) => (
  <Page kind="not-connected" forceInset={BETWEEN_THE_BARS}>
    <Icon name="img_prospect_welcome" style={styles.welcome} />
    <Wrapper kind="medium" centered>
      <Button
        kind="dark-outline"
        accessibilityLabel="En agence"
        onPress={() => navigation.navigate(Routes.ProspectsRequestInAgency)}
      >
        <ButtonLabel>En agence</ButtonLabel>
      </Button>
    </Wrapper>
    <Wrapper kind="ultra" centered>
      <Button
        kind="dark-outline"
        accessibilityLabel="En ligne"
        onPress={() => navigation.navigate(Routes.ProspectsRequestOnline)}
      >
        <ButtonLabel>En ligne</ButtonLabel>
      </Button>
    </Wrapper>
  </Page>
);

/** Screen that leads to the bank's website, where a request for an account can be completed. */
export const RequestOnline = () => (
  <Page kind="not-connected" forceInset={BETWEEN_THE_BARS}>
    {/* The page scrolls because enlarged text doesn't fit on a small phone. */}
    <PageScrollView contentContainerStyle={styles.container} alwaysBounceVertical={false}>
      <Wrapper kind="large" centered>
        <Icon name="img_prospect_selfie" style={styles.selfie} />
      </Wrapper>
      <Wrapper kind="medium" marginHorizontal style={styles.column}>
        <Paragraph kind="regular">
          {
            "Vous avez démarré une demande d'ouverture de compte en ligne et vous souhaitez finaliser votre demande"
          }
        </Paragraph>
      </Wrapper>
      <Wrapper>
        <Wrapper kind="regular" centered>
          <Button
            accessibilityLabel="Finaliser ma demande"
            onPress={() => openLinkInExternalBrowser(ENV.prospectsConnexionUrl)}
          >
            <ButtonLabel>Finaliser ma demande</ButtonLabel>
          </Button>
        </Wrapper>
        <Link
          centered
          accessibilityRole="link"
          accessibilityLabel="Je souhaite ouvrir un compte"
          onPress={() => openLinkInExternalBrowser(ENV.prospectsUrl)}
        >
          Je souhaite ouvrir un compte
        </Link>
      </Wrapper>
    </PageScrollView>
  </Page>
);

const styles = StyleSheet.create({
  // The picture shrinks if the window is too low, so that the buttons stay visible.
  welcome: { alignSelf: 'center', width: '105%', height: '70%', flexShrink: 1 },
  container: { flexGrow: 1, justifyContent: 'space-around' },
  // On a tablet the text keeps the width of a phone.
  column: { alignSelf: 'center', maxWidth: 480 },
  selfie: { width: 280, height: 228 },
});
