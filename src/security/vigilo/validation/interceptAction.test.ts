/*
 * Checks what the sending of a secret code returns and reports when it fails. Each case replaces
 * the global fetch and expects null, and the recorded errors show whether the failure counts as a
 * lost connection.
 */
import { RequestServiceBase } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { buildInterceptActionService } from './interceptAction';

const fetch = jest.spyOn(globalThis, 'fetch');
const recordError = jest.spyOn(crashlytics, 'recordError');
const sendCode = () => buildInterceptActionService('https://bank.test', 'agent', 'fr')({} as never);

beforeEach(() => recordError.mockClear());

test('drops a secret code that the bank still checks when the session ends, and reports nothing', async () => {
  const isDropped = jest.fn();
  // The session ends while the request is under way, so the signal is already aborted when the
  // error reaches the catch block.
  fetch.mockImplementation(async (_, options) => {
    RequestServiceBase.abortAll();
    isDropped(options?.signal?.aborted);
    throw new Error('aborted');
  });
  expect(await sendCode()).toBeNull();
  expect(isDropped).toHaveBeenCalledWith(true);
  expect(recordError).not.toHaveBeenCalled();
});

/**
 * The status is a success, but reading the body fails, as when the line drops halfway.
 */
const interrupted = new Response('{}');
// The error's message imitates a code, so the exact comparison of messages below would fail if it
// were passed on.
interrupted.text = interrupted.json = () => Promise.reject(new TypeError('codsec=1,2,3'));

test.each<[string, () => Promise<Response>, reports: string[]]>([
  ['no answer', () => Promise.reject(new TypeError('codsec=1,2,3')), ['An approval got no answer']],
  ['half an answer', async () => interrupted, ['An approval got no answer']],
  ['an error of the server', async () => new Response('', { status: 503 }), []],
  ['an answer that can’t be read', async () => new Response('<html>'), []],
])('reports a lost connection, but never the code: %s', async (_, answer, reports) => {
  fetch.mockImplementation(answer);
  expect(await sendCode()).toBeNull();
  expect(recordError.mock.calls.map(([error]) => (error as Error).message)).toEqual(reports);
});
