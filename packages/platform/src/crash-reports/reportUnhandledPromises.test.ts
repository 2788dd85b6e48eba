/*
 * Checks what an unhandled promise leaves in a crash report. `startIn` hands a fake engine to
 * `reportUnhandledPromises` and returns the options registered there, whose listener the test then
 * calls itself. `__DEV__` must be set before that, because it is read when the reports start.
 */
import { crashlytics } from './crashlytics';
import { reportUnhandledPromises } from './reportUnhandledPromises';

const recordError = jest.spyOn(crashlytics, 'recordError');

/** Starts the reports, and returns what the engine calls for each promise. */
const startIn = (build: 'release' | 'development') => {
  const enablePromiseRejectionTracker = jest.fn();
  Object.assign(globalThis, { __DEV__: build === 'development' });
  reportUnhandledPromises({ enablePromiseRejectionTracker });
  return enablePromiseRejectionTracker.mock.calls[0]?.[0] as
    | { allRejections: boolean; onUnhandled: (id: number, cause: unknown) => void }
    | undefined;
};

// The test reads the first recorded call, so those of earlier rows must be gone.
beforeEach(() => recordError.mockReset());
afterEach(() => Object.assign(globalThis, { __DEV__: true }));

test.each([
  ['an error of the engine', new TypeError("Cannot read property 'FR76 Camille' of undefined"), 'TypeError'],
  ['a failure of a native module', { code: 'ERR_NO_ACCESS', message: 'Camille' }, 'Error', ': ERR_NO_ACCESS'],
  ['a refusal with a code of the customer', { code: '123456' }, 'Error'],
  ['a rejection without a reason', undefined, 'Error'],
])('a release reports %s without anything of the customer', (_, cause, name, code = '') => {
  const options = startIn('release');
  expect(options?.allRejections).toBe(true);
  options?.onUnhandled(0, cause);
  const [[report, origin]] = recordError.mock.calls as [[Error, string]];
  expect([report.name, report.message]).toEqual([name, `Unhandled promise${code}`]);
  // The places come from the cause if it is an error, and otherwise from the report that
  // `toReport` creates.
  expect(report.stack).toMatch(/\n +at /);
  expect(report.stack).not.toMatch(/Camille|123456/);
  expect(origin).toBe('reportUnhandledPromises');
});

test('in development, the listener that shows such errors to the developer stays', () => {
  expect(startIn('development')).toBeUndefined();
});
