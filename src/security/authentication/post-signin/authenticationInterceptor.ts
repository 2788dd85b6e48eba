import {
  AuthNavigationHelper,
  AuthenticationInterceptor,
  CanceledAuthentError,
  EctLogger,
  InscriptionObligatoireError,
  type AuthenticationEndHandler,
} from '@zq/authentication';
import { handleError } from '@zq/components';
import { UnavailablePhoneError, type ServerAnswer } from '@zq/core';
import { resumeLastUsedProfile } from '@zq/multi-profile';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { noteCustomer } from '@/shared/session/whoIsHere';
import { rootStore } from '@/shared/store/access';
import { endGivenUpSession } from '../sign-in/endGivenUpSession';
import { setAnalyticsUser } from './analyticsUser';
import { managePushNotifEnrollment, updateEngagementUser } from './engagementUser';
import { manageMultiProfilePushEnrollment } from './manageMultiProfilePushEnrollment';

const FULL_LEVEL = 300;
/** The device's token: when the bank refuses it at last, the customer may be typing their code already. */
const WITHOUT_SCREEN = 'authniv1';

const onAuthentSucceeded: AuthenticationEndHandler = async (_type_proc, cible, answer) => {
  resumeLastUsedProfile();
  if (Number(cible) >= FULL_LEVEL) {
    noteCustomer();
    const needsFurtherStep = Boolean((answer as ServerAnswer).chgtnivauth);
    if (!needsFurtherStep) {
      // Also gives the sign-in screen the time to say when the customer was here last.
      await managePushNotifEnrollment();
      await manageMultiProfilePushEnrollment();
    }
    rootStore().lastCnxStore.showToast();
    OobSDKWrapper.invalidateCache();
  }
  await Promise.all([updateEngagementUser(), setAnalyticsUser()]);
};

const onAuthentFailure: AuthenticationEndHandler = async (type_proc, cible, error) => {
  if (error instanceof CanceledAuthentError && type_proc !== WITHOUT_SCREEN) {
    // Nothing would happen any more on a sign-in screen that the customer left.
    AuthNavigationHelper.reset();
  }
  if (error instanceof UnavailablePhoneError) {
    endGivenUpSession();
  }
  if (error instanceof InscriptionObligatoireError) {
    // It comes without a screen that could say it, and ends every sign-in from now on.
    handleError(error);
  }
  void EctLogger.info(`Auth_${type_proc} Authentication ${type_proc} failed, cible=${cible}`);
  await Promise.all([updateEngagementUser(), setAnalyticsUser()]);
};

export const authenticationInterceptor = new AuthenticationInterceptor({
  onAuthentSucceeded,
  onAuthentFailure,
});
