/*
 * Lets pages open or save documents, get photos from the customer and enter appointments in the
 * calendar. Addresses from a page go through `buildUrl` before anything is loaded. The photo
 * methods differ only in the sources and the flag that they hand to `selectMediaFile`, which sends
 * the answer to the page itself. Downloads, PDFs and appointments send the page no answer; for an
 * appointment, the customer sees an alert instead.
 */
import { documentHeaders, fetchAndOpenPdfFile, formatToDateUtc } from '@zq/core';
import { permissions, saveCalendarEvent, showSystemAlert } from '@zq/platform';
import { Platform } from 'react-native';
import { isAtStep } from '@/shared/presence/useIsAtStep';
import { buildUrl } from '../webViewSource';
import { callPage } from './callPage';
import { downloadDocumentService } from './downloadDocument';
import type { BridgeMethods } from './methodNames';
import { selectMediaFile } from './selectMediaFile';
import { toText } from './toText';

/** Methods for documents, photos and appointments. */
export const fileMethods = {
  downloadDocument: async ({ parameters }) => {
    if (Platform.OS === 'android') {
      // Pages get no answer to this call, neither after a success nor after a failure.
      await downloadDocumentService(buildUrl(toText(parameters.url))).catch(() => {});
    }
  },

  ouvrirPDF: ({ parameters, route }) => {
    // Checked later, when the document may have taken a while: it is no longer wanted if the
    // customer has left the step of this page. A page without a route has no step to leave, so its
    // document stays wanted.
    const isWanted = () => !route || isAtStep(route.key);
    void fetchAndOpenPdfFile(buildUrl(toText(parameters.url)), documentHeaders(), undefined, isWanted);
  },

  prendreSelfie: ({ webview }) => callPage(webview, 'callback_prendreSelfie_Echec', 'DECOMMISSIONED'),

  // With the camera as the only source, it opens without a choice. The flag makes a new photo
  // arrive in `priseDeVueSuccess`.
  priseDeVue: ({ webview }) =>
    selectMediaFile({ parameters: ['Camera'], webview, needEventPriseDeVue: true }),

  // Without the flag, even a new photo arrives in `recupererImageSuccess`.
  recupererImage: ({ webview }) => selectMediaFile({ parameters: ['CameraRoll', 'Camera'], webview }),

  // The page's sources are passed on unchecked; if they are not a list, both failure callbacks are
  // called.
  selectionnerImage: ({ parameters, webview }) =>
    selectMediaFile({ parameters, webview, needEventPriseDeVue: true }),

  priseRDVCalendrier: async ({ parameters }) => {
    // Asks the customer only if the permission isn't granted yet. After a refusal nothing is saved
    // or shown.
    const isGranted =
      (await permissions.check('calendar')) === 'granted' ||
      (await permissions.request('calendar')) === 'granted';
    if (isGranted) {
      await saveAppointment(parameters);
    }
  },
} satisfies BridgeMethods;

const saveAppointment = async (parameters: Record<string, unknown>) => {
  // The variables take their values by position, so both lists must keep the same order.
  const [titre, lieu, descriptif, datedebut, datefin, datealarme] = [
    'titre',
    'lieu',
    'descriptif',
    'datedebut',
    'datefin',
    'datealarme',
  ].map((name) => toText(parameters[name]));
  try {
    const identifier = await saveCalendarEvent({
      title: titre,
      location: lieu,
      description: descriptif,
      start: formatToDateUtc(datedebut),
      end: formatToDateUtc(datefin),
      alarm: formatToDateUtc(datealarme),
    });
    // Without an identifier, neither message appears.
    if (identifier) {
      void showSystemAlert({ title: 'Le rendez-vous a été bien enregistré' });
    }
  } catch {
    void showSystemAlert({ title: "Le rendez-vous n'a pas été enregistré. Veuillez ressayer." });
  }
};
