import { Either, storage } from '@zq/core';
import { handleAuthenticationErrorWithTag } from '../errors/handleAuthenticationErrorWithTag';
import { AuthenticationTaskCancelResult, type AuthenticationTask } from '../pipeline/task';
import { InscriptionObligatoireError } from './errors';
import { JetonAuthentService } from './JetonAuthentService';

/** Procedure that signs in a known device without a screen. After a refusal, the next procedure starts. */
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
        // The customer hasn't asked for this sign-in, so their next one must not wait for it.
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
