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
  expect(await task.run(decide)).toBeUndefined();
  expect(takeBack).toHaveBeenCalledWith('asked');
});
