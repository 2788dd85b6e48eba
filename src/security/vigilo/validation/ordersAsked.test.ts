import { Deferred, Either, SignInMissingError, TechnicalError } from '@zq/core';
import { noteOrder, untilOrdersNamed } from './ordersAsked';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const named = Either.right('approval');
const lost = Either.left(new TechnicalError());
const notSent = Either.left(new SignInMissingError(new TechnicalError()));

test.each([
  ['may be sent once the bank has named all approvals', [named, named], true],
  ['may be sent if the customer gave up the sign-in for the order', [notSent, named], true],
  ['is dropped if an answer gets lost', [named, lost], false],
])('a code %s', async (_, answers, isNamed) => {
  const requests = answers.map(() => new Deferred<Either<Error, string>>());
  requests.forEach(({ promise }) => void noteOrder(promise));
  const end = jest.fn();
  void untilOrdersNamed('early').then(end);
  requests[0].resolve(answers[0]);
  await jest.advanceTimersByTimeAsync(1000);
  expect(end).not.toHaveBeenCalled();
  requests[1].resolve(answers[1]);
  await jest.advanceTimersByTimeAsync(1);
  expect(end).toHaveBeenCalledWith(isNamed);
});

test('a code waits for no more than a minute after the order', async () => {
  void noteOrder(new Promise<typeof named>(() => {}));
  await jest.advanceTimersByTimeAsync(30_000);
  const end = jest.fn();
  void untilOrdersNamed('early').then(end);
  await jest.advanceTimersByTimeAsync(29_000);
  expect(end).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2_001);
  expect(end).toHaveBeenCalledWith(true);
});
