import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { RemoteData } from '../result';
import { computeCacheKey, type DataStore } from './DataStore';

/**
 * Reads a data store from an observer component: [the mapped result, refresh]. Only a focused screen starts a load.
 */
export const useFocusDataStore = <Query extends object | void, Result, Mapped>(
  dataStore: DataStore<Query, Result>,
  select: (result: Result) => Mapped,
  query?: Query,
  isEnabled = true,
): [RemoteData<Mapped>, () => void] => {
  const isFocused = useIsFocused();
  const [nothing] = useState(RemoteData.initial);
  const latest = useRef({ query, select });
  latest.current = { query, select };

  const key = computeCacheKey(query);
  const entry = isEnabled ? dataStore.peekData(query) : nothing;
  const isMissing = entry === undefined;

  useEffect(() => {
    if (isFocused && isMissing) {
      dataStore.getData(latest.current.query);
    }
  }, [dataStore, key, isFocused, isMissing]);

  const data: RemoteData<Result> = entry ?? nothing;
  const mapped = useMemo(() => RemoteData.selectRemoteData(data, latest.current.select), [data]);
  const refresh = useCallback(() => {
    if (computeCacheKey(latest.current.query) === key) {
      dataStore.clearData(latest.current.query);
    }
  }, [dataStore, key]);
  return [mapped, refresh];
};
