import { AbstractError } from '@zq/core';

/**
 * Cause of a failed request: the bank stopped it in a security zone that the customer hasn't passed. So it was
 * never carried out.
 */
export class ZoneNotPassedError extends AbstractError {
  override name = 'ZoneNotPassedError';
}

/** True if a request failed because nobody has passed its security zone. */
export const isZoneNotPassed = (error: Error): boolean => error.cause instanceof ZoneNotPassedError;
