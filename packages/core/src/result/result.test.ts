/*
 * Checks `Option`, `Either` and `RemoteData` through their common entry point. Besides the
 * contents of a state, the tests check whether the same object comes back, because
 * `fetchRemoteData` recognises data by identity. Mock loads count how often a fetch really starts.
 */
import { Either, Option, RemoteData } from '.';

test('null counts as a value in an Option', () => {
  // The option is present although its value is null. `toNullable` therefore gives null both for
  // it and for `none()`, and only `isSome` tells them apart.
  const empty = Option.some(null);
  expect([Option.isSome(empty), Option.toNullable(empty), Option.toNullable(Option.none())]).toEqual([
    true,
    null,
    null,
  ]);
  expect(Option.toUndefined(Option.none())).toBeUndefined();
  expect(Option.getOrElse(() => 'default')(Option.none())).toBe('default');
});

test('getLeft and getRight return each side of an Either as an Option', () => {
  const error = new Error('refused');
  const [refused, accepted] = [Either.left(error), Either.right(1)];
  expect([refused, accepted].map(Option.getLeft)).toEqual([Option.some(error), Option.none()]);
  expect([refused, accepted].map(Option.getRight)).toEqual([Option.none(), Option.some(1)]);
});

describe('selectRemoteData maps only a loaded value', () => {
  const error = new Error('down');
  const promise = Promise.resolve();
  const double = (value: number) => value * 2;

  test.each<[string, RemoteData<number>, RemoteData<number>]>([
    ['initial', RemoteData.initial(), RemoteData.initial()],
    ['pending', RemoteData.pending(promise), RemoteData.pending(promise)],
    ['failed', RemoteData.fromEither(Either.left(error)), RemoteData.failure(error)],
    ['loaded', RemoteData.fromEither(Either.right(2)), RemoteData.success(4)],
  ])('%s', (_, data, expected) => {
    const selected = RemoteData.selectRemoteData(data, double);
    expect(selected).toEqual(expected);
    // `toEqual` compares contents only. This line adds that even an unmapped state is a new
    // object.
    expect(selected).not.toBe(data);
  });
});

test('resetRemoteData does not touch a running load', () => {
  const pending = RemoteData.pending(Promise.resolve());
  // `toBe` demands the same object, because a copy would no longer match the entry of a running
  // load in `running`.
  expect(RemoteData.resetRemoteData(pending)).toBe(pending);
  expect(RemoteData.resetRemoteData(RemoteData.success(1))).toEqual(RemoteData.initial());
});

describe('fetchRemoteData', () => {
  test('starts one load for all screens with the same data, and none while the data is pending', async () => {
    const record = RemoteData.initial();
    // Each load replaces this with its own `resolve`, and it does so at once, as a promise runs
    // its executor immediately. The load stays under way until `finish` is called.
    let finish = () => {};
    const load = jest.fn((_account: string) => new Promise<void>((resolve) => (finish = resolve)));
    const [loadIfInitial, reload] = RemoteData.fetchRemoteData(record, load);
    const [loadForAnotherScreen] = RemoteData.fetchRemoteData(record, load);
    const [loadWhilePending] = RemoteData.fetchRemoteData(RemoteData.pending(Promise.resolve()), load);

    // Not awaited yet: the load ends only after `finish`, so waiting here would hang the test.
    const first = loadIfInitial('A');
    // Neither call starts a load. The first finds `record` in `running`, and the second has data
    // that is pending.
    await Promise.all([loadForAnotherScreen('A'), loadWhilePending('A')]);
    expect(load.mock.calls).toEqual([['A']]);
    expect(reload).toBeUndefined();

    finish();
    await first;
    // `record` is still an initial state and no longer in `running`, so an old function starts a
    // second load. It calls `load` before its first await, so the count is already 2 on the next
    // line. Nothing ends this load, so the test must not wait for it.
    void loadForAnotherScreen('B');
    expect(load).toHaveBeenCalledTimes(2);
  });

  test('can start again after a load that throws', async () => {
    const load = jest.fn(() => Promise.reject(new Error('broken')));
    const [loadIfInitial] = RemoteData.fetchRemoteData(RemoteData.initial(), load);
    await expect(loadIfInitial()).rejects.toThrow('broken');
    // A second rejection proves that the first one cleared `running`. Otherwise this call would
    // resolve without a load.
    await expect(loadIfInitial()).rejects.toThrow('broken');
    expect(load).toHaveBeenCalledTimes(2);
  });

  test.each([
    ['does not reload initial data', RemoteData.initial(), 0],
    ['does not reload during a load', RemoteData.pending(Promise.resolve()), 0],
    ['reloads after a failure', RemoteData.failure(new Error('down')), 1],
    ['reloads a value', RemoteData.success(1), 1],
  ])('%s', async (_, record, reloads) => {
    const reload = jest.fn(async () => {});
    const [, reloadIfSettled] = RemoteData.fetchRemoteData(record, async () => {}, reload);
    await reloadIfSettled();
    expect(reload).toHaveBeenCalledTimes(reloads);
  });
});
