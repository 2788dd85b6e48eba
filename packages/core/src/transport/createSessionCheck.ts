import { isSignInMissing } from '../errors';
import { Either } from '../result';
import { RequestServiceBase } from './RequestServiceBase';

/**
 * Returns a check for later, when an outcome arrives. It returns false if the session has ended meanwhile, or
 * if the customer gave up the sign-in that the request needed. There is then nothing to show.
 */
export const createSessionCheck = (): ((outcome?: Either<Error, unknown>) => boolean) => {
  const { departures } = RequestServiceBase;
  return (outcome) =>
    departures === RequestServiceBase.departures &&
    !(outcome && Either.isLeft(outcome) && isSignInMissing(outcome.left));
};
