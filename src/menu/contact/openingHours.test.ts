/*
 * Checks the opening hours against one weekly schedule, first with badly written files and then at
 * the edges of periods, days and time zones. The moments carry their own offset, so the results
 * don't depend on the clock zone of the machine.
 */
import { isServiceOpenOnDatetime } from './openingHours';

/**
 * Days 2, 3 and 6 have no hours. On Thursday, "8:00" needs its padding: as a text it comes after
 * "11:00", so the line would seem closed at 11. On Friday, "24:00" lets "23:59" count as open.
 */
const schedule = {
  closedDays: ['2026-12-25'],
  dailyOpeningHoursWeekMap: {
    1: [
      ['08:00', '12:30'],
      ['14:00', '20:00'],
    ],
    4: [['8:00', '18:00']],
    5: [['08:00', '24:00']],
    7: [['10:00', '12:00']],
  },
} as const;

test('is closed on a day whose hours are no list', () => {
  const written = { closedDays: [], dailyOpeningHoursWeekMap: { 1: 'fermé' as never } };
  expect(isServiceOpenOnDatetime(new Date('2026-03-02T11:00:00+01:00'), written)).toBe(false);
});

test.each([
  ['a text', '25/12, 2026-12-24'],
  ['a record', { noel: '2026-12-24' }],
  ['a list with a gap', [null, '2026-12-24']],
  ['nothing', null],
])('reads closed days written as %s, and keeps the opening hours', (_, closedDays) => {
  const written = { ...schedule, closedDays: closedDays as never };
  const isOpenOn = (day: string) =>
    isServiceOpenOnDatetime(new Date(`2026-12-${day}T11:00:00+01:00`), written);
  // The 21st is a Monday and the 24th a Thursday, both with hours at 11:00, so only the closed
  // days can shut the 24th. Null becomes the text "null", which holds no date, and that day stays
  // open.
  expect([isOpenOn('21'), isOpenOn('24')]).toEqual([true, closedDays === null]);
});

test.each([
  ['is open at the first minute of a period', '2026-03-02T08:00:00+01:00', true],
  ['is closed at the minute where a period ends', '2026-03-02T12:30:00+01:00', false],
  ['is open at the last second of a period', '2026-03-02T19:59:59+01:00', true],
  ['is open at 8 o’clock in Paris in summer, when Greenwich has 6 o’clock', '2026-07-06T06:00:00Z', true],
  [
    'is closed at half past 7 in Paris in winter, when Greenwich has half past 6',
    '2026-03-02T06:30:00Z',
    false,
  ],
  ['is open on a Sunday with hours', '2026-03-01T11:00:00+01:00', true],
  ['is open on a Monday in Paris, even if it is still Sunday in New York', '2026-03-02T02:30:00-05:00', true],
  ['is closed on a day without hours', '2026-03-03T11:00:00+01:00', false],
  ['reads an hour without its zero', '2026-03-05T11:00:00+01:00', true],
  ['is open until midnight', '2026-12-18T23:59:00+01:00', true],
  ['is closed on a day that the bank lists as closed', '2026-12-25T11:00:00+01:00', false],
])('%s', (_, moment, isOpen) => {
  expect(isServiceOpenOnDatetime(new Date(moment), schedule)).toBe(isOpen);
});
