/*
 * Checks what `CancellableTask` does with the answer to a step when the customer has left or given
 * up meanwhile: the task either goes on, or hands the answer to `takeBack` and ends with
 * undefined.
 */
import { Deferred } from '@zq/core';
import { CancellableTask } from './CancellableTask';

test('a decision counts even if the customer has left, but an answer that comes too late is taken back', async () => {
  let isAtStep = true;
  const task = new CancellableTask(() => isAtStep);
  const takeBack = jest.fn();
  const decide = async () => {
    await task.wait(Promise.resolve('asked'), takeBack);
    // For example, the customer opens another page on their tablet and approves on their phone.
    isAtStep = false;
    return 'approved';
  };
  expect(await task.run(decide)).toBe('approved');
  expect(takeBack).not.toHaveBeenCalled();
  // `isAtStep` is still false from the first run, so this time `wait` itself ends the task and
  // "approved" is never reached.
  expect(await task.run(decide)).toBeUndefined();
  expect(takeBack).toHaveBeenCalledWith('asked');
});

test.each([
  ['goes on for the operation that the customer has opened', 'opened', false, 'opened', []],
  ['takes back any other operation', 'other', false, undefined, [['other']]],
  [
    'takes back even the open operation if the customer has given up',
    'opened',
    true,
    undefined,
    [['opened']],
  ],
])('a late answer %s', async (_, answer, isGivenUp, outcome, takenBack) => {
  // The customer is elsewhere from the start, so `isOpen` alone can let the answer through.
  const task = new CancellableTask(() => false);
  const takeBack = jest.fn();
  const late = new Deferred<string>();
  const end = task.run(() => task.wait(late.promise, takeBack, (value) => value === 'opened'));
  // Giving up outweighs `isOpen`: `wait` checks the aborted signal first, so even "opened" is
  // taken back.
  if (isGivenUp) {
    task.giveUp();
  }
  late.resolve(answer);
  expect(await end).toBe(outcome);
  expect(takeBack.mock.calls).toEqual(takenBack);
});
