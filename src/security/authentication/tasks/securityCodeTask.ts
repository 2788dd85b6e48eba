import { FULL_LEVEL, type AuthenticationTask } from '@zq/authentication';
import { Routes } from '@/shared/navigation/routes';
import { noteNewcomer } from '@/shared/session/session';

/** Sign-in by a code sent by SMS. Few customers need it, so its module loads only then. */
export const securityCodeTask: AuthenticationTask = {
  type_proc: 'auth_csa',
  isAvailable: async () => true,
  start: async (context) => {
    // Below this level, the customer is still signing in, even if the bank has accepted their secret code and
    // demands this step only at a later request. If they leave it, their session ends. A customer who has the
    // level only needs the code for a single page, and stays signed in without it.
    if (Number(context.chgtnivauth.courant) < FULL_LEVEL) {
      noteNewcomer();
    }
    const { csaAuthenticationTask } = await import('@zq/authentication-csa');
    const settings = { csaAuthScreenRouteName: Routes.CsaAuthentication, appRoutes: Routes };
    return csaAuthenticationTask(settings).start(context);
  },
};
