import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState } from 'react';
import { RemoteData } from '../result';
import { computeCacheKey, type DataStore } from './DataStore';

/** The query can be left out where the data store's type lets it. */
type Options<Query> = void extends Query
  ? [query?: Query, isEnabled?: boolean]
  : [query: Query, isEnabled?: boolean];

/**
 * Reads a data store from an observer component: [the mapped result, refresh]. Only a focused screen starts a load.
 * `refresh` forgets the result of the query that it came with, also when the screen has moved on to another one.
 */
export const useFocusDataStore = <Query extends object | void, Result, Mapped>(
  dataStore: DataStore<Query, Result>,
  select: (result: Result) => Mapped,
  ...[givenQuery, isEnabled = true]: Options<Query>
): [RemoteData<Mapped>, () => void] => {
  const [nothing] = useState(RemoteData.initial);
  const latestSelect = useRef(select);
  latestSelect.current = select;

  const query = useSameWhileEqual(givenQuery as Query);
  const entry = isEnabled ? dataStore.peekData(query) : nothing;

  // After each drawing: an entry that is cleared right after it was asked for looks as missing as before.
  useFocusEffect(() => {
    if (isEnabled) {
      dataStore.getData(query);
    }
  });

  const data: RemoteData<Result> = entry ?? nothing;
  const mapped = useMemo(() => RemoteData.selectRemoteData(data, latestSelect.current), [data]);
  const refresh = useCallback(() => dataStore.clearData(query), [dataStore, query]);
  return [mapped, refresh];
};

/** Screens write their query anew at each drawing. */
const useSameWhileEqual = <Query extends object | void>(query: Query): Query => {
  const kept = useRef(query);
  if (computeCacheKey(kept.current) !== computeCacheKey(query)) {
    kept.current = query;
  }
  return kept.current;
};
