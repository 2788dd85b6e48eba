import { useState } from 'react';

/**
 * Returns a number that grows each time the open screen gets new parameters. Used as a `key`, it makes
 * the content start again.
 */
export const useVisit = (params?: object): number => {
  const [visit, setVisit] = useState({ params, count: 0 });
  if (visit.params === params) {
    return visit.count;
  }
  setVisit({ params, count: visit.count + 1 });
  return visit.count + 1;
};
