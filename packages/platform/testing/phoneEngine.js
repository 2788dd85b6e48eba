// Node has what the phones' engine lacks. Tests do without it, but for what `builtIns.ts` fills in.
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

// It reads dates as ISO writes them, or as `toString` and `toUTCString` do, which begin with a weekday.
const READABLE = /^(\d{4}(-|$)|[A-Z][a-z]{2},? )/;
globalThis.Date = new Proxy(Date, {
  construct: (target, values, maker) => {
    const isUnreadable = values.length === 1 && typeof values[0] === 'string' && !READABLE.test(values[0]);
    return Reflect.construct(target, isUnreadable ? [Number.NaN] : values, maker);
  },
});

require('../builtIns');
