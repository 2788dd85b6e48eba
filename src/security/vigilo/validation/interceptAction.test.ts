import { RequestServiceBase } from '@zq/core';
import { buildInterceptActionService } from './interceptAction';

test('drops a secret code that the bank still checks when the session ends', async () => {
  const isDropped = jest.fn();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, options) => {
    RequestServiceBase.abortAll();
    isDropped(options?.signal?.aborted);
    return new Response('{}');
  });
  await buildInterceptActionService('https://bank.test', 'agent', 'fr')({} as never);
  expect(isDropped).toHaveBeenCalledWith(true);
});
