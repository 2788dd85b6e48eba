import type { AuthenticationTask } from '@zq/authentication';
import { Routes } from '@/shared/navigation/routes';

/** Sign-in by a code sent by SMS. Few customers need it, so its module loads only then. */
export const securityCodeTask: AuthenticationTask = {
  type_proc: 'auth_csa',
  isAvailable: async () => true,
  start: async (context) => {
    const { csaAuthenticationTask } = await import('@zq/authentication-csa');
    const settings = { csaAuthScreenRouteName: Routes.CsaAuthentication, appRoutes: Routes };
    return csaAuthenticationTask(settings).start(context);
  },
};
