import { OobSDKWrapper, oobModule } from '@zq/oob-sdk';
import { crashlytics, inTime } from '@zq/platform';
import type { CancellableTask } from './CancellableTask';

/**
 * Returns true if the customer can approve on this phone, and undefined if the phone's SDK stays silent. Then
 * it is unknown, so the customer must not be asked to activate a phone that may be active.
 */
export const isPhoneActivated = (task: CancellableTask): Promise<boolean | undefined> => {
  const answer = inTime(OobSDKWrapper.isCurrentProfileActivated(), oobModule.limitInMs, oobModule.name);
  return task.wait(
    answer.catch((error: Error) => {
      crashlytics.recordError(error, 'isPhoneActivated');
      return undefined;
    }),
  );
};
