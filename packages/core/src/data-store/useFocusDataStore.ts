import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState } from 'react';
import { RemoteData } from '../result';
import { computeCacheKey, type DataStore } from './DataStore';

/** Callers can leave the query out if the type of the data store allows it. */
type Options<Query> = void extends Query
  ? [query?: Query, isEnabled?: boolean]
  : [query: Query, isEnabled?: boolean];

/**
 * Returns `[data, refresh]` from a data store, for an observer component. `select` maps the result. Only a
 * focused screen starts a load. `refresh` clears the result of the query that it came with, even if the
 * screen has moved on to another query.
 */
export const useFocusDataStore = <Query extends object | void, Result, Mapped>(
  dataStore: DataStore<Query, Result>,
  select: (result: Result) => Mapped,
  ...[givenQuery, isEnabled = true]: Options<Query>
): [RemoteData<Mapped>, () => void] => {
  const [nothing] = useState(RemoteData.initial);
  const query = useSameWhileEqual(givenQuery as Query);
  const entry = isEnabled ? dataStore.peekData(query) : nothing;

  // Runs after every render. If an entry is cleared right after its request, it is undefined as before, so a
  // list of dependencies would not notice.
  useFocusEffect(() => {
    if (isEnabled) {
      dataStore.getData(query);
    }
  });

  const data: RemoteData<Result> = entry ?? nothing;
  const mapped = useSelected(data, select);
  const refresh = useCallback(() => dataStore.clearData(query), [dataStore, query]);
  return [mapped, refresh];
};

/** Returns what `select` makes of the data. It only runs again for new data, because each render passes a new one. */
export const useSelected = <Result, Mapped>(
  data: RemoteData<Result>,
  select: (result: Result) => Mapped,
): RemoteData<Mapped> => {
  const latestSelect = useRef(select);
  latestSelect.current = select;
  return useMemo(() => RemoteData.selectRemoteData(data, latestSelect.current), [data]);
};

/** Returns the same object as long as the query has the same values. Each render passes a new one. */
const useSameWhileEqual = <Query extends object | void>(query: Query): Query => {
  const kept = useRef(query);
  if (computeCacheKey(kept.current) !== computeCacheKey(query)) {
    kept.current = query;
  }
  return kept.current;
};
