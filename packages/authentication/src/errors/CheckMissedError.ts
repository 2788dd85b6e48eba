import { AbstractError } from '@zq/core';

/** Cause of a failed request that the bank had stopped for a check, and that was never carried out. */
export class CheckMissedError extends AbstractError {
  override name = 'CheckMissedError';
}

/** True if a request failed because nobody has passed the bank's check. */
export const isCheckMissed = (error: Error): boolean => error.cause instanceof CheckMissedError;
