/** Parses an answer of the bank. Lists of records lose their absent entries, so that no reader has to expect null. */
export const parseAnswer = (text: string): unknown => {
  const answer: unknown = JSON.parse(text);
  return ABSENT_ENTRY.test(text) ? withoutAbsentRecords(answer) : answer;
};

/** Null after "[" or "," is an entry of a list. Few answers have one, and only these are walked through. */
const ABSENT_ENTRY = /[[,]\s*null/;

const withoutAbsentRecords = (value: unknown): unknown => {
  if (Array.isArray(value)) {
    // In a list of texts or numbers the place can count, as in the codes of the keypad.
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
