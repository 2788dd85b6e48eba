/** What changes the character before it: accents, looks, skin tones, the parts of a regional flag. */
const MODIFIER =
  '(?:[\\u0300-\\u036f]|[\\u20d0-\\u20ff]|[\\ufe00-\\ufe0f]|[\\u{1f3fb}-\\u{1f3ff}]|[\\u{e0020}-\\u{e007f}])';
const FLAG = '[\\u{1f1e6}-\\u{1f1ff}]{2}';

const CHARACTER = new RegExp(`(?:${FLAG}|.)${MODIFIER}*(?:\\u200d.${MODIFIER}*)*`, 'gsu');

/** As the customer sees them: an emoji is one character, whatever it is made of. */
export const countCharacters = (text: string): number => text.match(CHARACTER)?.length ?? 0;
