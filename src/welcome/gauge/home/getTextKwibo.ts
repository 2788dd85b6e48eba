/**
 * Picks one of these questions with equal chance at each call, so two calls in a row can give the
 * same one. `Math.random()` stays below 1, so with 15 questions the index runs from 0 to 14.
 */
const QUESTIONS = [
  'Quel est mon RIB ?',
  'Où trouver mon dernier relevé de compte ?',
  'Quels sont les horaires de mon agence ?',
  'J’ai un problème avec ma carte',
  'Je veux souscrire à un crédit',
  'Ai-je atteint mon plafond de paiement ?',
  "Je veux une attestation d'assurance",
  'J’ai un problème avec mon Vigilo',
  'Comment puis-je payer en ligne ?',
  'Faire un virement à ma fille',
  'Comprendre les frais sur mon relevé',
  'Quoi faire en cas de déménagement ?',
  'Quel est mon découvert autorisé ?',
  'Quand est mon prochain RDV ?',
  'Comment ajouter un bénéficiaire ?',
];

/** Returns a random example of a question that the assistant answers. */
export const getTextKwibo = (): string => QUESTIONS[Math.floor(Math.random() * QUESTIONS.length)];
