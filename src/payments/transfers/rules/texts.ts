/**
 * Holds the French texts that customers read about transfers and beneficiaries, grouped by use,
 * from hints for input fields to messages about orders. Nothing is computed here, and `as const`
 * keeps the texts of each group as literal, read-only types. The list of allowed characters
 * repeats the pattern in `isSpecialAlphanumeric`, so the two have to change together.
 */
export const InputTextValidationMessage = {
  ALPHANUMERIC_AND_SPECIAL_CHARACTERS_ALLOWED:
    "Seuls les caractères alphanumériques (sans accent) et les caractères suivants : /-?:().,'´’+ sont autorisés.",
  FIRSTNAME_AND_NAME: 'Veuillez saisir le nom et le prénom du bénéficiaire',
  ALPHANUMERIC_CHARACTERS_ALLOWED:
    'Veuillez ne saisir que des caractères numériques et alphabétiques (sans accent).',
  INCORRECT_NUMBER_CHARACTERS: 'Le nombre de caractères saisis est incorrect.',
} as const;

/** Despite their names, the first two are about the deletion of a beneficiary. */
export const ToastMessage = {
  SUCCESS_ADD_BENEFICIARY:
    'Votre bénéficiaire a été supprimé. Le bénéficiaire n’apparaît plus dans la liste.',
  FAILED_ADD_BENEFICIARY: "Votre bénéficiaire n'a pas pu être supprimé en raison d'une erreur technique.",
  SUCCESS_SAVE_GAUGE_SETTINGS: 'Vos modifications ont été enregistrées avec succès.',
  MSG_ADD_BENEFICIARY_CONFIRM_ABORT: "Nous vous confirmons l'abandon de l'ajout du bénéficiaire.",
} as const;

/**
 * `requireRight` shows this for each of its three rights, so the text has to stay general and
 * can't name one function.
 */
export const MSG_ACCES_VIREMENT_KO =
  "Vous n'avez pas la possibilité d'accéder à cette fonction. Veuillez prendre contact avec votre Conseiller.";

/**
 * Announces a redirection, so it needs an action that really opens the international transfer, as
 * the button of `vupriPopinVI` does.
 */
export const MSG_ACCESS_VIREMENT_INTERNATIONAL =
  'Vous avez sélectionné un bénéficiaire hors SEPA. Vous allez être redirigé vers le virement international.';

/** The two choices for the end of a permanent transfer. */
export const UntilDate = {
  UNTIL_FURTHER_NOTICE: "Jusqu'à nouvel ordre",
  END_DATE: 'Choisir une date de fin',
} as const;

/** Texts for the list of orders. */
export const MessagePopin = {
  sycaOrSvuKOTitle: 'Problème de chargement',
  sycaOrSvuKO: "Nous ne pouvons pas vous afficher l'intégralité de vos virements pour des raisons techniques",
  emptyList: "Vous n'avez pas effectué de virement ces 45 derniers jours.",
} as const;

/** Text for the details of a permanent transfer. */
export const MessageDetail = {
  modificationMsg:
    'Toute modification ou arrêt de votre virement sera prise en compte lors de votre prochaine échéance.',
} as const;
