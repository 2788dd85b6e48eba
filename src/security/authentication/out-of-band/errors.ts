import { TechnicalError } from '@zq/core';

/** The approval on the phone did not work out. */
export class OobTechnicalError extends TechnicalError {
  override name = 'OobTechnicalError';
}
