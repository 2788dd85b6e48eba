import { parseHtml } from '@zq/core';

/** Identifiers of the elements that the bank can put into the description of an operation. */
export const oobIdsEnums = {
  parameters: 'PARAMETRES',
  valide: 'VALIDE',
  annule: 'ANNULE',
  signale: 'SIGNALE',
  messagePreventionFraud: 'MESSAGE_PREVENTION',
  validerLibelle: 'VALIDER_LIBELLE',
  annulerLibelle: 'ANNULER_LIBELLE',
} as const;

/** Parts of a description that show later, or in another place. */
export type ContextBlocks = {
  /** Documents to show after an approval, a refusal and the report of a fraud. */
  VALIDE?: string;
  ANNULE?: string;
  SIGNALE?: string;
  /** Source of the element. */
  MESSAGE_PREVENTION?: string;
  /** Labels of the two buttons. */
  VALIDER_LIBELLE?: string;
  ANNULER_LIBELLE?: string;
};

/** Element that the bank writes if it suspects that somebody is talking the customer into the operation. */
export const oobMessagePreventionElement = {
  MESSAGE_PREVENTION: '<div id="MESSAGE_PREVENTION">MSG_MEFIANCE_APPEL_CONSEILLER_V2</div>',
};

export const extract3DSMessagesService = (html?: string): ContextBlocks | undefined => {
  if (!html) {
    return undefined;
  }
  const page = parseHtml(html);
  // A style in the head is only for the page as a whole.
  const style = page.findByTag('body')?.findByTag('style')?.outerHtml;
  const read = (id: string) => page.findById(id);
  return {
    VALIDE: concatWithStyle(style, read(oobIdsEnums.valide)?.outerHtml),
    ANNULE: concatWithStyle(style, read(oobIdsEnums.annule)?.outerHtml),
    SIGNALE: concatWithStyle(style, read(oobIdsEnums.signale)?.outerHtml),
    // Text of a merchant can contain an element with the same identifier before the bank's own. It must not
    // hide the bank's warning.
    MESSAGE_PREVENTION: html.includes(oobMessagePreventionElement.MESSAGE_PREVENTION)
      ? oobMessagePreventionElement.MESSAGE_PREVENTION
      : read(oobIdsEnums.messagePreventionFraud)?.outerHtml,
    VALIDER_LIBELLE: withoutOpposite(read(oobIdsEnums.validerLibelle)?.text.trim(), REFUSING),
    ANNULER_LIBELLE: withoutOpposite(read(oobIdsEnums.annulerLibelle)?.text.trim(), ACCEPTING),
  };
};

const REFUSING =
  /refus|annul|rejet|bloqu|emp[eê]ch|stop|fraud|signal|abandon|retour|ferm|quitt|\bnon\b|\bpas\b/i;
const ACCEPTING = /accept|valid|confirm|approuv|autoris|pay|continu|poursui|d['’]accord|\boui\b/i;

/**
 * Returns the label, or undefined if it means the opposite of its button. The button then keeps its usual
 * name. Otherwise, text of a merchant could make the customer press the wrong one.
 */
const withoutOpposite = (label: string | undefined, opposite: RegExp): string | undefined =>
  label && opposite.test(label) ? undefined : label;

/** Returns a document that contains only this block. */
export const concatWithStyle = (style?: string, block?: string): string | undefined =>
  block &&
  `<html><head><meta name="viewport" content="width=device-width,initial-scale=1"></head><body>${style ?? ''}${block}</body></html>`;
