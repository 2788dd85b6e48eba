import type { WebContextMenu } from '../WebViewHeader';
import type { BridgeCall } from './BridgeCall';
import { toText } from './toText';

type Parameters = BridgeCall['parameters'];

/** Pages of the sign-in send the one title that names no screen. */
export const isTitle = (libelle: unknown): libelle is string =>
  typeof libelle === 'string' && libelle.trim() !== '' && libelle !== 'Connexion';

/** The menu that a page gives its screen; whoever answers is told the position of the entry, counted from 1. */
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

/** Pages give the amount as they got it from the bank: a whole number and how many of its digits are decimals. */
export const renewalOf = (parameters: Parameters): Parameters => {
  const { montantVirement } = parameters;
  if (typeof montantVirement !== 'object' || montantVirement === null) {
    return parameters;
  }
  const { valeurMontant, codeDecimalisation } = montantVirement as Parameters;
  return { ...parameters, montantVirement: Number(valeurMontant) / 10 ** Number(codeDecimalisation ?? 0) };
};
