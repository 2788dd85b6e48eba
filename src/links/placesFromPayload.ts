/*
 * Maps the codes of payloads to places whose parameters or address come from the payload itself.
 * An entry returns the screen with its parameters for opening it directly, and a path for opening
 * it as a link; the two are built side by side because they must lead to the same place, `DOP`
 * excepted. Fields for the place are read through `givenBy`, so a payload without any gives
 * undefined values instead of an error. Values that become part of an address first pass through
 * `textOf` and `encodeText`.
 */
import { decodeText, encodeText } from '@zq/core';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import { operationsTabs, pageTitles, rootScreens, tabs } from './linkPlaces';
import type { RedirectLink, RedirectScreens } from './redirect';
import { signedIn, toTabScreen, toUnlinkedTabScreen, withQuery } from './redirectLinks';
import type { RedirectPayload } from './redirectPayload';

const OPERATIONS = `${tabs.Accueil.path}/${tabs.Accueil.screens.OperationsDetail}`;

/** Returns a function for pages with this title. It returns the place that shows the payload's page. */
export const genericWebViewRedirect =
  (webViewTitle: string) =>
  ({ DEB_url, DEB_typeRequest, DEB_viewParams, DEB_withHeader = true, DEB_back }: RedirectPayload) =>
    toTabScreen(Routes.Autres, Routes.GenericWebViewWithNavigationControls, {
      url: DEB_url,
      method: DEB_typeRequest,
      params: DEB_viewParams,
      webViewTitle,
      headerShown: DEB_withHeader,
      goBackHome: DEB_back === 'accueil',
    });

/** Returns the screen that registers the phone for approvals. The code says how the customer got there. */
const authenticatorFrom = (code: string) => (): RedirectLink => ({
  screen: OobRoutes.ENTRY,
  params: { provenance: `DEBRANCHEMENT_${code}` },
  path: rootScreens[OobRoutes.ENTRY],
});

