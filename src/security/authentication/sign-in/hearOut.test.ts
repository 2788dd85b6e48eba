/*
 * Checks, on fake timers, how long `untilHeardOut` waits for a sign-in that gets no answer: not at
 * all while its customer is still there, and about ten seconds once they have left.
 */
import { AuthenticationQueueManager, buildSignInService } from '@zq/authentication';
import { Fetcher } from '@zq/core';
import { hearOut, untilHeardOut } from './hearOut';

test('a line that is dead holds the next sign-in up for ten seconds, and one that goes on not at all', async () => {
  jest.useFakeTimers();
  // Never answers. The request ends only when its signal is aborted.
  Fetcher.overrideDefaultFetcher(
    (_, options) =>
      new Promise((_resolve, reject) => {
        options?.signal?.addEventListener('abort', () => reject(new Error('aborted')));
      }),
  );
  const send = buildSignInService<object>('https://bank.test', '/sign-in.json', () => new Error());
  let isLeft = false;
  void hearOut(
    send({}).then(() => {}),
    () => isLeft,
  );
  // `isLeft` still returns false, so there is nothing to wait for.
  await untilHeardOut();

  isLeft = true;
  AuthenticationQueueManager.giveUp();
  const goOn = jest.fn();
  void untilHeardOut().then(goOn);
  // 9,900 ms is just short of the limit of 10,000, and the next 200 ms pass it.
  await jest.advanceTimersByTimeAsync(9_900);
  expect(goOn).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  expect(goOn).toHaveBeenCalled();
});
