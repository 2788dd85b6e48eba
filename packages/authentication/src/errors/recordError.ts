import { crashlytics } from '@zq/platform';

/** Whatever was thrown, as an error that the crash reporter can take. */
const toError = (thrown: unknown): Error =>
  thrown instanceof Error ? thrown : new Error(JSON.stringify(thrown));

export const recordError =
  (origin: string) =>
  (thrown: unknown): void =>
    crashlytics.recordError(toError(thrown), origin);
