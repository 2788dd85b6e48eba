/** Texts of the screens about beneficiaries. */
export const BeneficiaryWording = {
  BENEFICIARY_IBAN: 'IBAN',
  BENEFICIARY_BIC_LABEL: 'BIC/SWIFT',
  BENEFICIARY_IBAN_BBAN: 'IBAN ou Numéro de compte',
  CONTINUE_BUTTON: 'Continuer',
  ABORT_BUTTON: 'Abandonner',
  CANCEL_BUTTON: 'Annuler',
  ADD_BENEF_BUTTON: 'Ajouter le bénéficiaire',
  COUNTRY_OF_BANK_BENEFICIARY: 'Pays de la banque du bénéficiaire',
  BIC_HELPER: '8 ou 11 caractères',
  BIC_PLACEHOLDER: 'XXXXXXXX',
  BENEFICIARY_NAME_LABEL: 'Nom et Prénom ou raison sociale',
  BENEFICIARY_NAME_PLACEHOLDER: 'Ex. : MARTIN Camille',
  LABEL_BENEFICIARY: 'Libellé personnalisé',
  LABEL_BENEFICIARY_PLACEHOLDER: 'Ex. : J-F',
  LABEL_BENEFICIARY_HELPER: 'Sans libellé, seuls le nom et prénom du bénéficiaire apparaîtront',
  OTHER_CURRENCY_TOGGLE: "Saisissez dès maintenant l'adresse\n de résidence de votre bénéficiaire",
  OTHER_CURRENCY_TITLE: "Un virement prévu dans une autre devise que l'euro ?",
  ADDRESS_LABEL: 'Adresse',
  ADDRESS_LABEL_LEGACY: 'Adresse postale',
  TRACK_NUMBER: 'Numéro',
  STREET_NAME: 'Nom de la voie',
  ZIP_CODE: 'Code postal',
  RECOMMENDED: ' (Recommandé)',
  TRACK_NUMBER_PLACEHOLDER: 'Ex. : 250',
  STREET_NAME_PLACEHOLDER: 'Ex. : Avenue Laval',
  ZIP_CODE_PLACEHOLDER: 'Ex. : 11290',
  COUNTRY_SUB_DIVISION_PLACEHOLDER: 'Ex. : Quebec',
  CITY_LABEL: 'Ville',
  COUNTRY_SUB_DIVISION: 'Province',
  CITY_PLACEHOLDER: 'Ex. : Montreal',
  COUNTRY_ADDRESS_LABEL: 'Pays',
  PERSONAL_INFO_TITLE: 'Informations personnelles',
  IDENTITY_OF_THE_BENEFICIARY: 'Identité du bénéficiaire',
  BENEFICIARY_ADDRESS: 'Adresse du bénéficiaire',
  DATA_BANK_TITLE: 'Coordonnées bancaires',
  PERSONAL_INFO_MESSAGE:
    "La Banque n'assure pas de contrôle de concordance entre l'identité du bénéficiaire et l'IBAN fourni. Les informations relatives à votre bénéficiaire doivent être complètes et correctes afin que le virement soit effectué.",
  BANK_NAME_LABEL: 'Nom de la banque',
  BACK_TO_LIST: 'Retourner à la liste',
  MAKE_TRANSFER: 'Faire un virement',
  ABORT_CONFIRMATION_MESSAGE: 'Êtes-vous sûr de vouloir abandonner ?',
  ADDING_BENEF_SUCCESS: 'Bénéficiaire ajouté le ',
  ADD_BENEFICIARY_FRAUD_VIGILANCE_TITLE: 'Vigilance Fraude',
  ADD_BENEFICIARY_FRAUD_VIGILANCE_DESCRIPTION:
    "Si vous n'êtes pas à l'initiative de cette opération, cliquez sur Abandonner.",
} as const;

/**
 * Messages that the schemas attach to their rules. Some texts state a limit that is set in a rule,
 * such as 2 and 34 characters for the IBAN or 8 and 11 for the BIC, so both have to change
 * together. `MOST_FOUR_SIGNIFICANT_CHARACTERS_ALLOWED` belongs to a minimum: "a-b-c" has three
 * letters and gets the message, "a-b-c-d" has four and passes. Two messages have a second use:
 * `FIELD_MANDATORY` also appears for a city without any letter or digit, and
 * `NUMBER_ACCOUNT_LENGTH` also for an empty IBAN.
 */
export const InputTextValidationMessage = {
  FIELD_MANDATORY: 'Ce champ est obligatoire.',
  NUMBER_ACCOUNT_LENGTH: 'Veuillez saisir au moins 2 caractères.',
  NUMBER_MAX_ACCOUNT_LENGTH: 'Le champ doit contenir 34 caractères maximum.',
  ADDRESS_LENGTH_ISO: 'Veuillez saisir le numéro et le nom complet de la voie.',
  NAME_LENGTH: 'Veuillez saisir le nom et prénom du bénéficiaire.',
  ALPHANUMERIC_CHARACTERS_ALLOWED_NUMBER_ACCOUNT:
    'Veuillez ne saisir que des caractères numériques et alphabétiques (sans accent).',
  MOST_FOUR_SIGNIFICANT_CHARACTERS_ALLOWED:
    'Ce champ doit comporter au moins quatre caractères significatifs',
  BIC_LENGTH: 'Le code BIC/SWIFT saisi est incorrect. Il doit être composé de 8 ou 11 caractères.',
  ALPHANUMERIC_CHARACTERS_ALLOWED:
    "Seuls les caractères alphanumériques (sans accent) et les caractères suivants : /-?:().,'+ sont autorisés.",
} as const;

/**
 * Formats an account number, such as "FR76 3000 4000 …". A space follows each complete group of four, even
 * the last one.
 */
export const formatNumberAccount = (text?: string | number | null): string =>
  String(text ?? '').replaceAll(/.{4}/gs, (group) => `${group} `);
