/*
 * Checks what a `RemoteField` and a `DataStore` keep when requests overlap, fail, throw or are
 * dropped. Where the order of the answers matters, the service comes from `slowService`: each
 * request stays open until `answer` settles it by its index, so a test can let the newer one end
 * first. The expectations then compare two things that can differ, the state of the field and the
 * outcome that the caller's own promise gives. The report of a thrown error is read from a spy on
 * `crashlytics.recordError`, which the tests concerned reset before use.
 */
import { crashlytics } from '@zq/platform';
import { autorun } from 'mobx';
import {
  DataStore,
  Deferred,
  Either,
  RemoteData,
  RemoteField,
  SignInMissingError,
  TechnicalError,
  noteSignIn,
  type CallOptions,
} from '..';

type Answer = Either<Error, string>;

/**
 * Waits until the promise callbacks that are already queued have run, including those that they
 * queue themselves. One turn is therefore enough for an outcome to pass through several `await`s.
 */
const turn = () => new Promise<void>((resolve) => setImmediate(resolve));

/** Service that answers a call when the test says so. */
const slowService = () => {
  // The index is the order of the requests, and the length tells how many have started. A request
  // keeps its place after its answer, so the indices go on counting across a reset.
  const calls: ((answer: Answer) => void)[] = [];
  const service = () => new Promise<Answer>((resolve) => calls.push(resolve));
  const answer = async (call: number, value: Answer) => {
    // An index without a request does nothing here. A wrong index shows up later, in the
    // expectations of the test.
    calls[call]?.(value);
    await turn();
  };
  return { service, answer, calls };
};

const success = (value: string) => RemoteData.success(value);

