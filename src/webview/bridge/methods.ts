/*
 * Joins the groups of bridge methods into one table, keyed by the name that a page asks for. The
 * list of names is the source of the types: `as const` keeps each name as a literal, and
 * `BridgeMethods` turns these literals into optional keys. `Required` makes them obligatory for
 * the finished table, so a listed name that no group provides fails the type check.
 */
import { authenticationMethods } from './authenticationMethods';
import type { BridgeMethod } from './BridgeCall';
import { customerMethods } from './customerMethods';
import { deviceMethods } from './deviceMethods';
import { fileMethods } from './fileMethods';
import { navigationMethods } from './navigationMethods';
import { overlayMethods } from './overlayMethods';
import { popinMethods } from './popinMethods';
import { trackingMethods } from './trackingMethods';
import { signatureMethods } from './signatureMethods';

/** What a page can ask of the application, in the order in which it reads the names. */
export const methodNames = [
  'appelerTelephone',
  'authentification',
  'closeLoader',
  'debranchement',
  'demarrerDiscusion',
  'disponibiliteAgent',
  'downloadDocument',
  'ecrireMessage',
  'endWebview',
  'getDroits',
  'getProfilTiers',
  'getDeviceInfo',
  'setEpiEnrolledOnDevice',
  'setWeroEnrolledOnDevice',
  'getPendingApplePassesInfo',
  'GETSASObject',
  'getTrackingContextData',
  'home',
  'initBarreNavigation',
  'invaliderCache',
  'menuContextuel',
  'ouvrirNavigateur',
  'ouvrirPDF',
  'ouvrirPopin',
  'ouvrirPopinV2',
  'partagerVirement',
  'prendreSelfie',
  'priseDeVue',
  'priseRDVCalendrier',
  'recupererImage',
  'rejeuParcours',
  'sortieZS',
  'renouvelerVirementPonctuel',
  'rotationPleinEcran',
  'screenshot',
  'selectionnerImage',
  'showDatePicker',
  'showDetailPendingTransactions',
  'signature',
  'signatureCv',
  'signatureOOBV',
  'tableauDeBord',
  'tagMesureAudience',
  'partnerTrackScreen',
  'partnerTrackClick',
  'openNotificationsSettings',
  'kwiboAction',
  'estEnrole',
  'activerVigilo',
] as const;

/** Methods by their names; each group stands in a file of its own. */
export type BridgeMethods = { [Name in (typeof methodNames)[number]]?: BridgeMethod };

/**
 * Groups are spread in order, so if two of them define the same name, the later one wins without
 * an error. TypeScript doesn't look for surplus keys in spread objects either: a method whose name
 * isn't in `methodNames` goes unreported here.
 */
export const methods: Required<BridgeMethods> = {
  ...navigationMethods,
  ...popinMethods,
  ...overlayMethods,
  ...fileMethods,
  ...customerMethods,
  ...deviceMethods,
  ...trackingMethods,
  ...authenticationMethods,
  ...signatureMethods,
};
