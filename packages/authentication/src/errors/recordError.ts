/*
 * Builds rejection handlers that report what was thrown under a fixed origin.
 */
import { crashlytics } from '@zq/platform';

export const recordError =
  (origin: string) =>
  (thrown: unknown): void =>
    crashlytics.recordError(thrown, origin);
