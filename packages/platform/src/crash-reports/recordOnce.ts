import { crashlytics } from './crashlytics';
import { toReport } from './toReport';

const recorded = new Set<string>();

/**
 * Reports a failure only the first time after each start, because it can come back at every step of the
 * customer. `message` must contain nothing of them.
 */
export const recordOnce = (message: string, origin: string, cause?: unknown): void => {
  if (!recorded.has(message)) {
    recorded.add(message);
    crashlytics.recordError(toReport(message, cause), origin);
  }
};
