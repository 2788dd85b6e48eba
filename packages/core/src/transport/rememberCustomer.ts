import { RequestServiceBase } from './RequestServiceBase';

/** Tells later whether the customer of this moment is still there: what was done for one who has gone is told to nobody. */
export const rememberCustomer = (): (() => boolean) => {
  const { departures } = RequestServiceBase;
  return () => departures === RequestServiceBase.departures;
};