describe('RemoteField', () => {
  test('is initial, then pending, then a success during a load', async () => {
    const field = new RemoteField<string>();
    const { service, answer } = slowService();
    const states: string[] = [];
    // `autorun` runs once immediately, so the list starts with the state before the load. After
    // that it gains an entry when the observed tag changes.
    const stop = autorun(() => states.push(field.data.tag));
    const load = field.load(service);
    await answer(0, Either.right('A'));
    await load;
    stop();
    expect(states).toEqual(['RemoteInitial', 'RemotePending', 'RemoteSuccess']);
  });

  test('keeps the outcome of the newer load even if the older one ends last, and gives each caller its own', async () => {
    const field = new RemoteField<string>();
    const { service, answer } = slowService();
    const forA = field.load(service);
    const forB = field.load(service);
    // Request 1, the newer one, is answered first. When request 0 follows, its value must not
    // replace "account B".
    await answer(1, Either.right('account B'));
    await answer(0, Either.right('account A'));
    expect(field.data).toEqual(success('account B'));
    expect(await Promise.all([forA, forB])).toEqual([Either.right('account A'), Either.right('account B')]);
  });

  test('drops a load under way on reset, but its caller still gets the outcome', async () => {
    const field = new RemoteField<string>();
    const { service, answer } = slowService();
    const load = field.load(service);
    field.reset();
    // The reset takes effect at once, while the request is still open. The late answer must not
    // change that, although `load` still hands it to its caller.
    expect(RemoteData.isInitial(field.data)).toBe(true);
    await answer(0, Either.right('the former customer'));
    expect(RemoteData.isInitial(field.data)).toBe(true);
    expect(await load).toEqual(Either.right('the former customer'));
  });

  test.each([
    ['a value', Either.right('A'), Either.right('A, loaded again')],
    ['a failure', Either.left(new TechnicalError()), Either.left(new TechnicalError())],
  ])('holds %s until a newer load or a reset', async (_, outcome, newer) => {
    const field = new RemoteField<string>();
    expect(field.holds(outcome)).toBe(false);
    await field.load(async () => outcome);
    // In the second case both outcomes are failures with the same content, yet one is held and the
    // other isn't. So `holds` goes by identity, not by equal content.
    expect([field.holds(outcome), field.holds(newer)]).toEqual([true, false]);
    await field.load(async () => newer);
    expect([field.holds(outcome), field.holds(newer)]).toEqual([false, true]);
    field.reset();
    expect(field.holds(newer)).toBe(false);
  });

  test('loads once for several callers, who get the data as they are after the load', async () => {
    const field = new RemoteField<string>();
    const { service, answer, calls } = slowService();
    const first = field.loadOnce(service);
    const second = field.loadOnce(service);
    await answer(0, Either.right('A'));
    // The third call comes after the load has ended and gets the data that are there. The first
    // two share request 0, hence a single call of the service.
    expect(await Promise.all([first, second, field.loadOnce(service)])).toEqual(Array(3).fill(success('A')));
    expect(calls).toHaveLength(1);

    field.reset();
    // This is request 1. Unlike `load`, `loadOnce` gives the data as they stand at the end, so
    // after the second reset its caller gets the initial state and not the late answer.
    const dropped = field.loadOnce(service);
    field.reset();
    await answer(1, Either.right('the former customer'));
    expect(await dropped).toEqual(RemoteData.initial());
  });

  test('loads once again after a sign-in that had been missing', async () => {
    const field = new RemoteField<string>();
    const refuse = async () => Either.left(new SignInMissingError(new Error()));
    const load = jest.fn(async () => Either.right('A'));
    await field.loadOnce(refuse);
    // The elements are evaluated in order, so the calls are counted after `loadOnce` has ended.
    // Without a new sign-in, the stored failure counts as an outcome and `load` isn't called.
    expect([RemoteData.isFailure(await field.loadOnce(load)), load.mock.calls.length]).toEqual([true, 0]);
    noteSignIn();
    const reloaded = field.reload(load);
    // The failure isn't kept on screen, because it no longer holds.
    expect(RemoteData.isPending(field.data)).toBe(true);
    await reloaded;

    // Same situation again, but now `loadOnce` has to notice the sign-in by itself, without an
    // explicit `reload`.
    field.reset();
    await field.loadOnce(refuse);
    noteSignIn();
    expect(await field.loadOnce(load)).toEqual(success('A'));
  });

  test('keeps the old value or failure on screen during a reload', async () => {
    const field = new RemoteField<string>();
    const { service, answer } = slowService();
    void field.load(service);
    await answer(0, Either.right('old'));
    void field.reload(service);
    expect(field.data).toEqual(success('old'));
    await answer(1, Either.left(new TechnicalError()));
    expect(RemoteData.isFailure(field.data)).toBe(true);
    // This request stays unanswered, because the test looks at the state during the reload.
    void field.reload(service);
    expect(RemoteData.isFailure(field.data)).toBe(true);
  });

  test.each([
    ['keeps what was loaded ahead if the bank lets the customer in', true, success('A')],
    ['drops what was loaded ahead if the bank refuses the customer', false, RemoteData.initial()],
  ])('%s', async (_, isIn, outcome) => {
    const field = new RemoteField<string>();
    const decision = new Deferred<boolean>();
    const signals: (AbortSignal | undefined)[] = [];
    // Records its signal at once, then waits for the decision. The length of `signals` therefore
    // counts the loads that have started.
    const load = async ({ signal, heldUntil }: CallOptions) => {
      signals.push(signal);
      await heldUntil;
      return Either.right('A');
    };
    field.loadAhead(decision.promise, load);
    // A second call during the first one must not start another load. The expected list of signals
    // below has a single entry.
    field.loadAhead(decision.promise, load);
    await turn();
    expect(RemoteData.isPending(field.data)).toBe(true);
    decision.resolve(isIn);
    await turn();
    // With `true`, the value arrives and the signal stays as it was: success "A" and `[false]`.
    // With `false`, the field is initial again and the load has been told to stop: `[true]`.
    expect([field.data, signals.map((signal) => signal?.aborted)]).toEqual([outcome, [!isIn]]);
  });

  test('fails with a sentence for the customer if the load throws, and reports the place without any content', async () => {
    // Calls from another test would otherwise come first in `mock.calls`, and the destructuring
    // below reads the first entry.
    const recordError = jest.spyOn(crashlytics, 'recordError').mockReset();
    const field = new RemoteField<string>();
    // The message stands for an error text that quotes customer data. The report may keep the type
    // and the place of the error, but not this text.
    const thrown = new TypeError("Cannot read property 'FR76 Camille' of undefined");
    const outcome = await field.load(() => Promise.reject(thrown));
    expect(outcome).toEqual({ tag: 'EitherLeft', left: expect.any(TechnicalError) });
    // The caller gets the very object that the field holds, even when the failure was made from a
    // thrown error.
    expect(field.holds(outcome)).toBe(true);
    const [[report, origin]] = recordError.mock.calls;
    expect([(report as Error).message, origin]).toEqual(['A store could not load', 'RemoteField#settle']);
    // The first line joins the type of the thrown error with the fixed message. The first frame
    // lies in this test, where the error was created, so the report keeps the original place.
    expect((report as Error).stack).toMatch(/^TypeError: A store could not load\n +at .*loading\.test/);
    expect((report as Error).stack).not.toContain('Camille');
  });

  test('keeps a usual error that the load throws, and does not report it', async () => {
    const recordError = jest.spyOn(crashlytics, 'recordError').mockReset();
    const thrown = new SignInMissingError(new TechnicalError());
    const outcome = await new RemoteField<string>().load(() => Promise.reject(thrown));
    // Identity matters here: the error must come through as it is, not wrapped in a new
    // `TechnicalError`.
    expect((outcome as { left: Error }).left).toBe(thrown);
    expect(recordError).not.toHaveBeenCalled();
  });

  test('keeps its value if a batch cannot be merged, and can load the next one', async () => {
    const field = new RemoteField<string>();
    await field.load(async () => Either.right('a'));
    const batch = async () => Either.right('b');
    const refuse = () => {
      throw new Error('damaged');
    };
    expect(await field.extend(batch, refuse)).toMatchObject({ left: expect.any(TechnicalError) });
    // If `isExtending` stayed true after the failed merge, the next call of `extend` would be
    // turned away as a second batch.
    expect([field.data, field.isExtending]).toEqual([success('a'), false]);
    await field.extend(batch, (current, next) => current + next);
    expect(field.data).toEqual(success('ab'));
  });

  test('tells a batch that takes several requests when it is no longer wanted', async () => {
    const field = new RemoteField<string>();
    await field.load(async () => Either.right('a'));
    const wanted: boolean[] = [];
    await field.extend(
      async (isWanted) => {
        wanted.push(isWanted());
        // This load replaces the list while the batch is being fetched. From then on `isWanted`
        // returns false, and "b" is dropped: the field ends with "new", not "newb".
        await field.load(async () => Either.right('new'));
        wanted.push(isWanted());
        return Either.right('b');
      },
      (current, batch) => current + batch,
    );
    expect([wanted, field.data]).toEqual([[true, false], success('new')]);
  });

  test('adds one batch at a time, and drops it if the list was loaded again meanwhile', async () => {
    const field = new RemoteField<string>();
    const { service, answer, calls } = slowService();
    const append = (current: string, batch: string) => current + batch;
    // Without a loaded value there is nothing to extend. The service isn't called either, since
    // the load below gets index 0.
    expect(await field.extend(service, append)).toBeUndefined();

    void field.load(service);
    await answer(0, Either.right('a'));
    void field.extend(service, append);
    void field.extend(service, append);
    // Request 0 was the load and request 1 is the first batch. The second `extend` started
    // nothing.
    expect(calls).toHaveLength(2);
    expect(field.isExtending).toBe(true);
    await answer(1, Either.right('b'));
    expect(field.data).toEqual(success('ab'));
    expect(field.isExtending).toBe(false);

    void field.extend(service, append);
    void field.load(service);
    // Request 2 is the batch and request 3 the load. The load ends first, so the late batch
    // belongs to a list that is gone.
    await answer(3, Either.right('new'));
    await answer(2, Either.right('late'));
    expect(field.data).toEqual(success('new'));

    // Now the batch starts after the reload, but while the old list is still shown. It belongs to
    // that list, so it is dropped as well once "newest" has arrived.
    void field.reload(service);
    void field.extend(service, append);
    await answer(4, Either.right('newest'));
    await answer(5, Either.right('of the list before'));
    expect([field.data, field.isExtending]).toEqual([success('newest'), false]);
  });
});

