import { action, makeObservable, observable, runInAction } from 'mobx';
import { RemoteData } from '../result';
import type { Either } from '../result';
import { isMissing, settle } from './RemoteField';

type CachedService<Query, Result> = (query: Query) => Promise<Either<Error, Result>>;

/** Results of one service, one for each distinct query. They stay until they are cleared. */
export class DataStore<Query extends object | void, Result> {
  readonly cache = observable.map<string, RemoteData<Result>>({}, { deep: false });

  constructor(readonly service: CachedService<Query, Result>) {
    makeObservable(this, { clearData: action, clear: action });
  }

  /**
   * Returns the result for a query, and loads it if it is missing. Never call this during a render, because a
   * load changes the store.
   */
  getData(query: Query): RemoteData<Result> {
    const key = computeCacheKey(query);
    const held = this.cache.get(key);
    return !held || isMissing(held) ? this.load(key, query) : held;
  }

  hasData(query: Query): boolean {
    return this.cache.has(computeCacheKey(query));
  }

  /** Returns the result for a query, or undefined. Never loads. */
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
      // The entry may have been cleared or loaded again meanwhile. This outcome is then outdated.
      if (this.cache.get(key) === pending) {
        runInAction(() => this.cache.set(key, RemoteData.fromEither(result)));
      }
    });
    return pending;
  }
}

export const computeCacheKey = (query?: object | void): string =>
  query === undefined ? 'noArgs' : JSON.stringify(query);
