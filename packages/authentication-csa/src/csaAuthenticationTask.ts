import {
  AuthenticationTaskCancelResult,
  hasNewDeviceProcedure,
  openSignInScreen,
  type AuthenticationTask,
  type SignInScreenParameters,
} from '@zq/authentication';
import { ReactNavigationHelper, UnavailablePhoneError } from '@zq/core';
import { getUnavailabilityReason, type SecurityPhoneRoutes } from './unavailability';

type CsaTaskSettings = { csaAuthScreenRouteName: string; appRoutes: SecurityPhoneRoutes };

/** Parameters of the screen on which the customer types the code. */
export type CsaAuthenticationParameters = SignInScreenParameters & {
  /** Phone number that receives the code, partly masked. */
  telephoneSecu?: string;
  /** Aborts when the customer leaves the procedure. */
  signal: AbortSignal;
  authServicePrefix?: string;
  isNewDevice: boolean;
};

/** Sign-in by a code that the bank sends by SMS. */
export const csaAuthenticationTask = ({
  csaAuthScreenRouteName,
  appRoutes,
}: CsaTaskSettings): AuthenticationTask => ({
  type_proc: 'auth_csa',

  // True even if the phone can't receive a code. `start` then opens a page that helps the customer, unless
  // another procedure follows.
  isAvailable: async () => true,

  start: async (context) => {
    const { chgtnivauth, procedure, hasNext } = context;
    const unavailability = getUnavailabilityReason(procedure);
    if (unavailability && hasNext) {
      return AuthenticationTaskCancelResult;
    }
    if (unavailability) {
      ReactNavigationHelper.navigate(appRoutes[unavailability.route], unavailability.params);
      return new UnavailablePhoneError(unavailability.unavailibilityReason);
    }
    return openSignInScreen<CsaAuthenticationParameters>(csaAuthScreenRouteName, context, (signal) => ({
      telephoneSecu: procedure.ts ?? undefined,
      signal,
      authServicePrefix: chgtnivauth.prefix,
      isNewDevice: hasNewDeviceProcedure(chgtnivauth),
    }));
  },
});
