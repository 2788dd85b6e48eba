import { Either, storage } from '@zq/core';
import { handleAuthenticationErrorWithTag } from '../errors/handleAuthenticationErrorWithTag';
import { AuthenticationTaskCancelResult, type AuthenticationTask } from '../pipeline/task';
import { InscriptionObligatoireError } from './errors';
import { JetonAuthentService } from './JetonAuthentService';

/** Signs a known device in without any screen. A refusal gives way to the next procedure. */
export const tokenAuthenticationTask = (siteBaseUrl: string): AuthenticationTask => {
  const reportError = handleAuthenticationErrorWithTag('[TOKEN_Authentication]');

  return {
    type_proc: 'authniv1',
    isSilent: true,

    isAvailable: async () => typeof storage.User.getItem('authToken') === 'string',

    start: async ({ chgtnivauth: { cible, prefix = '' }, signal }) => {
      const jeton = storage.User.getItem('authToken') ?? '';
      const outcome = await new JetonAuthentService(`${siteBaseUrl}${prefix}`).fetch(
        { cible, jeton },
        // Nobody has to wait for what they have not asked for.
        { signal, patienceMs: 0 },
      );
      if (Either.isRight(outcome)) {
        return outcome.right;
      }
      reportError(outcome.left);
      return outcome.left instanceof InscriptionObligatoireError
        ? outcome.left
        : AuthenticationTaskCancelResult;
    },
  };
};
