/*
 * Models the states of remote data as tagged objects and guards the functions that load it. `fold`
 * picks one function by the tag, and the conversions from `Either` and to `Option` build on the
 * same states. `fetchRemoteData` wraps a load and a reload so that each starts only in a suitable
 * state, and the shared set `running` keeps a second one from starting for the same state object.
 * What a load resolves to is dropped, so the given function must store the new state itself.
 */
import * as EitherModule from './either';
import type { Either } from './either';
import { none, some, type Option } from './option';

export type RemoteInitial = { readonly tag: 'RemoteInitial' };
export type RemotePending = { readonly tag: 'RemotePending'; readonly promise: Promise<unknown> };
export type RemoteFailure<E = Error> = { readonly tag: 'RemoteFailure'; readonly error: E };
export type RemoteSuccess<A> = { readonly tag: 'RemoteSuccess'; readonly value: A };
export type RemoteData<A, E = Error> = RemoteInitial | RemotePending | RemoteFailure<E> | RemoteSuccess<A>;

export const initial = (): RemoteInitial => ({ tag: 'RemoteInitial' });
export const pending = (promise: Promise<unknown>): RemotePending => ({ tag: 'RemotePending', promise });
export const failure = <E>(error: E): RemoteFailure<E> => ({ tag: 'RemoteFailure', error });
export const success = <A>(value: A): RemoteSuccess<A> => ({ tag: 'RemoteSuccess', value });

export const isInitial = <A, E>(data: RemoteData<A, E>): data is RemoteInitial =>
  data.tag === 'RemoteInitial';
export const isPending = <A, E>(data: RemoteData<A, E>): data is RemotePending =>
  data.tag === 'RemotePending';
export const isFailure = <A, E>(data: RemoteData<A, E>): data is RemoteFailure<E> =>
  data.tag === 'RemoteFailure';
export const isSuccess = <A, E>(data: RemoteData<A, E>): data is RemoteSuccess<A> =>
  data.tag === 'RemoteSuccess';
/** True if the data has loaded or failed. */
export const isSettled = <Data extends RemoteData<unknown, unknown>>(
  data: Data,
): data is Exclude<Data, RemoteInitial | RemotePending> => !isInitial(data) && !isPending(data);

type Cases<A, E, B> = {
  remoteData: RemoteData<A, E>;
  onInitial: () => B;
  onPending: (promise: Promise<unknown>) => B;
  onFailure: (error: E) => B;
  onSuccess: (value: A) => B;
};

export const fold = <A, E, B>({ remoteData, onInitial, onPending, onFailure, onSuccess }: Cases<A, E, B>) => {
  switch (remoteData.tag) {
    case 'RemoteInitial':
      return onInitial();
    case 'RemotePending':
      return onPending(remoteData.promise);
    case 'RemoteFailure':
      return onFailure(remoteData.error);
    case 'RemoteSuccess':
      return onSuccess(remoteData.value);
    // The types allow no other tag, so only an object built outside them gets here.
    // `selectRemoteData` casts this undefined away.
    default:
      return undefined;
  }
};

/**
 * The result is always settled: `right(2)` becomes `success(2)`, and a left value becomes a
 * failure with the same error.
 */
export const fromEither = <E, A>(either: Either<E, A>): RemoteFailure<E> | RemoteSuccess<A> =>
  EitherModule.fold(either, failure, success);

export const getRemoteFailure = <A, E>(data: RemoteData<A, E>): Option<E> =>
  isFailure(data) ? some(data.error) : none();
export const getRemoteSuccess = <A, E>(data: RemoteData<A, E>): Option<A> =>
  isSuccess(data) ? some(data.value) : none();
/** Returns the loaded value, or undefined if there is none. */
export const getValue = <A, E>(data: RemoteData<A, E>): A | undefined =>
  isSuccess(data) ? data.value : undefined;

/** Returns the same state. Only a loaded value is mapped. */
export const selectRemoteData = <A, B, E>(data: RemoteData<A, E>, map: (value: A) => B): RemoteData<B, E> =>
  fold<A, E, RemoteData<B, E>>({
    remoteData: data,
    onInitial: initial,
    onPending: pending,
    onFailure: failure,
    // `fold` builds each state anew, so the result is never the same object as `data`, although a
    // pending one keeps its promise. As `running` goes by identity, a load guarded by the result
    // isn't held back by one guarded by `data`.
    onSuccess: (value) => success(map(value)),
  }) as RemoteData<B, E>;

/**
 * Returns the initial state, except during a load. To drop a running load as well, reset its `RemoteField`.
 */
export const resetRemoteData = <A, E>(data: RemoteData<A, E>): RemoteData<A, E> =>
  isPending(data) ? data : initial();

type Load<Args extends unknown[]> = (...args: Args) => Promise<unknown>;

/**
 * Holds the state objects whose load is under way. A set compares objects by identity, so the
 * results of two calls to `initial` count as different data. It belongs to the module, so wrappers
 * from separate calls to `fetchRemoteData` see each other's loads.
 */
const running = new Set<object>();

const once =
  <Args extends unknown[]>(record: object, load: Load<Args>) =>
  async (...args: Args): Promise<void> => {
    // There is no await between this check and `add`, so two calls in a row can't both pass it.
    // The second call resolves at once and doesn't wait for the load of the first.
    if (running.has(record)) {
      return;
    }
    running.add(record);
    try {
      await load(...args);
    } finally {
      // Also runs if the load rejects. Without it, one failure would block this state object for
      // good. The rejection still reaches the caller.
      running.delete(record);
    }
  };

type Fetch<Args extends unknown[]> = (...args: Args) => Promise<void>;

/**
 * Returns `[loadIfInitial, reloadIfSettled]` for the data that a screen shows. Two screens with the same data
 * start only one load.
 */
export function fetchRemoteData<A, E, L extends unknown[], R extends unknown[]>(
  data: RemoteData<A, E>,
  load: Load<L>,
  reload: Load<R>,
): [Fetch<L>, Fetch<R>];
export function fetchRemoteData<A, E, L extends unknown[]>(
  data: RemoteData<A, E>,
  load: Load<L>,
): [Fetch<L>, undefined];
export function fetchRemoteData<A, E, L extends unknown[], R extends unknown[]>(
  data: RemoteData<A, E>,
  load: Load<L>,
  reload?: Load<R>,
): [Fetch<L>, Fetch<R> | undefined] {
  const loadOnce = once(data, load);
  const reloadOnce = reload && once(data, reload);
  return [
    async (...args) => {
      // `data` is the object given to `fetchRemoteData`, not the current state. A function kept
      // after its load has ended still sees the initial state and would load again, so callers
      // need a new pair for each new state.
      if (isInitial(data)) {
        await loadOnce(...args);
      }
    },
    reloadOnce &&
      (async (...args) => {
        // A failure counts as settled, so a reload also serves as another try.
        if (isSettled(data)) {
          await reloadOnce(...args);
        }
      }),
  ];
}
