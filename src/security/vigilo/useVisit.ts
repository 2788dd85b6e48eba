import { useState } from 'react';

/**
 * Returns a number that grows each time the open screen gets new parameters. Used as a `key`, it makes
 * the content start again. It stays the same if `goesOn` returns true.
 */
export const useVisit = <Params extends object>(
  params?: Params,
  goesOn: (former?: Params, next?: Params) => boolean = () => false,
): number => {
  const [visit, setVisit] = useState({ params, count: 0 });
  if (visit.params === params) {
    return visit.count;
  }
  const count = goesOn(visit.params, params) ? visit.count : visit.count + 1;
  setVisit({ params, count });
  return count;
};
