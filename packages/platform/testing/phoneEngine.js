// Removes what Node has but the phones' engine lacks, so that tests fail if our code needs it. `builtIns.ts`
// then adds what it also adds on phones.
const iterators = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
const LACKING = [
  ...[
    'drop',
    'every',
    'filter',
    'find',
    'flatMap',
    'forEach',
    'map',
    'reduce',
    'some',
    'take',
    'toArray',
  ].map((name) => [iterators, name]),
  [Array, 'fromAsync'],
  [Array.prototype, 'toSorted'],
  [Intl, 'DisplayNames'],
  [Intl, 'ListFormat'],
  [Intl, 'Locale'],
  [Intl, 'PluralRules'],
  [Intl, 'RelativeTimeFormat'],
  [Intl, 'Segmenter'],
  [Intl, 'supportedValuesOf'],
  [Map, 'groupBy'],
  [Object, 'groupBy'],
  [RegExp, 'escape'],
  [Response, 'json'],
];
for (const [owner, name] of LACKING) {
  delete owner[name];
}

// The phones' engine parses only dates in ISO format, or as `toString` and `toUTCString` write them, which
// start with a weekday.
const READABLE = /^(\d{4}(-|$)|[A-Z][a-z]{2},? )/;
globalThis.Date = new Proxy(Date, {
  construct: (target, values, maker) => {
    const isUnreadable = values.length === 1 && typeof values[0] === 'string' && !READABLE.test(values[0]);
    return Reflect.construct(target, isUnreadable ? [Number.NaN] : values, maker);
  },
});

require('../builtIns');
