import { withoutBlanks } from '@zq/core';
import type { WebContextMenu } from '../WebViewHeader';
import type { BridgeCall } from './BridgeCall';
import { toText } from './toText';

type Parameters = BridgeCall['parameters'];

/**
 * True if a text can be the title of the screen. Pages of the sign-in all send "Connexion", which names no
 * screen.
 */
export const isTitle = (libelle: unknown): libelle is string =>
  typeof libelle === 'string' && libelle.trim() !== '' && libelle !== 'Connexion';

/**
 * Returns the menu that a page wants for its screen. `answer` gets the position of the chosen entry, starting
 * at 1.
 */
export const contextMenuOf = (
  parameters: Parameters,
  answer: (position: number) => void,
): WebContextMenu | undefined => {
  const { rubriques } = parameters;
  return 'titre' in parameters && Array.isArray(rubriques)
    ? {
        ...parameters,
        rubriques: rubriques.map((titre, index) => ({
          titre: toText(titre),
          action: () => answer(index + 1),
        })),
      }
    : undefined;
};

/** Returns the transfer that a page wants to renew, with the amount as a number, and all else as a text. */
export const renewalOf = (parameters: Parameters) => ({
  idPrestationEmetteur: toText(parameters.idPrestationEmetteur),
  idPrestationBeneficiaire: toText(parameters.idPrestationBeneficiaire),
  montantVirement: readAmount(parameters.montantVirement),
  motifVirement: toText(parameters.motifVirement),
  paymentReference: toText(parameters.paymentReference),
});

/** Number without a sign or an exponent, such as "1234.5". */
const PLAIN_NUMBER = /^\d+(?:\.\d+)?$/;

/**
 * Returns an amount in euros, or null if it can't be read. Pages send it as the bank does, which is a whole
 * number and the count of its decimals, or as a number or a text, such as "1 234,50".
 */
const readAmount = (sent: unknown): number | null => {
  const montant = sent as { valeurMontant?: unknown; codeDecimalisation?: unknown } | null | undefined;
  const written = toText(typeof sent === 'object' ? montant?.valeurMontant : sent);
  const digits = withoutBlanks(written).replace(',', '.');
  const amount = Number(digits) / 10 ** Number(montant?.codeDecimalisation ?? 0);
  const isInCents = Math.round(amount * 100) / 100 === amount;
  return PLAIN_NUMBER.test(digits) && isInCents ? amount : null;
};
