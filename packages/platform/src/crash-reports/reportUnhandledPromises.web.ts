import { crashlytics } from './crashlytics.web';
import { toReport } from './toReport';

/** Reports each promise that fails without anybody handling it, such as the work behind a button. */
export const reportUnhandledPromises = (): void => {
  addEventListener('unhandledrejection', ({ reason }) => {
    crashlytics.recordError(toReport('Unhandled promise', reason), 'reportUnhandledPromises');
  });
};
