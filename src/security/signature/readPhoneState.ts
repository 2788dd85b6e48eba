import { OobSDKWrapper, oobModule } from '@zq/oob-sdk';
import { crashlytics, inTime } from '@zq/platform';
import type { CancellableTask } from './CancellableTask';

/** `unknown`: the phone may be active, so the customer must not be asked to activate it. */
export type PhoneState = 'active' | 'inactive' | 'unknown';

/** Returns whether the customer can approve on this phone, or `unknown` if its SDK stays silent. */
export const readPhoneState = (task: CancellableTask): Promise<PhoneState> => {
  const answer = inTime(OobSDKWrapper.isCurrentProfileActivated(), oobModule.limitInMs, oobModule.name);
  return task.wait(
    answer.then(
      (isActivated) => (isActivated ? 'active' : 'inactive'),
      (error: Error) => {
        crashlytics.recordError(error, 'readPhoneState');
        return 'unknown';
      },
    ),
  );
};
