/*
 * Builds a complete HTML test page as a string for each row of a table, once when the module
 * loads, and exports the pages under the names of the rows. A row holds only what differs from the
 * defaults: the fields of the form, the functions through which the page receives a result, and
 * notes on the expected values. `template` turns it into a page whose script reads the fields on
 * submit and passes the method name and one text of parameters to `native_interaction_method`.
 * BridgeTester uses the same keys to rename or leave out pages, so a renamed row must be renamed
 * there too.
 */
import { template, type BridgeTemplateSpec } from './template';

/** Description of a test page. Without `method`, the page calls the method with the name of its row. */
type Row = Partial<BridgeTemplateSpec>;

/**
 * The form of `params` decides the text that is sent. In a list, a string makes an empty input, a
 * record with a text makes an input filled with it, and a record with a list makes a select that
 * begins with an empty choice. Only the first key of such a record is read, so it must hold just
 * one. In `ouvrirPopinV2`, the values INFO, true, hi and [] give
 * {"typepopin":"INFO","isMessageB64":"true","message":"hi","boutons":[]}, so true arrives as a
 * string. A plain record, as in `partnerTrackClick`, or the sole name 'Array' makes one field
 * whose trimmed text is sent as it is.
 */
const templates = {
  appelerTelephone: { params: ['numero'] },
  authentification: {
    params: ['chgtnivauth'],
    callbackSuccess: 'authentificationReussie',
    callbackError: 'authentificationEchec',
    helper: ['ex chgtnivauth :', '{"cible":"300","list_proc":[{"priorite":"1","type_proc":"authniv2"}]}'],
  },
  changementMotDePasse: {},
  closeLoader: { callbackSuccess: 'closeLoaderSuccess' },
  debranchement: {
    params: [
      'DEB_idview',
      'DEB_withNavigationControls',
      { DEB_typeRequest: ['POST', 'GET'] },
      { DEB_back: ['accueil', 'appelant'] },
      'DEB_url',
      'DEB_viewParams',
      'DEB_withHeader',
      'xtor',
    ],
  },
  downloadDocument: { params: ['url'] },
  ecrireMessage: {},
  endWebview: {},
  getDeviceInfo: { callbackSuccess: 'callback_getDeviceInfo', callbackError: 'callback_getDeviceInfoError' },
  getDroits: { callbackSuccess: 'callback_getDroits' },
  getPendingApplePassesInfo: {
    params: ['passSerialNumber'],
    callbackSuccess: 'callback_getPendingApplePassesInfoSuccess',
    callbackError: 'callback_getPendingApplePassesInfoError',
  },
  getProfilTiers: { callbackSuccess: 'callback_getProfilTiers' },
  getSasObject: { method: 'GETSASObject', callbackSuccess: 'callback_getProfilTiers' },
  getTrackingContextData: {
    callbackSuccess: 'getTrackingContextDataSuccess',
    callbackError: 'getTrackingContextDataError',
  },
  home: {},
  initBarreNavigation: { params: ['libelle', 'urlRetour'] },
  invaliderCache: {},
  marquerClick: { params: ['clic', 's2', 'action'] },
  marquerPage: { params: ['page', 's2'] },
  menuContextuel: {
    params: ['rubriques', 'titre'],
    helper: ['exp params :', '{"rubriques":["Questions fréquentes"],"titre":"Mes documents"}'],
  },
  openNotificationsSettings: {},
  ouvrirNavigateur: { params: ['url'] },
  ouvrirPDF: { params: ['url'] },
  ouvrirPopin: {
    params: [{ typeMessage: ['INFO', 'ERR', 'CONFIRM'] }, 'libelleBouton1', 'libelleBouton2', 'texteMessage'],
  },
  ouvrirPopinV2: {
    params: [
      { typepopin: ['INFO', 'ERROR', 'DIALOG'] },
      { isMessageB64: ['true', 'false'] },
      'message',
      'boutons',
    ],
    helper: ['ex boutons :', '[{"label":"hello","color":"G"}]'],
  },
  partagerVirement: { params: ['message'] },
  partnerTrackClick: {
    params: {
      partner: 'partenaire-de-test',
      event_name: 'clic-sur-retour-a-l-accueil',
      page_category_1: 'wero',
      page_category_2: 'virements',
      page_category_3: '',
      page_field_1: 'page_field_1',
      page_field_2: 'page_field_2',
      page_field_3: '',
      page_name: 'confirmation',
      page_type: 'page_type',
    },
  },
  partnerTrackScreen: {
    params: {
      partner: 'partenaire-de-test',
      page_category_1: 'autres',
      page_category_2: 'parametres',
      page_category_3: '',
      page_field_1: 'page_field_1',
      page_field_2: 'page_field_2',
      page_field_3: '',
      page_name: 'compte-et-jauge',
      page_type: 'gestion-ecran',
      page_error_code: '',
      page_error_label: '',
    },
  },
  priseDeVue: {},
  priseRDVCalendrier: { params: ['titre', 'lieu', 'descriptif', 'datedebut', 'datefin', 'datealarme'] },
  recupererImage: {},
  rejeuParcours: {},
  renouvelerVirementPonctuel: {
    params: ['idPrestationEmetteur', 'idPrestationBeneficiaire', 'montantVirement', 'motifVirement'],
    helper: [
      'exp montantVirement :',
      '{"codeDecimalisation":"2","codeDevise":"EUR","valeurMontant":"41267"}',
    ],
  },
  rotationPleinEcranTpl: {
    method: 'rotationPleinEcran',
    params: ['rotationBool', 'pleinEcranBool', 'paysageForceBool', 'closeButtonVisible'],
    callbackSuccess: 'closePleinEcranSucces',
  },
  screenshot: { params: ['isAllowed'] },
  selectionnerImage: {
    params: ['Array'],
    callbackSuccess: 'priseDeVueSuccess',
    callbackError: 'priseDeVueEchec',
    helper: ['Example of expected params :', '["cameraRollWithCaptiva","cameraWithCaptiva","document"]'],
  },
  setEpiEnrolledOnDevice: { params: ['value'], callbackSuccess: 'callbackSetEpiEnrolledOnDevice' },
  setWeroEnrolledOnDevice: { params: ['value'], callbackSuccess: 'callbackSetWeroEnrolledOnDevice' },
  showDatePicker: { params: ['datePre', 'dateMin', 'dateMax'], callbackSuccess: 'callback_showDatePicker' },
  showDetailPendingTransactions: {},
  signature: {
    params: [{ action_level: ['50', '100', '200'] }, 'b64_jeton_transaction', 'titre', 'texte', 'sas_prefix'],
    callbackSuccess: 'signatureReussie',
    callbackError: 'signatureEchec',
    helper: ['action_level is mandatory'],
  },
  signatureCv: {
    params: ['titre', 'texte'],
    callbackSuccess: 'signatureCvReussie',
    callbackError: 'signatureCvEchec',
    helper: ['Le titre sert quand il n’y a pas de texte, et le texte s’écrit en HTML.'],
  },
  kwiboAction: { params: ['type'], helper: ['exemple :', '{"type":"SHOW_BADGE"}', '{"type":"HIDE_BADGE"}'] },
  tableauDeBord: {},
  tagMesureAudience: { params: ['type', 's2', 'rub', 'subRub'] },
  typeCamera: {},
  typeConnexion: {},

  // Codes by SMS
  getAppHash: { callbackSuccess: 'callback_getAppHashSuccess', callbackError: 'callback_getAppHashFailure' },
  startSmsRetriever: {
    callbackSuccess: 'callback_startSmsRetrieverSuccess',
    callbackError: 'callback_startSmsRetrieverFailure',
  },

  // The phone as authenticator
  activerVigilo: {
    callbackSuccess: 'callback_activerVigiloSuccess',
    callbackError: 'callback_activerVigiloEchec',
  },
  annulerEnrolement: { callbackSuccess: 'annulerEnrolementReussie' },
  estEnrole: { callbackSuccess: 'estEnroleReussie' },
  getIdSSE: { callbackSuccess: 'getIdSSEReussie' },
  getJetonActivation: { callbackSuccess: 'getJetonActivationReussie', callbackError: 'gestionErreurSdkOOB' },
  getNomTerminal: { callbackSuccess: 'getNomTerminalReussie', callbackError: 'gestionErreurSdkOOB' },
  getStatutActivation: {
    callbackSuccess: 'getStatutActivationReussie',
    callbackError: 'gestionErreurSdkOOB',
  },
  initEnrolement: { callbackSuccess: 'initEnrolementReussie', callbackError: 'gestionErreurSdkOOB' },
  setCodeActivation: {
    params: ['valeur'],
    callbackSuccess: 'setCodeActivationReussie',
    callbackError: 'gestionErreurSdkOOB',
  },
  setJetonActivation: { params: ['valeur'], callbackSuccess: 'setJetonActivationReussie' },
  setNomTerminal: {
    params: ['valeur'],
    callbackSuccess: 'setNomTerminalReussie',
    callbackError: 'gestionErreurSdkOOB',
  },
  signatureOOBV: {
    params: ['transactionId'],
    callbackSuccess: 'signatureOOBVReussie',
    callbackError: 'signatureOOBVEchec',
  },
} as const satisfies Record<string, Row>;

/**
 * The names stay literal because `satisfies` checks the rows without widening the table. With an
 * annotation as Record<string, Row>, this type would be string, and a mistyped name would compile.
 * Object.fromEntries returns plain string keys, so the cast below puts the names back. While the
 * pages are built, the row is spread last so that it wins over the defaults: the empty row `home`
 * calls home and sends {}, whereas `getSasObject` keeps its key but calls GETSASObject. Callbacks
 * that a row leaves out become dummySuccess and dummyError in `template`.
 */
type TemplateName = keyof typeof templates;

/**
 * Developers' test pages, each for one method that web pages can call. Some of these methods no longer exist.
 */
export const bridgeTemplates = Object.fromEntries(
  Object.entries<Row>(templates).map(([method, row]) => [method, template({ method, params: [], ...row })]),
) as Record<TemplateName, string>;
