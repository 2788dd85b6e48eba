/*
 * Turns the code of a signature failure into the French sentence shown to the customer. The lookup
 * takes the first entry of `SENTENCES` that lists the code, then calls its function with the words
 * of the current application. A code that no entry lists gets the general message of a
 * `TechnicalError`, so the caller always has a text to show. Both tables stand below the function
 * that reads them, which works because they are read at the call, once the module has loaded.
 */
import { TechnicalError, type AppType } from '@zq/core';

/** Returns the sentence that tells a customer why they can't sign. */
export const getSignInfoUnavailabilityReason = (reason: string, appType: AppType): { message: string } => ({
  message:
    SENTENCES.find(({ reasons }) => reasons.includes(reason))?.sentence(APPLICATIONS[appType]) ??
    new TechnicalError().userFriendlyMessage,
});

/** Name of the authenticator in each application, and of the contact who advises its customers. */
const APPLICATIONS: Record<AppType, { pass: string; advisor: string }> = {
  PRI: { pass: "d'un Vigilo", advisor: 'agence' },
  PRO: { pass: "d'un Vigilo PRO", advisor: 'conseiller' },
  ENT: { pass: 'de Gardiq', advisor: "chargé d'affaires" },
  SAE: { pass: 'de Gardiq', advisor: "chargé d'affaires" },
};

/**
 * The text is a function because two of the sentences depend on the application. The others ignore
 * the argument.
 */
type Sentence = { reasons: string[]; sentence: (application: { pass: string; advisor: string }) => string };

/**
 * No code appears in two entries, so their order has no effect. If a code were repeated, the
 * earlier entry would win.
 */
const SENTENCES: Sentence[] = [
  {
    reasons: ['aucun_moyen', 'oob_non_enrole', 'oob_non_active', 'oob_non_souscrit', 'oob_non_activable'],
    // `pass` brings its own "de" or "d'un", so nothing may stand before it: `oob_non_active` with
    // `PRO` gives "Cette action nécessite l'activation d'un Vigilo PRO."
    sentence: ({ pass }) => `Cette action nécessite l'activation ${pass}.`,
  },
  {
    reasons: ['sign_interdite'],
    // "votre" suits both genders, so "agence" and "conseiller" both fit.
    sentence: ({ advisor }) =>
      `Vous ne pouvez actuellement pas valider cette opération en ligne. Veuillez vous rapprocher de votre ${advisor}.`,
  },
  {
    reasons: ['csa_bloque', 'seuil_global_csa'],
    sentence: () => 'Suite à la saisie successive de Codes Sécurité erronés, votre demande a été annulée.',
  },
  {
    reasons: ['csa_expire'],
    sentence: () => "Le Code Sécurité saisi n'est plus valide. Merci de bien vouloir renouveler l'opération.",
  },
  {
    reasons: ['csa_non_trouve'],
    sentence: () =>
      'Le service est momentanément indisponible. Merci de bien vouloir renouveler votre demande de Code Sécurité.',
  },
  {
    reasons: ['csa_deja_utilise'],
    // Unlike `csa_expire`, this asks for a new code, not for a new operation.
    sentence: () =>
      "Le Code Sécurité saisi n'est plus valide. Merci de bien vouloir renouveler votre demande de Code Sécurité.",
  },
  {
    reasons: ['ts_non_active'],
    sentence: () =>
      "Votre numéro de téléphone sécurité n'est pas activé pour cette opération. Nous vous invitons à saisir votre code d'activation.",
  },
  {
    reasons: ['ts_non_enrole'],
    sentence: () =>
      "Vous n'avez pas de numéro de téléphone sécurité déclaré. Votre transaction ne peut pas aboutir.",
  },
  {
    reasons: ['ts_blackliste'],
    sentence: () => 'Le service est momentanément indisponible. Merci de bien vouloir nous en excuser.',
  },
];