describe('DataStore', () => {
  test('calls the service once for each distinct query until the entry is cleared, even after a failure', async () => {
    const { service, answer, calls } = slowService();
    const store = new DataStore<{ a?: number; b?: number } | void, string>(service);
    // Both calls return the same object, so an observer that compares by identity sees no change.
    expect(store.getData({ a: 1, b: 2 })).toBe(store.getData({ a: 1, b: 2 }));
    // The same values in another order make another key. With the query above and the one without
    // arguments, that gives three requests.
    store.getData({ b: 2, a: 1 });
    store.getData();
    expect(calls).toHaveLength(3);
    expect([...store.cache.keys()]).toContain('noArgs');

    await answer(0, Either.left(new TechnicalError()));
    // The failure is kept as the entry's result, and reading it starts no new request. The count
    // rises from 3 to 4 only after `clearData`.
    expect(RemoteData.isFailure(store.getData({ a: 1, b: 2 }))).toBe(true);
    store.clearData({ a: 1, b: 2 });
    expect(store.hasData({ a: 1, b: 2 })).toBe(false);
    expect(store.hasData({ b: 2, a: 1 })).toBe(true);
    store.getData({ a: 1, b: 2 });
    expect(calls).toHaveLength(4);
  });

  test('drops the outcome of an entry that was cleared meanwhile', async () => {
    const { service, answer } = slowService();
    const store = new DataStore<void, string>(service);
    store.getData();
    store.clear();
    // Answers the request of the entry that was cleared. It must not bring the entry back, which
    // `hasData` checks without starting a load.
    await answer(0, Either.right('the former customer'));
    expect(store.hasData()).toBe(false);
    store.getData();
    await answer(1, Either.right('the next one'));
    expect(store.getData()).toEqual(success('the next one'));
  });

  test('fails if the service throws', async () => {
    const store = new DataStore<void, string>(() => Promise.reject(new Error('broken')));
    store.getData();
    // `getData` returns at once, so the rejection reaches the entry only after a turn.
    await turn();
    expect(RemoteData.isFailure(store.getData())).toBe(true);
  });
});
