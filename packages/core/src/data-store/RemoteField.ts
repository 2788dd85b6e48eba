import { action, makeObservable, observable, observableRef, runInAction } from 'mobx';
import { TechnicalError, isHeldBackNoLonger, wasHeldBack } from '../errors';
import { Either, RemoteData } from '../result';
import type { CallOptions } from '../services';

type Outcome<A> = Either<Error, A>;

/**
 * A server-backed value of a store, and the one way in which stores load anything.
 * Only the newest load may write its outcome, and a reset forgets what is under way; whoever awaits a load
 * still gets its outcome, also when the field no longer wants it.
 */
export class RemoteField<A> {
  data: RemoteData<A> = RemoteData.initial();
  /** True while `extend` waits for the next batch. */
  isExtending = false;

  private newest: object | null = null;
  private extension: object | null = null;

  constructor() {
    makeObservable(this, {
      data: observableRef,
      isExtending: observable,
      update: action,
      reset: action,
    });
  }

  /** Loads, and shows the load as pending. */
  load = <E extends Error>(start: () => Promise<Either<E, A>>): Promise<Outcome<A>> => this.run(start, false);

  /**
   * Loads anew while what is already there, a value or a failure, stays on screen: for good when the customer gives up
   * the sign-in that this calls for.
   */
  reload = <E extends Error>(start: () => Promise<Either<E, A>>): Promise<Outcome<A>> =>
    this.run(start, RemoteData.isSettled(this.data));

  /**
   * Loads what nobody has asked for yet, while the bank still decides whether the customer may see it. Until then nothing
   * of the answer shows, neither a failure nor a sign-in that it calls for; and nothing stays if they may not.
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

  /**
   * Adds the next batch to a loaded value. One batch at a time; a batch that arrives after the value was loaded
   * anew or reset is dropped. A failure leaves the value as it is, and so does a batch that cannot be merged.
   */
  extend = async <E extends Error, B>(
    start: () => Promise<Either<E, B>>,
    merge: (current: A, batch: B) => A,
  ): Promise<Outcome<B> | undefined> => {
    if (!RemoteData.isSuccess(this.data) || this.extension) {
      return undefined;
    }
    const extension = {};
    runInAction(() => {
      this.extension = extension;
      this.isExtending = true;
    });
    const outcome = await settle(start);
    if (this.extension !== extension) {
      return outcome;
    }
    return runInAction(() => {
      this.forgetExtension();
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

  /** Changes a loaded value in place; does nothing while there is none. */
  update(change: (current: A) => A): void {
    if (RemoteData.isSuccess(this.data)) {
      this.data = RemoteData.success(change(this.data.value));
    }
  }

  reset(): void {
    this.newest = null;
    this.forgetExtension();
    if (!RemoteData.isInitial(this.data)) {
      this.data = RemoteData.initial();
    }
  }

  private run<E extends Error>(
    start: () => Promise<Either<E, A>>,
    keepOutcome: boolean,
  ): Promise<Outcome<A>> {
    const load = {};
    const outcome = settle(start);
    runInAction(() => {
      this.newest = load;
      this.forgetExtension();
      if (!keepOutcome) {
        this.data = RemoteData.pending(outcome);
      }
    });
    return outcome.then((result) => {
      if (this.newest === load) {
        runInAction(() => {
          this.newest = null;
          this.forgetExtension();
          if (!keepOutcome || Either.isRight(result) || !wasHeldBack(result.left)) {
            this.data = RemoteData.fromEither(result);
            if (Either.isLeft(result)) {
              failed.set(result.left, this);
            }
          }
        });
      }
      return result;
    });
  }

  private forgetExtension(): void {
    this.extension = null;
    this.isExtending = false;
  }
}

/** The fields that failed, by their error: screens see no more of a field than its data. */
const failed = new WeakMap<Error, Pick<RemoteField<unknown>, 'data' | 'reset'>>();

/** Lets a field that a sign-in held back count as never asked for, once the customer has signed in. */
export const forgetIfHeldBack = (error: unknown): void => {
  const field = isHeldBackNoLonger(error) ? failed.get(error as Error) : undefined;
  if (field && RemoteData.isFailure(field.data) && field.data.error === error) {
    field.reset();
  }
};

/** Services never reject; one that does all the same counts as failed. */
export const settle = async <E extends Error, A>(start: () => Promise<Either<E, A>>): Promise<Outcome<A>> => {
  try {
    return await start();
  } catch (cause) {
    return toFailure(cause);
  }
};

const toFailure = (cause: unknown) =>
  Either.left(cause instanceof Error ? cause : new TechnicalError(String(cause)));
