import type { AuthenticationTask } from '@zq/authentication';
import { Routes } from '@/shared/navigation/routes';
import { noteNewcomer } from '@/shared/session/session';

/** Sign-in by a code sent by SMS. Few customers need it, so its module loads only then. */
export const securityCodeTask: AuthenticationTask = {
  type_proc: 'auth_csa',
  isAvailable: async () => true,
  start: async (context) => {
    // The bank may already have accepted this customer's code, and demand the step only at a later request. If
    // they leave it, their session ends.
    noteNewcomer();
    const { csaAuthenticationTask } = await import('@zq/authentication-csa');
    const settings = { csaAuthScreenRouteName: Routes.CsaAuthentication, appRoutes: Routes };
    return csaAuthenticationTask(settings).start(context);
  },
};
