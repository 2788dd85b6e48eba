/**
 * Holds the French wording of the card screens and picks the wording that depends on a card's
 * state. Apart from one numeric threshold, the constants are plain text, and three functions
 * choose among them: by type of alert, by closing day or by percentage of the ceiling used. Each
 * result depends only on the argument, so the functions can be called at any time and in any
 * order.
 */
export const EUR = ' €';
export const GERER_MON_PLAFOND = 'Gérer mon plafond';
export const PLAFOND_PAIEMENT = 'Plafond de paiement';
export const PLAFOND_PAIEMENT_EXCEPTIONNEL = 'Plafond de paiement exceptionnel';
export const UTILISE = 'Utilisé : ';
export const RESTANT = 'Restant : ';
export const AUGMENTER = 'Augmenter';
export const INFOBULLE_UTILISE =
  "Ce montant inclut vos paiements par carte et les transactions qui ont été garanties avec votre carte (ex. : prépaiement à une station service, caution pour la location d'une voiture, etc.)";
export const INFOBULLE_RESTANT =
  'Ce montant est indépendant du solde de votre compte et de votre éventuelle autorisation de découvert.';
/** Percentage of the payment ceiling from which the customer is warned. */
export const PAYMENTCEILING_THRESHOLD = 80;
export const SUR_7_JOURS = 'sur 7 jours glissants';
export const MODIFIER = 'Modifier';
export const MODIFIER_PLAFOND_RETRAIT = 'Modifier le plafond de retrait';
export const LIENS_UTILES = 'Liens utiles';
export const DATE_ARRETE = "Date d'arrêté: ";
export const ENCOURS_CARTE = 'Encours carte';
export const RETRAIT_DONT = 'Dont :';
export const PLAFOND_BIENTOT_ATTEINT = 'Plafond bientôt atteint';
export const PLAFOND_ATTEINT = 'Plafond atteint';
export const CARTE_PAS_ACTIVE = "Votre carte n'est pas encore activée";
export const POUR_ACTIVER_CARTE =
  "Pour activer votre carte, il vous suffit d'effectuer un retrait ou un paiement avec saisie de votre code secret (hors achat en ligne).";
export const CONSULTER_MON_CODE = 'Consulter mon code';
export const EN_SAVOIR_PLUS = 'En savoir plus';
export const DECOUVRIR = 'Découvrir';
export const ACTIVATION_CARTE_TITLE = 'Activer ma carte par un achat';
export const VOTRE_CARTE_NON_ACTIVEE_TITLE = "Votre carte n'est pas encore \n activée\n";
export const ACTIVER_MA_CARTE_TITLE = 'Activer ma carte';
export const ACTIVATION_CARTE_DESCRIPTION =
  'Vous pouvez activer votre carte bancaire en effectuant un paiement ou retrait avec votre code secret (hors achats en ligne).';

type ActivationMessage = {
  title: string;
  text: string;
  buttonType: 'primary' | 'dark-outline';
  buttonLabel: string;
};

/**
 * Partial makes the result of a lookup possibly undefined for the compiler, so getMessageProps has
 * to supply a fallback for alert types that have no entry here.
 */
const activationMessages: Partial<Record<string, ActivationMessage>> = {
  'activation-carte': {
    title: VOTRE_CARTE_NON_ACTIVEE_TITLE,
    text: '',
    buttonType: 'primary',
    buttonLabel: ACTIVER_MA_CARTE_TITLE,
  },
  'activation-carte-pin': {
    title: ACTIVATION_CARTE_TITLE,
    text: ACTIVATION_CARTE_DESCRIPTION,
    buttonType: 'dark-outline',
    buttonLabel: CONSULTER_MON_CODE,
  },
};

/** Returns the message for a card that isn't activated. */
export const getMessageProps = (alertType = ''): ActivationMessage =>
  activationMessages[alertType] ?? {
    title: CARTE_PAS_ACTIVE,
    text: POUR_ACTIVER_CARTE,
    buttonType: 'primary',
    buttonLabel: CONSULTER_MON_CODE,
  };

/** Returns the day on which the month of a deferred-debit card ends. */
export const getJourEcheanceInfo = (day?: number): string => {
  // Only these three days have their own wording. A missing day becomes 0, which isn't in the map,
  // so it gives 'Fin du mois', just as 15 or 31 does.
  const days = new Map([
    [1, '1er du mois'],
    [10, '10 du mois'],
    [20, '20 du mois'],
  ]);
  return `${DATE_ARRETE} ${days.get(day ?? 0) ?? 'Fin du mois'}`;
};

/**
 * Returns undefined when there is nothing to warn about. For example, 79.9 gives undefined, 80 and
 * 99.9 give PLAFOND_BIENTOT_ATTEINT, and 100 or 120 gives PLAFOND_ATTEINT.
 */
export const getNoteCeilingReached = (percentage?: number): string | undefined => {
  // The negated comparison also stops NaN, for which every comparison is false. Written as "below
  // the threshold", the test would let NaN through, and the last line would report a reached
  // ceiling.
  if (percentage === undefined || !(percentage >= PAYMENTCEILING_THRESHOLD)) {
    return undefined;
  }
  return percentage < 100 ? PLAFOND_BIENTOT_ATTEINT : PLAFOND_ATTEINT;
};

/** Screen readers announce this for the disabled controls of a stopped card. */
export const STATUS_DISABLED = 'Le statut de la carte est désactivé';
