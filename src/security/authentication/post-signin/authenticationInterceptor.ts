import {
  AuthNavigationHelper,
  AuthenticationInterceptor,
  CanceledAuthentError,
  EctLogger,
  FULL_LEVEL,
  InscriptionObligatoireError,
  type AuthenticationEndHandler,
} from '@zq/authentication';
import { handleError } from '@zq/components';
import { UnavailablePhoneError, type ServerAnswer } from '@zq/core';
import { resumeLastUsedProfile } from '@zq/multi-profile';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { leaveSignIn } from '@/links/leaveSignIn';
import { noteCustomer } from '@/shared/session/session';
import { rootStore } from '@/shared/store/access';
import { setAnalyticsUser } from './analyticsUser';
import { managePushNotifEnrollment, updateEngagementUser } from './engagementUser';
import { manageMultiProfilePushEnrollment } from './manageMultiProfilePushEnrollment';

/**
 * Sign-in with the device's token. If the bank refuses the token late, the customer may already be typing
 * their code, so the sign-in screens stay open.
 */
const WITHOUT_SCREEN = 'authniv1';

const onAuthentSucceeded: AuthenticationEndHandler = async (_type_proc, cible, answer) => {
  resumeLastUsedProfile();
  if (Number(cible) >= FULL_LEVEL) {
    noteCustomer();
    // The home page asks at once what waits for an approval. An operation may have come since the start.
    OobSDKWrapper.expireCache();
    const needsFurtherStep = Boolean((answer as ServerAnswer).chgtnivauth);
    if (!needsFurtherStep) {
      // This also takes a moment, in which the sign-in screen stores the date that `showToast` needs.
      await managePushNotifEnrollment();
      await manageMultiProfilePushEnrollment();
    }
    rootStore().lastCnxStore.showToast();
  }
  await Promise.all([updateEngagementUser(), setAnalyticsUser()]);
};

const onAuthentFailure: AuthenticationEndHandler = async (type_proc, cible, error) => {
  if (error instanceof CanceledAuthentError && type_proc !== WITHOUT_SCREEN) {
    // The sign-in is over, so nothing would happen any more on its screen.
    AuthNavigationHelper.reset();
  }
  if (error instanceof UnavailablePhoneError) {
    leaveSignIn();
  }
  if (error instanceof InscriptionObligatoireError) {
    // This error comes from the sign-in with the device's token, which has no screen to show it. No other
    // procedure follows.
    handleError(error);
  }
  void EctLogger.info(`Auth_${type_proc} Authentication ${type_proc} failed, cible=${cible}`);
  await Promise.all([updateEngagementUser(), setAnalyticsUser()]);
};

export const authenticationInterceptor = new AuthenticationInterceptor({
  onAuthentSucceeded,
  onAuthentFailure,
});
