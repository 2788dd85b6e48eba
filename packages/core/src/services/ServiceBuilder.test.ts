/*
 * Checks `ServiceBuilder` together with the transport: only the fetch function underneath is a
 * mock, so the tests see the request as it would go out and the outcome as a caller gets it. The
 * first tests compare requests, and the later ones set a bad answer and look at the messages shown
 * and the crash reports made. The last two tests concern types alone.
 */
import { crashlytics } from '@zq/platform';
import { DataStore } from '../data-store';
import { AbstractError, UnansweredError } from '../errors';
import { Either } from '../result';
import { Fetcher, RequestService, RequestServiceBase, type TransportResult } from '../transport';
import { FORM_CONTENT_TYPE, ServiceBuilder, type EndpointDescriptor } from './ServiceBuilder';

const builder = new ServiceBuilder('https://bank.test');
/**
 * Makes a new `Response` for each request, because a body can be read only once.
 */
const fetchFunction = jest.fn(async () => new Response(JSON.stringify({ commun: { statut: 'ok' } })));
Fetcher.overrideDefaultFetcher(fetchFunction);
// `mockClear` forgets the calls but keeps the implementation. An answer set in one test therefore
// lasts until another test replaces it.
beforeEach(() => fetchFunction.mockClear());

const form: EndpointDescriptor = { method: 'POST', endpoint: '/x.json', contentType: FORM_CONTENT_TYPE };

// After the descriptor come the query, the expected URL and the expected body. A GET repeats the
// name for each element of a list (`b=2&b=3`), while a POST joins them with an encoded comma
// (`ids=1%2C2`).
test.each<[string, EndpointDescriptor, object | undefined, string, string | undefined]>([
  ['a GET', { method: 'GET', endpoint: '/x.json' }, undefined, 'https://bank.test/x.json', undefined],
  [
    'a GET with parameters',
    { method: 'GET', endpoint: '/x.json' },
    { a: 1, b: [2, 3], c: null },
    'https://bank.test/x.json?a=1&b=2&b=3&c=',
    undefined,
  ],
  ['a POST', form, undefined, 'https://bank.test/x.json', ''],
  ['a POST with parameters', form, { ids: ['1', '2'] }, 'https://bank.test/x.json', 'ids=1%2C2'],
])('sends %s', async (_, descriptor, query, url, body) => {
  await builder.build<object | void, unknown>(descriptor)(query);
  const contentType = descriptor.method === 'POST' ? { 'Content-Type': FORM_CONTENT_TYPE } : {};
  expect(fetchFunction).toHaveBeenCalledWith(url, {
    method: descriptor.method,
    signal: expect.any(AbortSignal),
    body,
    credentials: 'include',
    cache: 'no-store',
    headers: {
      ...contentType,
      Accept: 'application/json',
      'User-Agent': Fetcher.userAgent,
      'Accept-Language': Fetcher.acceptLanguage,
      'X-Requested-With': 'XMLHttpRequest',
    },
  });
});

test('a service with its own `fetch` skips the interceptors', async () => {
  // Nothing here removes this interceptor again, so it returns the result unchanged for the sake
  // of the later tests.
  const intercept = jest.fn(async (result: TransportResult) => result);
  RequestService.registerResponseInterceptor({ intercept });
  // The descriptor's `fetch` takes the place of `RequestService.fetch`, which `build` uses by
  // default.
  await builder.build({ ...form, fetch: (request) => RequestServiceBase.fetch(request) })();
  expect(intercept).not.toHaveBeenCalled();
  await builder.build(form)();
  expect(intercept).toHaveBeenCalled();
});

test('the transport shows no message for a failed order, because the bank may have carried it out', async () => {
  const advise = jest.fn();
  RequestServiceBase.setErrorHandler(advise);
  fetchFunction.mockImplementation(async () => new Response('', { status: 500 }));
  // `build` calls the mapper without a failure to see what it returns. An `UnansweredError` marks
  // the service as an order, with no flag in the descriptor.
  const outcome = await builder.build(form, () => new UnansweredError())();
  expect([outcome, advise.mock.calls.length]).toEqual([Either.left(new UnansweredError()), 0]);
  // With the default mapper, the same request isn't an order, so the same status now leads to one
  // message.
  await builder.build(form)();
  expect(advise).toHaveBeenCalledTimes(1);
});

