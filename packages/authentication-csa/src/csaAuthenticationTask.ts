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

/** What the screen of the security code is given. */
export type CsaAuthenticationParameters = SignInScreenParameters & {
  /** The security phone as the bank shows it, with a part of it masked. */
  telephoneSecu?: string;
  /** Ends when the customer leaves. */
  signal: AbortSignal;
  authServicePrefix?: string;
  isNewDevice: boolean;
};

/** Sign-in by a code that the bank sends to the customer's security phone. */
export const csaAuthenticationTask = ({
  csaAuthScreenRouteName,
  appRoutes,
}: CsaTaskSettings): AuthenticationTask => ({
  type_proc: 'auth_csa',

  // A phone that can't receive a code has a page of its own, which `start` opens if no other procedure follows.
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
