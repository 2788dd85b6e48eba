import { TechnicalError } from '@zq/core';

/** Error of a sign-in by an approval on the phone. */
export class OobTechnicalError extends TechnicalError {
  override name = 'OobTechnicalError';
}
