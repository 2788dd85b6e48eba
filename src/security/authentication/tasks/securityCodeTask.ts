import type { AuthenticationTask } from '@zq/authentication';
import { Routes } from '@/shared/navigation/routes';

/** Sign-in by SMS code, which few customers meet: its code stays out of the start of the application. */
export const securityCodeTask: AuthenticationTask = {
  type_proc: 'auth_csa',
  isAvailable: async () => true,
  start: async (context) => {
    const { csaAuthenticationTask } = await import('@zq/authentication-csa');
    const settings = { csaAuthScreenRouteName: Routes.CsaAuthentication, appRoutes: Routes };
    return csaAuthenticationTask(settings).start(context);
  },
};
