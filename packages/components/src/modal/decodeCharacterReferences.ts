/**
 * Decodes character references, which the bank uses in its messages: "l&#39;op&eacute;ration" becomes
 * "l'opération".
 */
export const decodeCharacterReferences = (text: string): string =>
  text.includes('&') ? text.replace(REFERENCE, decode) : text;

/**
 * Exactly one group matches: hexadecimal digits, decimal digits or a name of two to eight
 * characters. The final semicolon is required, so "R&D" stays as it is. The flag `i` also admits
 * `&#X27;`.
 */
const REFERENCE = /&(?:#x([\da-f]{1,6})|#(\d{1,7})|([a-z][a-z\d]{1,7}));/gi;

const decode = (reference: string, hexadecimal?: string, decimal?: string, name?: string): string => {
  if (name) {
    // The lookup respects case: `Eacute` and `eacute` are different letters.
    return CHARACTERS[name] ?? reference;
  }
  const code = hexadecimal ? Number.parseInt(hexadecimal, 16) : Number(decimal);
  // `&#x27;` gives 39, an apostrophe. Seven decimal digits can exceed the last code point, for
  // which `fromCodePoint` would throw, so such a reference stays as written, as does `&#0;`.
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : reference;
};

/**
 * The position of a name gives its code: `nbsp` is 160 and `eacute`, 73 places later, is 233.
 * Inserting or removing a name would shift all that follow.
 */
const FROM_160_ON =
  'nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn sup2 sup3 ' +
  'acute micro para middot cedil sup1 ordm raquo frac14 frac12 frac34 iquest Agrave Aacute Acirc Atilde Auml ' +
  'Aring AElig Ccedil Egrave Eacute Ecirc Euml Igrave Iacute Icirc Iuml ETH Ntilde Ograve Oacute Ocirc Otilde ' +
  'Ouml times Oslash Ugrave Uacute Ucirc Uuml Yacute THORN szlig agrave aacute acirc atilde auml aring aelig ' +
  'ccedil egrave eacute ecirc euml igrave iacute icirc iuml eth ntilde ograve oacute ocirc otilde ouml divide ' +
  'oslash ugrave uacute ucirc uuml yacute thorn yuml';

const CHARACTERS: Partial<Record<string, string>> = {
  ...Object.fromEntries(
    FROM_160_ON.split(' ').map((name, index) => [name, String.fromCodePoint(160 + index)]),
  ),
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  euro: '€',
  OElig: 'Œ',
  oelig: 'œ',
  Yuml: 'Ÿ',
  ensp: '\u2002',
  emsp: '\u2003',
  thinsp: '\u2009',
  ndash: '–',
  mdash: '—',
  lsquo: '‘',
  rsquo: '’',
  sbquo: '‚',
  ldquo: '“',
  rdquo: '”',
  bdquo: '„',
  lsaquo: '‹',
  rsaquo: '›',
  bull: '•',
  hellip: '…',
  trade: '™',
};
