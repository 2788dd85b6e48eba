import { action, makeObservable, observableRef, runInAction } from 'mobx';
import { AbstractError, TechnicalError, hasSignedInSince, isSignInMissing, recordFault } from '../errors';
import { Either, RemoteData } from '../result';
import type { CallOptions } from '../services';

type Outcome<A> = Either<Error, A>;

/**
 * True if the data must be loaded. Nobody has done so yet, or the customer gave up the sign-in for it and has
 * signed in since.
 */
export const isMissing = <A, E>(data: RemoteData<A, E>): boolean =>
  RemoteData.isInitial(data) || (RemoteData.isFailure(data) && hasSignedInSince(data.error));

/**
 * Value of a store that comes from the bank, with the state of its load. Only the newest load may write its
 * outcome, and `reset` drops a load under way. The caller of a load still gets its outcome, even if the field
 * no longer wants it.
 */
export class RemoteField<A> {
  data: RemoteData<A> = RemoteData.initial();

  private newest: object | null = null;
  /** Identifies the batch for which `extend` waits. */
  private extension: object | null = null;

  constructor() {
    makeObservable<this, 'extension'>(this, {
      data: observableRef,
      extension: observableRef,
      update: action,
      reset: action,
    });
  }

  /** True while `extend` waits for the next batch. */
  get isExtending(): boolean {
    return this.extension !== null;
  }

  /**
   * Loads the value. The field is pending until the outcome. `isWanted` returns false once another load or a
   * reset has replaced this one.
   */
  load = <E extends Error>(start: (isWanted: () => boolean) => Promise<Either<E, A>>): Promise<Outcome<A>> =>
    this.run(start, false);

  /**
   * Loads the value if it is missing, or waits for the load under way. Returns the data as they are then.
   * After a reset, for example, they are initial, because the awaited value belongs to a former customer.
   */
  loadOnce = async <E extends Error>(start: () => Promise<Either<E, A>>): Promise<RemoteData<A>> => {
    if (isMissing(this.data)) {
      await this.load(start);
    } else if (RemoteData.isPending(this.data)) {
      await this.data.promise;
    }
    return this.data;
  };

  /**
   * Loads the value again, but keeps the old value or failure on screen until the outcome. The old one stays
   * for good if the customer gives up a sign-in that this load needs.
   */
  reload = <E extends Error>(start: () => Promise<Either<E, A>>): Promise<Outcome<A>> =>
    this.run(start, RemoteData.isSettled(this.data) && !isMissing(this.data));

  /**
   * Loads a value while the bank still decides whether the customer may see it. `decision` resolves to false
   * if they may not, and the load is then dropped. Until the decision, the answer shows neither a failure nor
   * a demand to sign in.
   */
  loadAhead = (
    decision: Promise<boolean>,
    start: (options: CallOptions) => Promise<Either<Error, A>>,
  ): void => {
    if (!RemoteData.isInitial(this.data)) {
      return;
    }
    const request = new AbortController();
    const heldUntil = decision.then((isIn) => {
      if (!isIn) {
        request.abort();
        if (this.data === underWay) {
          this.reset();
        }
      }
    });
    void this.load(() => start({ signal: request.signal, heldUntil }));
    const underWay = this.data;
  };

  /** True if the field holds this outcome. False if a newer load or a reset has dropped or replaced it. */
  holds(outcome: Outcome<A>): boolean {
    const { data } = this;
    return Either.isRight(outcome)
      ? RemoteData.isSuccess(data) && data.value === outcome.right
      : RemoteData.isFailure(data) && data.error === outcome.left;
  }

  /**
   * Adds the next batch to a loaded value. The value stays as it is if the batch fails, can't be merged, or
   * arrives after another load or a reset. From then on, `isWanted` returns false. Returns undefined if there
   * is no value, or if another batch is still under way.
   */
  extend = async <E extends Error, B>(
    start: (isWanted: () => boolean) => Promise<Either<E, B>>,
    merge: (current: A, batch: B) => A,
  ): Promise<Outcome<B> | undefined> => {
    if (!RemoteData.isSuccess(this.data) || this.extension) {
      return undefined;
    }
    const extension = {};
    const isWanted = () => this.extension === extension;
    runInAction(() => {
      this.extension = extension;
    });
    const outcome = await settle(() => start(isWanted));
    if (!isWanted()) {
      return outcome;
    }
    return runInAction(() => {
      this.extension = null;
      try {
        if (Either.isRight(outcome)) {
          this.update((current) => merge(current, outcome.right));
        }
        return outcome;
      } catch (cause) {
        return toFailure(cause);
      }
    });
  };

  /** Changes a loaded value. Does nothing if there is none. */
  update(change: (current: A) => A): void {
    if (RemoteData.isSuccess(this.data)) {
      this.data = RemoteData.success(change(this.data.value));
    }
  }

  reset(): void {
    this.newest = null;
    this.extension = null;
    if (!RemoteData.isInitial(this.data)) {
      this.data = RemoteData.initial();
    }
  }

  private run<E extends Error>(
    start: (isWanted: () => boolean) => Promise<Either<E, A>>,
    keepOutcome: boolean,
  ): Promise<Outcome<A>> {
    const load = {};
    const outcome = settle(() => start(() => this.newest === load));
    runInAction(() => {
      this.newest = load;
      this.extension = null;
      if (!keepOutcome) {
        this.data = RemoteData.pending(outcome);
      }
    });
    return outcome.then((result) => {
      if (this.newest === load) {
        runInAction(() => {
          this.newest = null;
          this.extension = null;
          if (!keepOutcome || Either.isRight(result) || !isSignInMissing(result.left)) {
            this.data = RemoteData.fromEither(result);
          }
        });
      }
      return result;
    });
  }
}

/**
 * Runs a load. Services never reject. If a load does so by mistake, it fails with a sentence for the customer,
 * and the crash reports get its error. So a load that nobody wants any more must return a failure instead.
 */
export const settle = async <E extends Error, A>(start: () => Promise<Either<E, A>>): Promise<Outcome<A>> => {
  try {
    return await start();
  } catch (cause) {
    return toFailure(cause);
  }
};

const toFailure = (cause: unknown) => {
  recordFault('A store could not load', cause, 'RemoteField#settle');
  return Either.left(cause instanceof AbstractError ? cause : new TechnicalError());
};
