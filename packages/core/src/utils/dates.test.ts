/*
 * Checks that dates in each accepted form give the same calendar day and the right UTC moment,
 * whatever the zone, calendar or hour format of the device. The zones are tried in a child
 * process, and device quirks are imitated by replacing `Intl.DateTimeFormat`. The module under
 * test keeps the Paris clock once it has made it, so tests with a replaced formatter load a fresh
 * copy.
 */
import { execFileSync } from 'node:child_process';
import {
  formatDate,
  formatToDateUtc,
  isDateExpired,
  parseDateFrToUtc,
  parseDateOptionFrToDate,
  Patterns,
} from './dates';

afterEach(() => jest.restoreAllMocks());

/**
 * These are source texts, not values: the child process evaluates them after its zone is set, so
 * `new Date(2026, 2, 5)` means local midnight there.
 */
const MARCH_5TH = [
  `d.parseDateFrToUtc('05/03/2026')`,
  `d.parseDateFrToUtc('05/03/2026 23:30')`,
  `'05/03/2026'`,
  `'2026-03-05'`,
  `'2026-03-05T00:00:00'`,
  `'2026-03-05T23:30:00'`,
  `'2026-03-05T00:00:00+01:00'`,
  // Midnight and late evening of that day in Paris, as time stamps
  `Date.UTC(2026, 2, 4, 23)`,
  `String(Date.UTC(2026, 2, 4, 23))`,
  `Date.UTC(2026, 2, 5, 22, 59)`,
  // Picked on the device, in its time zone
  `new Date(2026, 2, 5)`,
  `new Date(2026, 2, 5, 23, 59)`,
];

/**
 * Offsets as `getTimezoneOffset` gives them, in minutes and negative east of Greenwich. Comparing
 * them proves that the zone change took effect.
 */
const ZONES = { 'Europe/Paris': -60, 'America/Martinique': 240, 'Pacific/Noumea': -660 };

test('a day is the same day in Paris, Martinique and Nouméa', () => {
  // The time zone of this process can't change, so another one formats the dates.
  const program = `
    const d = require('./packages/core/src/utils/dates.ts');
    const answers = ${JSON.stringify(Object.keys(ZONES))}.map((zone) => {
      process.env.TZ = zone;
      const days = [${MARCH_5TH.join()}].map((date) => d.formatDateFr(date));
      return [zone, new Date(2026, 2, 5).getTimezoneOffset(), ...new Set(days)];
    });
    console.log(JSON.stringify(answers));`;
  // The path in the program is relative, so the tests must run from the root of the repository.
  const answers = execFileSync(process.execPath, ['--require', 'tsx/cjs', '--eval', program]).toString();
  expect(JSON.parse(answers)).toEqual(
    Object.entries(ZONES).map(([zone, offset]) => [zone, offset, '05/03/2026']),
  );
});

// Has to run before any test that makes the Paris clock in this process, since a clock already
// kept would hide a needless creation.
test('a day without a time is formatted without a DateTimeFormat, which is slow to create', () => {
  const makeClock = jest.spyOn(Intl, 'DateTimeFormat');
  const days = ['05/03/2026', '2026-03-05', Date.UTC(2026, 2, 5)].map((day) =>
    formatDate(day, 'd MMMM yyyy'),
  );
  expect([...new Set(days)]).toEqual(['5 mars 2026']);
  expect(makeClock).not.toHaveBeenCalled();
});

test.each([
  ['05/03/2026', 'd MMMM yyyy', '5 mars 2026'],
  ['01/08/2026', 'd MMMM yyyy', '1er août 2026'],
  ['05/12/2026', Patterns.MONTH_DATE_FR, 'décembre 2026'],
  ['', Patterns.DATE_FR, ''],
  [null, Patterns.DATE_FR, ''],
  [undefined, Patterns.DATE_FR, ''],
  ['bientôt', Patterns.DATE_FR, 'bientôt'],
] as const)('formats %s as %s', (date, pattern, expected) => {
  expect(formatDate(date, pattern)).toBe(expected);
});

// `Date.UTC` rolls 31/02 over to 3 March, and the changed day gives it away. Month 13 becomes
// January in the same way.
test.each(['31/02/2026', '01/13/2026', '5/3/2026', '2026-03-05', ''])('%s is no French date', (text) => {
  expect(parseDateFrToUtc(text).getTime()).toBeNaN();
});

test('formats the right year on a phone with the Buddhist calendar', () => {
  const { DateTimeFormat } = Intl;
  // The caller's options come last, so an explicit `calendar` wins over the Buddhist one. Noon is
  // used because midnight UTC would bypass the clock.
  jest
    .spyOn(Intl, 'DateTimeFormat')
    .mockImplementation(
      (locale, options) => new DateTimeFormat(locale, { calendar: 'buddhist', ...options }),
    );
  jest.isolateModules(() => {
    const dates: { formatDate: typeof formatDate } = require('./dates');
    expect(dates.formatDate(Date.UTC(2027, 0, 1, 12), Patterns.DATE_FR)).toBe('01/01/2027');
  });
});

test('a missing or unreadable date is undefined', () => {
  expect([undefined, '', '2026-03-05'].map(parseDateOptionFrToDate)).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  expect(parseDateOptionFrToDate('05/03/2026')?.toISOString()).toBe('2026-03-05T00:00:00.000Z');
});

test('a time that the bank writes is the time in Paris, in winter and in summer', () => {
  // 14:30 is first taken as UTC, which Paris shows as 15:30 in winter; twice 14:30 less 15:30
  // leaves 13:30.
  expect(formatToDateUtc('05/03/2026 14:30')).toBe('2026-03-05T13:30:00.000Z');
  expect(formatToDateUtc('2026-07-05T14:30:00')).toBe('2026-07-05T12:30:00.000Z');
});

test('reads the time in Paris on an iPhone that always writes twelve hours', () => {
  const { DateTimeFormat } = Intl;
  // Here `hourCycle` comes last and overrides the module's `h23`, so the clock writes am or pm.
  jest
    .spyOn(Intl, 'DateTimeFormat')
    .mockImplementation((locale, options) => new DateTimeFormat(locale, { ...options, hourCycle: 'h12' }));
  jest.isolateModules(() => {
    const dates: { formatToDateUtc: typeof formatToDateUtc } = require('./dates');
    const times = ['2026-03-05T00:30:00', '2026-03-05T12:30:00', '2026-03-05T14:30:00'];
    expect(times.map(dates.formatToDateUtc)).toEqual([
      '2026-03-04T23:30:00.000Z',
      '2026-03-05T11:30:00.000Z',
      '2026-03-05T13:30:00.000Z',
    ]);
  });
});

test('a date one second ago has expired', () => {
  expect([isDateExpired(Date.now() - 1000), isDateExpired(new Date(Date.now() + 60_000))]).toEqual([
    true,
    false,
  ]);
});
