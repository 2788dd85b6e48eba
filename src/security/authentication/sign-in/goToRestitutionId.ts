/*
 * Helps a customer who doesn't know their number, in one of two ways that the remote configuration
 * selects. With an address and the feature switched on, the app navigates to a page. Otherwise it
 * tracks a screen view and shows the explanation in a modal.
 */
import { Modal } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { AnalyticsService, Clicks, Screens } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes } from '@/shared/navigation/routes';
import { remoteConfig } from '@/shared/remote-config';

const EXPLANATION =
  'Le code client vous est attribué par un conseiller au moment de votre souscription au contrat Banque à distance en agence.\n\n' +
  "Lors d'une ouverture de compte en ligne, le code client vous est envoyé par courrier.\n\n" +
  'Il est également indiqué sur vos relevés de comptes.';

/**
 * Opens the bank's page for customers who have forgotten their number. If there is no such page, a message
 * says where they find the number.
 */
export const goToRestitutionId = (): void => {
  // Trimmed first, because a value of spaces alone would otherwise pass as an address in the check
  // below.
  const url = remoteConfig.getString('restitution_id_url').trim();
  // Both are needed: an address with the feature switched off still leads to the message.
  if (url && remoteConfig.getBoolean('new_restitutionIdBad_enabled')) {
    ReactNavigationHelper.navigate(Routes.RestitutionIdentifiant, { url });
    return;
  }
  // Not awaited, so the message doesn't wait for the tracking.
  void AnalyticsService.trackScreen(Screens.ForgottenIdPopin);
  Modal.show({
    uniqueID: 'PRI_AuthForgottenIdPopin',
    modalKind: 'info',
    modalProps: { isVisible: true },
    modalChildren: EXPLANATION,
    contentProps: {
      isCloseIconHidden: true,
      primaryButton: {
        text: "J'ai compris",
        onPress: () => trackClickHere(Clicks.PopinIdentifiantValidate),
      },
    },
  });
};
