import { useState } from 'react';

/** A number that grows whenever the open screen is opened anew, for somebody or something else. */
export const useVisit = (params?: object): number => {
  const [visit, setVisit] = useState({ params, count: 0 });
  if (visit.params === params) {
    return visit.count;
  }
  setVisit({ params, count: visit.count + 1 });
  return visit.count + 1;
};
