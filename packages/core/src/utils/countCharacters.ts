/**
 * Characters that change the one before them: accents, variants, skin tones, and the
 * parts of a regional flag.
 */
const MODIFIER =
  '(?:[\\u0300-\\u036f]|[\\u20d0-\\u20ff]|[\\ufe00-\\ufe0f]|[\\u{1f3fb}-\\u{1f3ff}]|[\\u{e0020}-\\u{e007f}])';
const FLAG = '[\\u{1f1e6}-\\u{1f1ff}]{2}';

const CHARACTER = new RegExp(`(?:${FLAG}|.)${MODIFIER}*(?:\\u200d.${MODIFIER}*)*`, 'gsu');

/** Counts characters as the customer sees them. An emoji is one, however many parts it has. */
export const countCharacters = (text: string): number => text.match(CHARACTER)?.length ?? 0;