/** Places that depend on the payload. */
export const placesFromPayload: RedirectScreens = {
  999: genericWebViewRedirect(pageTitles.generic),

  // One record serves both the screen and the path, so a change to it reaches both.
  A2A: ({ DEB_url, DEB_typeRequest, DEB_viewParams }) => {
    const params = {
      url: DEB_url,
      method: DEB_typeRequest,
      params: DEB_viewParams,
      webViewTitle: pageTitles.otherApplication,
    };
    return {
      screen: Routes.App2AppWebView,
      params,
      path: withQuery(rootScreens.App2AppWebView, params),
    };
  },

  APS: authenticatorFrom('APS'),
  MSE: authenticatorFrom('MSE'),
  AMS: authenticatorFrom('AMS'),
  DPS: authenticatorFrom('DPS'),

  // The screen gets the identifier as it came, while the path needs escaped text, or a slash in it
  // would start a new segment. A missing identifier leaves `vigilo/validate/`, which opens the
  // entry screen.
  OOBVO: (payload) => {
    const { transactionId } = givenBy(payload);
    return {
      screen: OobRoutes.VALIDATE_TRANSACTION,
      params: { transactionId },
      path: rootScreens[OobRoutes.VALIDATE_TRANSACTION].replace(
        ':transactionId',
        encodeText(textOf(transactionId)),
      ),
    };
  },

  // The fields of the payload aren't spread: together they form the one parameter `carte`.
  CCA: ({ DEB_viewParams }) =>
    toTabScreen(Routes.Cartes, Routes.CardDetail, { carte: DEB_viewParams, isNavigationCalled: true }),

  OPP: (payload) =>
    signedIn(
      toTabScreen(Routes.Cartes, Routes.OpposeCard, {
        url: cardBlockingPage(givenBy(payload)),
        webViewTitle: pageTitles.opposition,
        method: 'GET',
        headerShown: true,
      }),
    ),

  // The screen receives the decoded identifier, the path the original one. Decoding it for the
  // path too would remove one level of escapes too many once the link is read.
  DEP: (payload) => {
    const { idPrestaTech } = givenBy(payload);
    return {
      screen: Routes.AccountDetailsRedirect,
      params: { idTechnique: decodeText(textOf(idPrestaTech)) },
      path: withQuery(rootScreens.AccountDetailsRedirect, { idTechnique: idPrestaTech }),
    };
  },

  DOP: (payload) => {
    const { idOpe, notificationType, tagsAdded, idPrestaTech } = givenBy(payload);
    const params = { idOpe: decodeText(textOf(idOpe)), notificationType, tagsAdded, idPrestaTech };
    return {
      ...toUnlinkedTabScreen(Routes.Accueil, Routes.OneOperationDetail, params),
      // A link opens the list of operations instead of a single one.
      path: withQuery(`${OPERATIONS}/${operationsTabs.CurrentOperations}`, params),
    };
  },

  // The account is given twice, to the operations screen and to the tab inside it. `initial:
  // false` tells React Navigation not to treat the future operations as the first screen of the
  // inner navigator.
  OAV: (payload) => {
    const account = { idTechnique: givenBy(payload).idPrestaTech, typePrestation: 'COMPTE_A_VUE' };
    return {
      ...toUnlinkedTabScreen(Routes.Accueil, Routes.OperationsDetail, {
        ...account,
        screen: Routes.FutureOperations,
        params: account,
        initial: false,
      }),
      path: withQuery(`${OPERATIONS}/${operationsTabs.FutureOperations}`, account),
    };
  },

  SRW: (payload) => toTabScreen(Routes.Virements, Routes.WeroScanQrCodeResultScreen, givenBy(payload)),

  // The serial number is escaped because it ends up in a query inside the fragment of the page's
  // address, where an `&` would otherwise start another field.
  APPLE_PASS_INAPP_VERIF: (payload) => {
    const serialNumber = encodeText(textOf(givenBy(payload).passSerialNumber));
    const page = {
      url: `/icd/gkb/enrol-carte-ident.html#/form?an200_passSerialNumber=${serialNumber}`,
      method: 'GET',
    };
    const header = { webViewTitle: pageTitles.walletCard, headerShown: true, goBackHome: false };
    const toPage = (params: object) =>
      toTabScreen(Routes.Autres, Routes.GenericWebViewWithNavigationControls, params);
    // The second call of `toPage` only supplies the path, which also carries the title and header
    // settings. The screen's own parameters stay limited to the address and the method.
    return { ...toPage(page), path: toPage({ ...page, ...header }).path };
  },
};

/** Returns the fields for the place, or an empty record if there are none. */
const givenBy = ({ DEB_viewParams }: RedirectPayload): Record<string, unknown> => ({
  ...(DEB_viewParams as object | undefined),
});

/**
 * Gives an empty text for anything but a string or number, so that addresses never contain
 * `undefined` or `[object Object]`. 7 becomes `7`, and a record becomes an empty text.
 */
const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? `${value}` : '');

/**
 * Returns the introduction page alone unless both the contract and the alias are known, since half
 * a choice names no card. Contract 12 and alias x add
 * `?b64e200_prestationIdTechnique=12&b64e200_aliasCarte=x`, and a customer, if given, follows as a
 * third field. The number 0 counts as present, because it is already the text `0` when it is
 * tested.
 */
const cardBlockingPage = (card: Record<string, unknown>) => {
  // The names on the left match the fields on the right by position, so both lists must change
  // together.
  const [contract, alias, customer] = [card.idPrestationTechnique, card.aliasCarte, card.idPMTechnique].map(
    (value) => encodeText(textOf(value)),
  );
  const page = '/icd/gkb/opposition-carte-authsec.html#/opposition-intro';
  if (!contract || !alias) {
    return page;
  }
  const chosenCard = `${page}?b64e200_prestationIdTechnique=${contract}&b64e200_aliasCarte=${alias}`;
  return customer ? `${chosenCard}&b64e200_idPMTechnique=${customer}` : chosenCard;
};
