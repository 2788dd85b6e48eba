import { TechnicalError } from '@zq/core';

/** A failure of the sign-in by device token. The queries say what the refusal calls for deleting. */
export class JetonTechnicalError extends TechnicalError {
  override name = 'JetonTechnicalError';

  mustDeleteUserInfoData() {
    return true;
  }
}

/** The bank no longer knows the device token. */
export class JetonError extends JetonTechnicalError {
  override name = 'JetonError';

  mustDeleteToken() {
    return true;
  }

  mustDeleteSIData() {
    return true;
  }
}
