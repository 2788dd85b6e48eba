/*
 * Draws two paragraphs and one button that leads into an activation, with the wording and the
 * destination chosen by the app type. Companies are sent to `AppRoutes.ConfigureVigilo` and also
 * get a link to the tutorial, while other customers call `onStart` and see its progress through
 * `isStarting`. The only state kept here is whether the SDK reports a code still to be typed, and
 * it changes the button's label but not where the button leads.
 */
import { useAnalyticsContext } from '@zq/analytics';
import {
  Button,
  ButtonLabel,
  ImportantParagraph,
  Link,
  PageScrollView,
  Paragraph,
  TitleWithLine,
  Wrapper,
} from '@zq/components';
import { Either, ReactNavigationHelper, isForCompanies, useSDKContext } from '@zq/core';
import { ErrorCode, OobSDKWrapper } from '@zq/oob-sdk';
import { ZQDeviceInfo } from '@zq/platform';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppRoutes, OobRoutes } from '@/shared/navigation/packageRoutes';
import { useErrorModal } from '../useErrorModal';
import { useVigiloTitle } from '../useVigiloTitle';

/**
 * `EntryScreen` spreads the result of `useActivationStart` into these. `onStart` isn't called for
 * companies, and `onLeave` serves only the message about tablets.
 */
type ActivationScreenProps = {
  isStarting: boolean;
  onStart: () => void;
  onLeave: () => void;
};

/** Presentation of the authenticator for a customer who has not activated it yet. */
export const ActivationScreen = ({ isStarting, onStart, onLeave }: ActivationScreenProps) => {
  const { appType } = useSDKContext();
  const { trackScreen } = useAnalyticsContext();
  const showError = useErrorModal();
  const vigiloTitle = useVigiloTitle();
  const isCorporate = isForCompanies(appType);
  // Both conditions are needed: a tablet with another `appType` may go on.
  const isTabletRefused = appType === 'PRI' && ZQDeviceInfo.IS_TABLET;
  const isWaitingForCode = useIsWaitingForCode(isCorporate);

  // The screen view is tracked for refused tablets too. The message appears once per mount, and
  // closing it calls `onLeave`, because the button stays disabled and the page offers such a
  // customer nothing else.
  useEffect(() => {
    trackScreen.oobInactive();
    if (isTabletRefused) {
      showError({ errorCode: ErrorCode.OOB_ENROLEMENT_TABLET_DISABLED, onUserClose: onLeave });
    }
    // oxlint-disable-next-line react/exhaustive-deps -- once
  }, []);

  // Both functions are called with the same two arguments, but only `texts` reads the second. For
  // a customer outside `isForCompanies` whose `appType` is 'PRO', the first paragraph says "votre
  // Appli PRO", otherwise "votre Appli".
  const [purpose, advantage] = (isCorporate ? corporateTexts : texts)(vigiloTitle, appType === 'PRO');

  return (
    <PageScrollView contentContainerStyle={styles.page}>
      <View>
        <Wrapper kind="large">
          <TitleWithLine kind="secondary">{vigiloTitle}</TitleWithLine>
        </Wrapper>
        <Wrapper kind="regular">
          <ImportantParagraph kind="semi">{purpose}</ImportantParagraph>
        </Wrapper>
        <Wrapper kind="large">
          <Paragraph>{advantage}</Paragraph>
        </Wrapper>
      </View>
      <View>
        <Wrapper centered kind={isCorporate ? 'regular' : undefined}>
          <Button
            accessibilityLabel="Activer"
            disabled={isTabletRefused}
            loading={isStarting}
            loadingSize="large"
            onPress={isCorporate ? () => ReactNavigationHelper.navigate(AppRoutes.ConfigureVigilo) : onStart}
          >
            <ButtonLabel>{isWaitingForCode ? "Saisir mon code d'activation" : 'Activer'}</ButtonLabel>
          </Button>
        </Wrapper>
        {isCorporate && (
          <Link
            centered
            onPress={() => ReactNavigationHelper.navigate(OobRoutes.TUTORIAL, { mode: 'tutorial' })}
          >
            Comment ça marche ?
          </Link>
        )}
      </View>
    </PageScrollView>
  );
};

const texts = (title: string, isPro: boolean) => [
  `Le ${title} vous permet de valider, depuis votre Appli${isPro ? ' PRO' : ''}, les opérations initiées sur Internet, Smartphone et Tablette.`,
  'Ce service gratuit remplace la validation d’opérations par code sécurité, que vous receviez par SMS.',
];

const corporateTexts = (title: string) => [
  `Le ${title} vous permet de vous connecter et de valider l'ensemble de vos instructions envoyées via Tresoral Net.`,
  'Ce service vous permet également de valider vos opérations directement depuis votre Smartphone ou votre tablette.',
];

/**
 * True if the customer of a company has begun an activation and still has to type the code. They get it in
 * another way than by SMS, and come back here with it.
 */
const useIsWaitingForCode = (isAsked: boolean): boolean => {
  // False until the SDK answers, so the button first reads "Activer" and may change its label a
  // moment later.
  const [isWaiting, setIsWaiting] = useState(false);
  useEffect(() => {
    // Other customers cause no call to the SDK. A `Left` answer counts as not waiting, so the
    // button keeps its usual label.
    if (isAsked) {
      void OobSDKWrapper.getCurrentProfile().then((profile) =>
        setIsWaiting(Either.isRight(profile) && profile.right.status === 'WAITING_CA'),
      );
    }
  }, [isAsked]);
  return isWaiting;
};

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    justifyContent: 'space-between',
    paddingHorizontal: 24,
    paddingTop: 32,
    paddingBottom: 24,
  },
});
