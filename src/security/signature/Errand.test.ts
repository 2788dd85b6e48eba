import { Errand } from './Errand';

test('a decision counts even if the customer has left, but an answer that comes too late is taken back', async () => {
  let isAtStep = true;
  const errand = new Errand(() => isAtStep);
  const takeBack = jest.fn();
  const decide = async () => {
    await errand.wait(Promise.resolve('asked'), takeBack);
    // For example, the customer opens another page on their tablet and approves on their phone.
    isAtStep = false;
    return 'approved';
  };
  expect(await errand.run(decide)).toBe('approved');
  expect(takeBack).not.toHaveBeenCalled();
  expect(await errand.run(decide)).toBeUndefined();
  expect(takeBack).toHaveBeenCalledWith('asked');
});
