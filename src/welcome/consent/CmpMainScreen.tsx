/*
 * Offers three ways on: accept everything, refuse everything, or open the screen with a switch for
 * each purpose. The first two save a ready-made consent and leave through `returnToEntry`; the
 * third saves nothing here. If the question had already been answered when the screen opened, an
 * effect leaves at once by the same route.
 */
import {
  BETWEEN_THE_BARS,
  Button,
  ButtonLabel,
  Link,
  Page,
  SharedStatusBar,
  StyledReverseScrollView,
  Wrapper,
} from '@zq/components';
import { useEffect, useState } from 'react';
import { allRefusedPrivacy, isConsentAnswered, saveConsent, type PrivacyConsent } from '@/shared/analytics';
import { CmpRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import { JustifiedParagraph } from './JustifiedParagraph';
import { allAcceptedConsent, getAppName, getIsFWE } from './presets';
import { returnToEntry, type CmpScreenProps } from './returnToEntry';

/** Screen that asks for consent to cookies before the customer can go on. */
export const CmpMainScreen = (props: CmpScreenProps) => {
  const { navigation, route } = props;
  // React calls the function once, on the first render, and keeps its result. An answer given on
  // this screen therefore doesn't turn `isOver` true, and the effect doesn't leave a second time
  // after `answer` has done so.
  const [isOver] = useState(isConsentAnswered);

  useEffect(() => {
    // After the answer, a browser's back arrow can open this screen again.
    if (isOver) {
      returnToEntry(props);
    }
  }, [isOver, props]);

  // `answer(consent)` runs while the screen renders and only returns the handler. Saving and
  // leaving wait for the press.
  const answer = (consent: PrivacyConsent) => () => {
    // Comes before the return, because the entry screen decides anew where to go. Nothing is
    // awaited, so the customer moves on without waiting for the storage.
    saveConsent(consent);
    returnToEntry(props);
  };

  // An application without its own entry in `allAcceptedConsent` gets `default`, with '1'
  // everywhere; FWE gets '0' for categories 1, 3 and 5. `route.params` goes along to the
  // parameters screen, which needs `debranchement` and `profile` for its own `returnToEntry`.
  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <StyledReverseScrollView>
        <Wrapper marginHorizontal marginVertical>
          <JustifiedParagraph>{getIsFWE() ? shortPurposes : purposes}</JustifiedParagraph>
          <Wrapper kind="regular" style={{ alignSelf: 'flex-start' }}>
            <Link accessibilityRole="link" onPress={() => navigation.navigate(Routes.CharteCookiesCMP)}>
              Politique des cookies
            </Link>
          </Wrapper>
          <JustifiedParagraph>Certains de ces cookies sont soumis à votre consentement.</JustifiedParagraph>
          <JustifiedParagraph>
            Vous pouvez exprimer votre choix de manière globale, ou paramétrer vos préférences par finalité de
            cookies. Vous pouvez modifier ces choix à tout moment.
          </JustifiedParagraph>
          <Wrapper centered marginVertical={8}>
            <Button
              accessibilityLabel="Tout accepter"
              onPress={answer(allAcceptedConsent[getAppName()] ?? allAcceptedConsent.default)}
            >
              <ButtonLabel>Tout accepter</ButtonLabel>
            </Button>
          </Wrapper>
          <Wrapper centered marginVertical={8}>
            <Button kind="dark-outline" accessibilityLabel="Tout refuser" onPress={answer(allRefusedPrivacy)}>
              <ButtonLabel>Tout refuser</ButtonLabel>
            </Button>
          </Wrapper>
          <Wrapper centered marginVertical={8}>
            <Link
              accessibilityRole="link"
              accessibilityLabel="Paramétrer"
              onPress={() => navigation.navigate(CmpRoutes.PARAMETERS, route.params)}
            >
              Paramétrer
            </Link>
          </Wrapper>
        </Wrapper>
      </StyledReverseScrollView>
    </Page>
  );
};

/**
 * Both texts continue this sentence, so it ends without punctuation and each continuation starts
 * with a comma.
 */
const opening =
  'ZQ et ses partenaires utilisent des traceurs (ci-après "cookies") pour assurer le bon fonctionnement et la sécurité de l\'application';
const purposes = `${opening}, améliorer votre expérience, personnaliser les publicités et les contenus en fonction de vos centres d'intérêt, réaliser des statistiques et mesures d'audiences afin d'évaluer la performance de ces publicités et contenus, et permettent de partager des contenus sur les réseaux sociaux.`;
/**
 * Leaves out advertising and social networks, in line with the purposes that `purposes.ts` hides
 * for FWE.
 */
const shortPurposes = `${opening}, réaliser des statistiques et mesures d'audiences afin d'évaluer la performance des services.`;
