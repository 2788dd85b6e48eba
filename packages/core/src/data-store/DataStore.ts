import { action, makeObservable, observable, runInAction } from 'mobx';
import { isHeldBackNoLonger } from '../errors';
import { RemoteData } from '../result';
import type { Either } from '../result';
import { settle } from './RemoteField';

type CachedService<Query, Result> = (query: Query) => Promise<Either<Error, Result>>;

/** Keeps the results of one service, one for each distinct query, until they are cleared. */
export class DataStore<Query extends object | void, Result> {
  readonly cache = observable.map<string, RemoteData<Result>>({}, { deep: false });

  constructor(readonly service: CachedService<Query, Result>) {
    makeObservable(this, { clearData: action, clear: action });
  }

  /** The result for a query; asking for a missing one starts its load, so never call this while drawing. */
  getData(query: Query): RemoteData<Result> {
    const key = computeCacheKey(query);
    const held = this.cache.get(key);
    const isMissing = !held || (RemoteData.isFailure(held) && isHeldBackNoLonger(held.error));
    return isMissing ? this.load(key, query) : held;
  }

  hasData(query: Query): boolean {
    return this.cache.has(computeCacheKey(query));
  }

  /** The result for a query if there is one; never loads. */
  peekData(query: Query): RemoteData<Result> | undefined {
    return this.cache.get(computeCacheKey(query));
  }

  clearData(query: Query): void {
    this.cache.delete(computeCacheKey(query));
  }

  clear(): void {
    this.cache.clear();
  }

  private load(key: string, query: Query): RemoteData<Result> {
    const outcome = settle(() => this.service(query));
    const pending = RemoteData.pending(outcome);
    runInAction(() => this.cache.set(key, pending));
    void outcome.then((result) => {
      // An entry that was cleared meanwhile no longer wants this outcome.
      if (this.cache.get(key) === pending) {
        runInAction(() => this.cache.set(key, RemoteData.fromEither(result)));
      }
    });
    return pending;
  }
}

export const computeCacheKey = (query?: object | void): string =>
  query === undefined ? 'noArgs' : JSON.stringify(query);
