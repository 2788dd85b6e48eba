import { ConsumedError, HeldBackError, TechnicalError } from '@zq/core';
import { handleVkError } from './handleVkError';

test.each([
  ['used up once the bank has asked for a further step', new HeldBackError(new TechnicalError()), 1],
  ['still good when the code never reached the bank', new ConsumedError(new TechnicalError()), 0],
])('the keypad is %s', (_, error, renewals) => {
  const renew = jest.fn();
  handleVkError(error, { current: { renew, resetSecrectCode: () => {} } }, () => {});
  expect(renew).toHaveBeenCalledTimes(renewals);
});
