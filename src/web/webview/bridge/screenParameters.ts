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

/**
 * Returns the parameters of a renewed transfer, with the amount as a number. Pages send it as the bank does:
 * a whole number and the count of its decimals.
 */
export const renewalOf = (parameters: Parameters): Parameters => {
  const { montantVirement } = parameters;
  if (typeof montantVirement !== 'object' || montantVirement === null) {
    return parameters;
  }
  const { valeurMontant, codeDecimalisation } = montantVirement as Parameters;
  return { ...parameters, montantVirement: Number(valeurMontant) / 10 ** Number(codeDecimalisation ?? 0) };
};
