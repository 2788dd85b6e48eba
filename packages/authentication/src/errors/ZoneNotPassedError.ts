import { AbstractError } from '@zq/core';

/**
 * Cause of a failed request. The bank stopped it until the customer passes a security zone. They didn't, so it
 * was never carried out.
 */
export class ZoneNotPassedError extends AbstractError {
  override name = 'ZoneNotPassedError';
}

/** True if a request failed because nobody has passed its security zone. */
export const isZoneNotPassed = (error: Error): boolean => error.cause instanceof ZoneNotPassedError;
