import { crashlytics } from '@zq/platform';

/** Returns an error for the crash reports, even if something else was thrown. */
const toError = (thrown: unknown): Error =>
  thrown instanceof Error ? thrown : new Error(JSON.stringify(thrown));

export const recordError =
  (origin: string) =>
  (thrown: unknown): void =>
    crashlytics.recordError(toError(thrown), origin);
