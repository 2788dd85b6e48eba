import { wasHeldBack } from '../errors';
import { Either } from '../result';
import { RequestServiceBase } from './RequestServiceBase';

/**
 * Tells later whether there is anything to tell the customer of this moment: not when they have gone, nor of an outcome
 * that a sign-in which they gave up has held back.
 */
export const rememberCustomer = (): ((outcome?: Either<Error, unknown>) => boolean) => {
  const { departures } = RequestServiceBase;
  return (outcome) =>
    departures === RequestServiceBase.departures &&
    !(outcome && Either.isLeft(outcome) && wasHeldBack(outcome.left));
};
