import { Errand } from './Errand';

test('an answer that finds its customer elsewhere is taken back, but what they have decided counts', async () => {
  let isAtStep = true;
  const errand = new Errand(() => isAtStep);
  const takeBack = jest.fn();
  const decide = async () => {
    await errand.wait(Promise.resolve('asked'), takeBack);
    // Say, to another page of their tablet, while they approve on their phone.
    isAtStep = false;
    return 'approved';
  };
  expect(await errand.run(decide)).toBe('approved');
  expect(takeBack).not.toHaveBeenCalled();
  expect(await errand.run(decide)).toBeUndefined();
  expect(takeBack).toHaveBeenCalledWith('asked');
});
