/*
 * Turns error codes into French messages for the customer. An application first calls
 * `configureErrorMessages` with its type and the title of its approval service, and gets back a
 * function from code to text. That function looks the code up in one map, whose entries are ready
 * texts or functions that insert the title, the number of phones or the person to contact.
 */
import type { AppType } from '@zq/core';
import { ErrorCode } from './ErrorCode';

/** Name under which each application presents the approval on a phone. */
export const vigiloTitles: Readonly<Partial<Record<string, string>>> = {
  PRI: 'Vigilo',
  PRO: 'Vigilo PRO',
  ENT: 'Gardiq',
  SAE: 'Gardiq',
} satisfies Record<AppType, string>;

type Wording = { appType: AppType; vigiloTitle: string };
/**
 * A function is needed only where the text depends on the application. The lookup tells the two
 * kinds apart with `typeof`.
 */
type Message = string | ((wording: Wording) => string);

/**
 * The caller passes the title itself; it isn't looked up in `vigiloTitles`. The returned function
 * reads `messages`, a constant declared further down, so it can run only once this module has
 * loaded.
 */
export const configureErrorMessages =
  (appType: AppType, vigiloTitle: string) =>
  (code?: string | null): string => {
    // Null and undefined are looked up as an empty key. A code without an entry gets this general
    // text, so the result is a string for unknown codes too.
    const message = messages.get(code ?? '') ?? 'Le service est momentanément indisponible.';
    return typeof message === 'string' ? message : message({ appType, vigiloTitle });
  };

/** Highest number of active phones, if it isn't 2. In companies, more people approve operations. */
const MOST_PHONES: Partial<Record<AppType, number>> = { ENT: 5 };

/**
 * Complete by type: a new application type doesn't compile until it has a contact here. In
 * `MOST_PHONES`, a missing type is allowed and means 2.
 */
const advisors: Record<AppType, string> = {
  PRI: 'Conseiller Client',
  PRO: 'Conseiller PRO',
  ENT: 'administrateur',
  SAE: 'administrateur',
};

/**
 * Serves two codes. For ENT with the title Gardiq, it speaks of 5 accès Gardiq and of the
 * administrateur; for PRI, of 2 and of the Conseiller Client.
 */
const getMaxEnrolReached = ({ appType, vigiloTitle }: Wording) =>
  `Vous disposez déjà de ${MOST_PHONES[appType] ?? 2} accès ${vigiloTitle} actifs.\n\nAvant de poursuivre, vous devez préalablement désinstaller l’un d’entre eux.\n\nEn cas de difficulté, veuillez contacter votre ${advisors[appType]}.`;

const getErrorRevokedStatus = ({ vigiloTitle }: Wording) =>
  `Pour des raisons de sécurité, votre ${vigiloTitle} a été désactivé sur ce téléphone. \n\n\nPour continuer à valider vos opérations et vos achats Internet directement dans z'Idade, vous devez réactiver le ${vigiloTitle}.`;

/**
 * Used for `KO_PIN_MAX_TRY_REACHED` only. `ERROR_MAX_OTP_REACHED` has a fixed text of its own, so
 * a new wording must be made in both places.
 */
const getPinMaxTryReach = ({ vigiloTitle }: Wording) =>
  `Suite à la saisie successive de codes d'activations erronés, votre demande a été annulée. Nous vous invitons à renouveler la procédure d'activation de votre ${vigiloTitle}.`;

const getEnrolmentTimeout = ({ vigiloTitle }: Wording) =>
  `Votre connexion internet est trop lente. Nous vous invitons à renouveler la procédure d'activation de votre ${vigiloTitle}.`;

/**
 * The functions are stored uncalled, because type and title are known only at the lookup. If two
 * codes had the same value, the later entry would silently replace the earlier one.
 */
const messages: ReadonlyMap<string, Message> = new Map<string, Message>([
  [ErrorCode.ERROR_INCORRECT_OTP, 'Le code saisi est incorrect, veuillez réessayer.'],
  [ErrorCode.ERROR_MAX_OTP_REACHED, "Maximum d’essais de code d'activation atteint."],
  [ErrorCode.ERROR_EXPIRED_OTP, "Code d'activation expiré."],
  [ErrorCode.WARN_ALREADY_ENROL, 'Utilisateur déjà enrôlé sur un autre terminal'],
  [ErrorCode.WARNING_ACTIVATION_FAILURE, "Echec de l'enrôlement."],
  [ErrorCode.ACTIVATION_REQUIRED, 'Enrolement obligatoire'],
  [ErrorCode.ERROR_MAX_ENROL_REACHED, getMaxEnrolReached],
  [ErrorCode.UNAVAILIBILITY_REASON_OOB_MAX_ENROLE, getMaxEnrolReached],
  [ErrorCode.ERROR_INVALID_FORMAT_PIN, 'Code secret incorrect.'],
  [ErrorCode.ERROR_NETWORK, "Vous n'êtes pas connecté à Internet.\nVeuillez vérifier votre connexion."],
  [ErrorCode.ERROR_PIN_EXPIRED, 'Code pin expiré.'],
  [ErrorCode.ERROR_CHECKVERSION_FORCE, 'Une mise à jour obligatoire vous attends.'],
  [ErrorCode.ERROR_SERVER_MAINTENANCE, 'Le serveur est en cours de maintenance.'],
  [ErrorCode.ERROR_TIMEOUT, 'Le délai de validation a expiré. Votre opération n’a pas été exécutée.'],
  [
    ErrorCode.AUTHENT_ERROR_TIMEOUT,
    "Le délai de validation a expiré. La demande d'authentification n'a pas été exécutée.",
  ],
  [ErrorCode.ERROR_TECHNICAL, "Une erreur technique s'est produite."],
  [ErrorCode.ERROR_INVALID_CONTEXT_DATA, 'Donnée contextuelle incorrect.'],
  [ErrorCode.INVALID_PARAM, 'Paramètre invalide ou manquant.'],
  [ErrorCode.WARN_AUTH_REQUIRED, 'Demande confidentielle qui implique une authentification.'],
  [
    ErrorCode.ERROR_TRS_NOT_AVAILABLE,
    'Le service est momentanément indisponible. Merci de bien vouloir nous en excuser',
  ],
  [ErrorCode.ERROR_SECURITY_TRC, 'Empreinte du terminal non conforme'],
  [
    ErrorCode.ERROR_LOCKED_STATUS,
    'Le service est momentanément indisponible. Merci de bien vouloir nous en excuser.',
  ],
  [ErrorCode.ERROR_REVOKED_STATUS, getErrorRevokedStatus],
  [ErrorCode.KO_PIN_INCORRECT, 'Saisie incorrecte, veuillez réessayer.'],
  [ErrorCode.KO_PIN_MAX_TRY_REACHED, getPinMaxTryReach],
  [ErrorCode.UNAVAILIBILITY_REASON_OOB_TS_NON_ENROLE, "Votre numéro de téléphone n'est pas enregistré"],
  [
    ErrorCode.UNAVAILIBILITY_REASON_OOB_TS_NON_ACTIVE,
    "Votre numéro de téléphone enregistré n'est pas encore actif.",
  ],
  [ErrorCode.OOB_ENROLEMENT_TIMEOUT, getEnrolmentTimeout],
  [
    ErrorCode.OOB_ENROLEMENT_TABLET_DISABLED,
    "Veuillez activer le Vigilo sur un Smartphone pour continuer l'opération sur Tablette",
  ],
]);
