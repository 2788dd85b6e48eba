import { ReactNavigationHelper, openLinkInExternalBrowser } from '@zq/core';
import { openNotificationSettings } from '@zq/platform';
import { harmlessPayload } from '@/links/harmlessPayload';
import { redirect } from '@/links/redirect';
import { isValidRedirectPayload } from '@/links/redirectPayload';
import { openInTab } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import { rootStore } from '@/shared/store/access';
import type { BridgeMethod } from './BridgeCall';
import { callPage } from './callPage';
import { isOutOfSight } from './isOutOfSight';
import type { BridgeMethods } from './methodNames';
import { returnToJourney } from './returnToJourney';
import { contextMenuOf, isTitle, renewalOf } from './screenParameters';
import { securityZoneOf } from './securityZoneOf';
import { toText } from './toText';

/**
 * Lets a page open another place only while the customer looks at the page. They may have gone on to
 * something else while it was working, such as a transfer that they would lose.
 */
const inSight =
  (open: BridgeMethod): BridgeMethod =>
  (call) =>
    isOutOfSight(call.route) ? undefined : open(call);

const home = inSight(() => void redirect({ DEB_idview: 'ACC' }));

/** Methods that open other places, or change the screen of the page. */
export const navigationMethods = {
  closeLoader: ({ webview }) => callPage(webview, 'closeLoaderSuccess'),

  debranchement: inSight(({ parameters, mayHaveSigned }) => {
    if (isValidRedirectPayload(parameters)) {
      redirect(mayHaveSigned ? parameters : harmlessPayload(parameters));
    }
  }),

  demarrerDiscusion: ({ webview }) => callPage(webview, 'callback_demarrerDiscusion_Echec', DECOMMISSIONED),
  disponibiliteAgent: ({ webview }) => callPage(webview, 'disponibiliteAgentNon', DECOMMISSIONED),

  ecrireMessage: inSight(() => openInTab(Routes.Autres, Routes.Messagerie, { newMsg: true })),

  endWebview: ({ onClose, navigation }) => {
    if (onClose) {
      onClose();
    } else if (navigation?.isFocused() ?? true) {
      // Goes back only once. After a second press, the page is already closing, and this would also close the
      // screen below.
      ReactNavigationHelper.back();
    }
  },

  home,
  tableauDeBord: home,

  initBarreNavigation: ({ parameters: { libelle }, navigation }) => {
    if (isTitle(libelle)) {
      navigation?.setOptions({ title: libelle.trim() });
    }
  },

  invaliderCache: () => rootStore().resetAfterTransfer(),

  menuContextuel: ({ parameters, navigation, webview }) => {
    const contextMenu = contextMenuOf(parameters, (position) =>
      callPage(webview, 'callback_menuContextuelRubriqueCliquee', String(position)),
    );
    if (contextMenu) {
      navigation?.setParams({ contextMenu });
    }
  },

  ouvrirNavigateur: ({ parameters: { url } }) => openLinkInExternalBrowser(toText(url)),

  openNotificationsSettings: () => openNotificationSettings(),

  /** Passes the security zone, so that the requests that wait for it go on. */
  sortieZS: ({ route }) => {
    if (route) {
      rootStore().authenticationNavigationStore.reset();
    }
    securityZoneOf(route).pass();
  },

  /** Passes the security zone, and returns to what the customer was doing before it. */
  rejeuParcours: inSight(({ route }) => {
    rootStore().authenticationNavigationStore.reset();
    securityZoneOf(route).pass();
    returnToJourney(route);
  }),

  renouvelerVirementPonctuel: inSight(({ parameters }) =>
    openInTab(Routes.Virements, Routes.SelectTransferType, { paramsRenewViPon: renewalOf(parameters) }),
  ),
} satisfies BridgeMethods;

/** Answer to calls of the chat, which no longer exists. */
const DECOMMISSIONED = 'DECOMMISSIONED';
