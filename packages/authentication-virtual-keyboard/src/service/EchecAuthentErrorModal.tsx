/*
 * Shows why a sign-in failed, or hands over to `ErrorPortalComponent` if the `action` of the
 * refusal has an entry in the portals map. Otherwise the customer reads the sentence of the
 * refusal, with a help link after it for the action "ACCOMPAGNEMENT". Errors of other classes get
 * one fixed sentence.
 */
import { Paragraph } from '@zq/components';
import { ReactNavigationHelper, openLinkInExternalBrowser, type AppType } from '@zq/core';
import { ErrorPortalComponent } from './ErrorPortalComponent';
import { isEchecAuthentError } from './errors';
import { isPortalAction } from './portals';
import type { RefusalTracking } from './tracking';

type EchecAuthentErrorModalProps = RefusalTracking & { error: Error; link: string; appType: AppType };

/** Message for a customer whom the bank did not recognise. */
export const EchecAuthentErrorModal = ({
  error,
  link,
  appType,
  ...tracking
}: EchecAuthentErrorModalProps) => {
  // Undefined for errors of other classes, so that both the portal and the help link drop out for
  // them.
  const refusal = isEchecAuthentError(error) ? error : undefined;
  if (refusal && isPortalAction(refusal.action)) {
    return <ErrorPortalComponent error={refusal} appType={appType} {...tracking} />;
  }

  const openHelp = () => {
    const { analyticsService, trackingClics } = tracking;
    analyticsService.trackClick(
      trackingClics.AuthentVkModalErrorLink,
      ReactNavigationHelper.getCurrentRoute()?.name,
    );
    void openLinkInExternalBrowser(link);
  };

  return (
    <Paragraph centered>
      {getMessage(error, appType)}
      {refusal?.action === 'ACCOMPAGNEMENT' && (
        <>
          {' '}
          <Paragraph underLine accessibilityRole="link" onPress={openHelp}>
            En savoir plus.
          </Paragraph>
        </>
      )}
    </Paragraph>
  );
};

/**
 * PRO and PRI read the sentence with "Code Client"; other types, such as ENT, read the one with
 * "Identifiant Client".
 */
const getMessage = (error: Error, appType: AppType) => {
  if (!isEchecAuthentError(error)) {
    return "Echec d'authentification.";
  }
  return appType === 'PRO' || appType === 'PRI' ? error.userFriendlyMessage : error.userFriendlyMessageENT;
};