describe('the crash reports', () => {
  const recordError = jest.spyOn(crashlytics, 'recordError');
  // The tests read the first recorded call or expect none, so calls from an earlier test must be
  // gone.
  beforeEach(() => recordError.mockReset());
  // Thrown by `toResult` in the table below, which expects no report for it. A `TypeError` from
  // the same place is reported, so the class of the error makes the difference.
  class SessionOverError extends AbstractError {}
  // The part after the question mark holds a value that no report may contain. `build` cuts the
  // endpoint there.
  const endpoint = '/x.json?b64_idPresta=4711';

  test('get an answer of another shape, with its path but no value', async () => {
    fetchFunction.mockImplementation(async () => new Response('{"donnees":{"iban":"FR76"}}'));
    // The error message repeats the whole answer, and the query holds a value too. If a report
    // copied either, the check of the stack would find it.
    await builder.build<{ label: string }, unknown>({ method: 'GET', endpoint }, undefined, (answer) => {
      throw new TypeError(`${JSON.stringify(answer)} is not a list`);
    })({ label: 'Loyer' });
    const [[report, origin]] = recordError.mock.calls;
    const { message, stack } = report as Error;
    expect([message, origin]).toEqual(['Unexpected answer: /x.json', 'ServiceBuilder#build']);
    // The stack keeps the type of the error and its frames, but the new message replaces the
    // original one.
    expect(stack).toMatch(/^TypeError: Unexpected answer: \/x\.json\n +at /);
    expect(stack).not.toMatch(/FR76|4711|Loyer/);
    expect(recordError).toHaveBeenCalledTimes(1);
  });

  test('get a lost order, but neither what it was nor the words of the failure', async () => {
    const advise = jest.fn();
    RequestServiceBase.setErrorHandler(advise);
    fetchFunction.mockRejectedValue(new TypeError('No answer to /x.json for FR76'));
    // With `handleFetchUIErrors` set to false, a lost request isn't reported. The next call is
    // thus the only source of the report read below.
    await builder.build({ ...form, handleFetchUIErrors: false })();
    expect(recordError).not.toHaveBeenCalled();

    const outcome = await builder.build(form, () => new UnansweredError())();
    expect(outcome).toEqual(Either.left(new UnansweredError()));
    const [[report, origin]] = recordError.mock.calls;
    const { message, stack } = report as Error;
    expect([message, origin]).toEqual([
      'RequestServiceBase Fetch error: an order got no answer',
      'RequestServiceBase#fetch',
    ]);
    // Even the path is left out here, unlike in the report on an unexpected answer, because it
    // would tell what the order was.
    expect(stack).not.toMatch(/x\.json|FR76/);
    expect(advise).not.toHaveBeenCalled();
  });

  test.each([
    ['an HTTP error', 500, '{}'],
    ['an answer that is not JSON', 200, '<html>'],
    ['a refusal', 200, '{"commun":{"statut":"nok"}}'],
    ['a session that has ended', 200, '{}'],
  ])('do not get %s', async (_, status, body) => {
    fetchFunction.mockImplementation(async () => new Response(body, { status }));
    const outcome = await builder.build({ method: 'GET', endpoint }, undefined, () => {
      throw new SessionOverError();
    })();
    // The caller still gets a left value in each case. Only the crash report is missing.
    expect([Either.isLeft(outcome), recordError.mock.calls]).toEqual([true, []]);
  });
});

// oxlint-disable-next-line jest/expect-expect -- the compiler is what checks this
test('a call without the required query does not compile', () => {
  const service = builder.build<{ account: string }, unknown>(form);
  // @ts-expect-error -- the request would be sent without its parameters
  jest.fn(() => service());
  // @ts-expect-error -- the answer would be stored without its query
  jest.fn(() => new DataStore(service).getData());
});

// oxlint-disable-next-line jest/expect-expect -- the compiler is what checks this
test('an optional field of an answer can also be null for the compiler', () => {
  // `Written` makes the field `string[] | null | undefined`, which doesn't fit the return type
  // declared below.
  const service = builder.build<void, { cards?: string[] }>({ method: 'GET', endpoint: '/x.json' });
  // @ts-expect-error -- a default value would not replace null
  jest.fn(async (): Promise<Either<Error, { cards?: string[] }>> => service());
});
