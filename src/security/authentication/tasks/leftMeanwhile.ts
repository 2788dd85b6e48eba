import { CanceledAuthentError } from '@zq/authentication';
import { ConsumedError, Either } from '@zq/core';

/** Nothing is sent any more for a customer who has left the sign-in, nor are they told anything. */
export const leftMeanwhile = (): Either<Error, never> =>
  Either.left(new ConsumedError(new CanceledAuthentError()));
