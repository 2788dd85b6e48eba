import { crashlytics, toReport } from '@zq/platform';
import { AbstractError, TechnicalError } from './errors';

/**
 * Reports that our code or an answer of the bank is wrong. `message` must contain nothing of the customer. The
 * application's other errors are usual, so they aren't reported: the session has ended, the customer gave up a
 * sign-in, or the device has none of the procedures for it.
 */
export const recordFault = (message: string, cause: unknown, origin: string): void => {
  if (cause instanceof TechnicalError || !(cause instanceof AbstractError)) {
    crashlytics.recordError(toReport(message, cause), origin);
  }
};
