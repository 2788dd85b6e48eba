/*
 * Tells the customer which application they are in and which one their number belongs to, with a
 * button that opens the store page of the second. The `action` of the refusal picks that
 * application through `getPortal`. It also goes into the tracking of both the screen and the
 * click, as `marcheDestination`.
 */
import { Button, ButtonLabel, Paragraph, Title, Wrapper } from '@zq/components';
import { ReactNavigationHelper, isForCompanies, openLinkInExternalBrowser, type AppType } from '@zq/core';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import type { EchecAuthentError } from './errors';
import { getOwnName, getPortal } from './portals';
import type { RefusalTracking } from './tracking';

type ErrorPortalComponentProps = RefusalTracking & { error: EchecAuthentError; appType: AppType };

/** Message for a customer number that belongs to another of the bank's applications. It links to that one. */
export const ErrorPortalComponent = ({
  error,
  appType,
  analyticsService,
  trackingClics,
  trackingScreens,
}: ErrorPortalComponentProps) => {
  const marcheDestination = error.action ?? '';
  // An action without an entry gives the application for private customers, so there is always a
  // destination to show.
  const { destination, download, storePages } = getPortal(error.action);
  // Begins the sentence "… Client saisi est associé à" below, so it needs its article and capital
  // letter.
  const number = isForCompanies(appType) ? "L'Identifiant" : 'Le Code';

  // Runs after the first render, and again only if a dependency changes, so that other renders
  // don't count as new views.
  useEffect(() => {
    analyticsService.trackScreen(trackingScreens.AuthentVkModalErrorBadPortal, { marcheDestination });
  }, [analyticsService, trackingScreens, marcheDestination]);

  const openStore = () => {
    analyticsService.trackClick(
      trackingClics.AuthentVkModalErrorBadPortal,
      ReactNavigationHelper.getCurrentRoute()?.name,
      { marcheDestination },
    );
    void openLinkInExternalBrowser(Platform.OS === 'ios' ? storePages.ios : storePages.android);
  };

  return (
    <>
      <Wrapper kind="regular">
        <Title kind="secondary" centered>
          Etes-vous au bon endroit ?
        </Title>
        <Title kind="secondary" centered>
          {`Vous êtes actuellement sur\n${getOwnName(appType)}.`}
        </Title>
      </Wrapper>
      <Wrapper kind="regular">
        <Paragraph centered>{`${number} Client saisi est associé à\n${destination}.`}</Paragraph>
      </Wrapper>
      <Wrapper kind="regular">
        <Paragraph centered>Cliquez ci-dessous pour y accéder :</Paragraph>
      </Wrapper>
      <Wrapper centered>
        <Button accessibilityLabel={download} onPress={openStore}>
          <ButtonLabel>{download}</ButtonLabel>
        </Button>
      </Wrapper>
    </>
  );
};
