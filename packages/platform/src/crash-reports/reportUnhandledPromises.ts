import { crashlytics } from './crashlytics';
import { toReport } from './toReport';

type Engine = {
  enablePromiseRejectionTracker?: (options: {
    /** False would leave out all errors but those of the engine itself. */
    allRejections: boolean;
    onUnhandled: (id: number, cause: unknown) => void;
  }) => void;
};

/**
 * Reports each promise that fails without anybody handling it. Nearly all work behind a button is one, and in a
 * release, React Native says nothing about them. In development, it shows them on the screen. Its listener then
 * stays, because the engine has room for only one.
 */
export const reportUnhandledPromises = (
  engine = (globalThis as { HermesInternal?: Engine }).HermesInternal,
): void => {
  if (!__DEV__) {
    engine?.enablePromiseRejectionTracker?.({
      allRejections: true,
      onUnhandled: (_id, cause) =>
        crashlytics.recordError(toReport('Unhandled promise', cause), 'reportUnhandledPromises'),
    });
  }
};
