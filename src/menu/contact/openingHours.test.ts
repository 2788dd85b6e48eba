import { isServiceOpenOnDatetime } from './openingHours';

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

test('a day that is no list of hours is closed', () => {
  const written = { closedDays: [], dailyOpeningHoursWeekMap: { 1: 'fermé' as never } };
  expect(isServiceOpenOnDatetime(new Date('2026-03-02T11:00:00+01:00'), written)).toBe(false);
});

test.each([
  ['a text', '25/12, 2026-12-24'],
  ['a record', { noel: '2026-12-24' }],
  ['a list with a gap', [null, '2026-12-24']],
  ['nothing', null],
])('closed days written as %s hide no opening hours', (_, closedDays) => {
  const written = { ...schedule, closedDays: closedDays as never };
  const isOpenOn = (day: string) =>
    isServiceOpenOnDatetime(new Date(`2026-12-${day}T11:00:00+01:00`), written);
  expect([isOpenOn('21'), isOpenOn('24')]).toEqual([true, closedDays === null]);
});

test.each([
  ['a Monday at its first minute', '2026-03-02T08:00:00+01:00', true],
  ['at the minute where a period ends', '2026-03-02T12:30:00+01:00', false],
  ['at the last minute before it', '2026-03-02T19:59:59+01:00', true],
  ['in summer, where Paris is two hours ahead', '2026-07-06T06:00:00Z', true],
  ['the same hour in winter', '2026-03-02T06:30:00Z', false],
  ['a Sunday', '2026-03-01T11:00:00+01:00', true],
  ['a Sunday evening in New York, when Paris has Monday', '2026-03-02T02:30:00-05:00', true],
  ['a day without hours', '2026-03-03T11:00:00+01:00', false],
  ['an hour without its zero', '2026-03-05T11:00:00+01:00', true],
  ['until midnight', '2026-12-18T23:59:00+01:00', true],
  ['a closed day', '2026-12-25T11:00:00+01:00', false],
])('%s', (_, moment, isOpen) => {
  expect(isServiceOpenOnDatetime(new Date(moment), schedule)).toBe(isOpen);
});
