/*
 * Checks that a failed request comes back as a `Left` without the shared error handler being
 * called, and that the next request succeeds again.
 */
import { Either, RequestServiceBase, TechnicalError } from '@zq/core';
import { connectToBank } from '../../../sandbox/testing';
import { getCarboInfoService } from './services';

test('returns a failure without showing a message', async () => {
  const bank = connectToBank();
  bank.signIn('10000001');
  const show = jest.fn();
  RequestServiceBase.setErrorHandler(show);
  // `times: 1` limits the failure to the first request, so the second one gets a normal answer.
  bank.fail('', { status: 0, times: 1 });
  expect(await getCarboInfoService()).toEqual(Either.left(new TechnicalError()));
  expect(Either.isRight(await getCarboInfoService())).toBe(true);
  expect(show).not.toHaveBeenCalled();
});
