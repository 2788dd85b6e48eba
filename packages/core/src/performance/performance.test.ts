/*
 * Checks which flows and requests reach the performance service, with `perf` replaced by fakes. A
 * fake trace is added to `reported` only when it is stopped, so a flow that is missing there was
 * dropped or never ended. The later cases are about timing: what happens to a name that is started
 * again before its earlier trace has finished stopping.
 */
import { perf } from '@zq/platform';
import { FBHttpMetrics, PerformanceStore } from '.';

/** Names of the traces that were reported, with their steps. */
let reported: [string, Record<string, string>][];

beforeEach(() => {
  reported = [];
  // Each trace gets its own `steps`, so two traces with the same name don't mix their attributes.
  jest.spyOn(perf, 'newTrace').mockImplementation((id) => {
    const steps: Record<string, string> = {};
    return {
      start: async () => {},
      putAttribute: (name, value) => {
        steps[name] = value;
      },
      stop: async () => {
        reported.push([id, steps]);
      },
    };
  });
});

test('reports a flow once, with its steps', async () => {
  const { start, putStep, stop } = new PerformanceStore();
  // The store keeps the trace before `start` returns its promise, so steps can follow without
  // waiting.
  void start({ id: 'gauge_loading' });
  putStep({ id: 'gauge_loading', attr: 'step_1', value: 'loading' });
  // No trace has this name, so the step is ignored instead of throwing.
  putStep({ id: 'auth_vk', attr: 'step_1', value: 'never started' });
  await stop({ id: 'gauge_loading' });
  // The first stop removed the trace once it had ended, so there is nothing left to stop.
  expect(stop({ id: 'gauge_loading' })).toBeUndefined();
  expect(reported).toEqual([['gauge_loading', { step_1: 'loading' }]]);
});

test('never reports an abandoned flow, and keeps a new one with the same name when the old one ends', async () => {
  const store = new PerformanceStore();
  void store.start({ id: 'auth_vk' });
  store.deleteTrace({ id: 'auth_vk' });
  void store.start({ id: 'auth_bio' });
  store.reset();
  expect([store.stop({ id: 'auth_vk' }), store.stop({ id: 'auth_bio' })]).toEqual([undefined, undefined]);

  void store.start({ id: 'webview' });
  // Takes the place of the first trace, which is then never stopped or reported.
  void store.start({ id: 'webview' });
  const stopping = store.stop({ id: 'webview' });
  // Starts a third trace while the second is still stopping. When that stop ends, the store sees
  // another trace under the name and keeps it, so the last `stop` can bring the count from 1 to 2.
  void store.start({ id: 'webview' });
  await stopping;
  expect(reported).toHaveLength(1);
  await store.stop({ id: 'webview' });
  expect(reported).toHaveLength(2);
});

// A missing size counts as 0, and a size in text is parsed to a number.
test.each([
  [null, 0],
  ['1024', 1024],
])('reports a request without its query, and the size %s of its answer', async (size, expected) => {
  const metric = {
    start: jest.fn(async () => {}),
    setHttpResponseCode: jest.fn(),
    setResponsePayloadSize: jest.fn(),
    setResponseContentType: jest.fn(),
    stop: jest.fn(async () => {}),
  };
  const create = jest.spyOn(perf, 'newHttpMetric').mockReturnValue(metric);
  const started = await FBHttpMetrics.start('https://bank.test/kitty.json?cle=secret', 'GET');
  expect(create).toHaveBeenLastCalledWith('https://bank.test/kitty.json', 'GET');
  await FBHttpMetrics.stop(started, { status: 200, size, contentType: null });
  expect(metric.setResponsePayloadSize).toHaveBeenCalledWith(expected);
  expect([metric.start, metric.stop].map((call) => call.mock.calls.length)).toEqual([1, 1]);
});
