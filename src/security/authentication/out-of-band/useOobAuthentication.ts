/*
 * Binds the shared sign-in hook to the `OobSignIn` data, without a wrapper around it.
 */
import { usePerformAuthentication } from '@zq/authentication';
import type { OobSignIn } from '../tasks/oobAuthenticationTask';

export const useOobAuthentication = usePerformAuthentication<OobSignIn>;
