import { parseHtml } from '@zq/core';

/** Elements that the bank can put into an operation's description, by their identifiers. */
export const oobIdsEnums = {
  parameters: 'PARAMETRES',
  valide: 'VALIDE',
  annule: 'ANNULE',
  signale: 'SIGNALE',
  messagePreventionFraud: 'MESSAGE_PREVENTION',
  validerLibelle: 'VALIDER_LIBELLE',
  annulerLibelle: 'ANNULER_LIBELLE',
} as const;

/** What the description holds for the rest of the way. */
export type ContextBlocks = {
  /** Documents to show after an approval, a refusal and the report of a fraud. */
  VALIDE?: string;
  ANNULE?: string;
  SIGNALE?: string;
  /** As it was written. */
  MESSAGE_PREVENTION?: string;
  /** Of the two buttons. */
  VALIDER_LIBELLE?: string;
  ANNULER_LIBELLE?: string;
};

/** The bank suspects that somebody talks the customer into an operation when it writes exactly this. */
export const oobMessagePreventionElement = {
  MESSAGE_PREVENTION: '<div id="MESSAGE_PREVENTION">MSG_MEFIANCE_APPEL_CONSEILLER_V2</div>',
};

export const extract3DSMessagesService = (html?: string): ContextBlocks | undefined => {
  if (!html) {
    return undefined;
  }
  const page = parseHtml(html);
  // A style of the page's head is meant for the page alone.
  const style = page.findByTag('body')?.findByTag('style')?.outerHtml;
  const read = (id: string) => page.findById(id);
  return {
    VALIDE: concatWithStyle(style, read(oobIdsEnums.valide)?.outerHtml),
    ANNULE: concatWithStyle(style, read(oobIdsEnums.annule)?.outerHtml),
    SIGNALE: concatWithStyle(style, read(oobIdsEnums.signale)?.outerHtml),
    // A stranger's element of the same name comes first, and must not hide that the bank warns of them.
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

/** The buttons keep their usual names where a stranger's text would have the customer press the wrong one. */
const withoutOpposite = (label: string | undefined, opposite: RegExp): string | undefined =>
  label && opposite.test(label) ? undefined : label;

/** Makes a document of its own out of one block. */
export const concatWithStyle = (style?: string, block?: string): string | undefined =>
  block &&
  `<html><head><meta name="viewport" content="width=device-width,initial-scale=1"></head><body>${style ?? ''}${block}</body></html>`;
