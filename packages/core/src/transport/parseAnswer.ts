/** Parses an answer of the bank. Lists lose their absent entries, so that no reader of a list has to expect null. */
export const parseAnswer = (text: string): unknown => {
  const answer: unknown = JSON.parse(text);
  return ABSENT_ENTRY.test(text) ? withoutAbsentEntries(answer) : answer;
};

/** Null after "[" or "," is an entry of a list. Few answers have one, and only these are walked through. */
const ABSENT_ENTRY = /[[,]\s*null/;

const withoutAbsentEntries = (value: unknown): unknown => {
  if (Array.isArray(value)) {
    return value.filter((entry) => entry !== null).map(withoutAbsentEntries);
  }
  if (typeof value !== 'object' || value === null) {
    return value;
  }
  return Object.fromEntries(
    Object.entries(value).map(([name, inner]) => [name, withoutAbsentEntries(inner)]),
  );
};
