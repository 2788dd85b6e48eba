import { ConsumedError, SignInMissingError, TechnicalError } from '@zq/core';
import { handleVkError } from './handleVkError';

test.each([
  ['renewed if the customer has not taken a further step', new SignInMissingError(new TechnicalError()), 1],
  ['kept if the code has not reached the bank', new ConsumedError(new TechnicalError()), 0],
])('the keypad is %s', (_, error, renewals) => {
  const renew = jest.fn();
  handleVkError(error, { current: { renew, resetSecrectCode: () => {} } }, () => {});
  expect(renew).toHaveBeenCalledTimes(renewals);
});
