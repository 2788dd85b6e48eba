/**
 * Parses an answer of the bank. Removes null entries from lists of records, so that no other
 * code has to expect them.
 */
export const parseAnswer = (text: string): unknown => {
  // Browsers remove a byte order mark themselves. Phones keep it, and `JSON.parse` would then fail.
  const answer: unknown = JSON.parse(text.replace(/^\uFEFF/, ''));
  return ABSENT_ENTRY.test(text) ? withoutAbsentRecords(answer) : answer;
};

/**
 * Finds "null" after "[" or ",", which is an entry of a list. Few answers have one, and
 * only these are searched.
 */
const ABSENT_ENTRY = /[[,]\s*null/;

const withoutAbsentRecords = (value: unknown): unknown => {
  if (Array.isArray(value)) {
    // Lists of texts or numbers stay complete, because the position can matter, as for
    // the codes of the keypad.
    return value.every(isRecordOrNull)
      ? value.filter((entry) => entry !== null).map(withoutAbsentRecords)
      : value;
  }
  if (typeof value !== 'object' || value === null) {
    return value;
  }
  return Object.fromEntries(
    Object.entries(value).map(([name, inner]) => [name, withoutAbsentRecords(inner)]),
  );
};

const isRecordOrNull = (entry: unknown) => typeof entry === 'object';
