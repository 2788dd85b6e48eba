import {
  handleAuthenticationErrorWithTag,
  hasNewDeviceProcedure,
  isSignInOver,
  isUserIdValid,
  openSignInScreen,
  type AuthenticationTask,
  type SignInScreenParameters,
} from '@zq/authentication';
import { handleError } from '@zq/components';
import { Either, isConsumedError, storage, type ServerAnswer } from '@zq/core';
import { OobSDKWrapper, getOwnerSeaID, oobModule } from '@zq/oob-sdk';
import { getUniqueId } from '@zq/platform';
import { closeApproval } from '@/security/signature/closeApproval';
import { Routes } from '@/shared/navigation/routes';
import { OobTechnicalError } from '../out-of-band/errors';
import { OobAuthentService, buildSendOOBA } from '../out-of-band/services';
import { isCustomerNamed } from '../post-signin/handleSasData';
import { keepRememberMe } from './keepRememberMe';

/** Entries of the customer on the sign-in screen. */
export type OobSignIn = {
  /** Eight digits, or the masked number of a remembered customer. */
  userId: string;
  rememberMe: boolean;
};

/** Parameters of the screen for the sign-in by an approval on this phone. */
export type OobAuthenticationParameters = SignInScreenParameters & {
  performAuthentication: (signIn: OobSignIn) => Promise<Either<Error, ServerAnswer>>;
  isNewDevice: boolean;
};

const reportError = handleAuthenticationErrorWithTag('[OOB_Auth]');

/** Sign-in by an approval on this phone, which must be the customer's authenticator. */
export const oobAuthenticationTask = (siteBaseUrl: string): AuthenticationTask => ({
  type_proc: 'auth_oob',
  module: oobModule,

  isAvailable: async ({ procedure }) =>
    !procedure.unavailability_reason &&
    Boolean(storage.User.getItem('authToken')) &&
    OobSDKWrapper.canApproveSignIn(findSeaID()),

  start: async ({ chgtnivauth, ...run }) => {
    const { cible, prefix = '' } = chgtnivauth;
    const baseUrl = `${siteBaseUrl}${prefix}`;
    const idSSE = findSeaID();
    const inApp = await OobSDKWrapper.canApproveSignIn(idSSE);

    return openSignInScreen<OobAuthenticationParameters>(Routes.OOBAuthentication, run, (signal) => ({
      isNewDevice: hasNewDeviceProcedure(chgtnivauth),

      performAuthentication: async ({ userId, rememberMe }) => {
        if (!idSSE) {
          return fail(new OobTechnicalError('no idSSE'));
        }
        const whoAsks = {
          userId: isUserIdValid(userId) ? userId : undefined,
          idSSE,
          profileId: storage.User.getItem('profilId'),
          inApp,
        };
        const request = await buildSendOOBA(baseUrl)(whoAsks, { signal });
        if (Either.isLeft(request)) {
          return fail(request.left);
        }
        const idTransaction = request.right.donnees?.['id-transaction'] ?? '';
        const { validateOobTransaction } = await import('@/security/signature/approvals');
        const decision = await validateOobTransaction({ transactionId: idTransaction }, signal);
        if (decision === 'ERROR') {
          // The screen of the approval has already explained the failure.
          return Either.left(new OobTechnicalError('an oob sdk error occurred'));
        }

        if (!signal.aborted) {
          // Once the customer has left, the storage may already belong to the next one.
          keepRememberMe(rememberMe);
        }
        // Sent even after a refusal, because the bank knows the customer's answer and decides.
        const signIn = {
          cible,
          idTransaction,
          idSSE,
          topIdent: rememberMe,
          topCodeEtoile: rememberMe,
          dpe: await getUniqueId(),
        };
        const outcome = await new OobAuthentService(baseUrl).authenticate(signIn, { signal });
        if (decision === 'ACCEPTED') {
          closeApproval(idTransaction);
        }
        if (Either.isRight(outcome)) {
          return outcome;
        }
        reportError(outcome.left);
        return decision === 'ACCEPTED' ? fail(outcome.left) : outcome;
      },
    }));
  },
});

/**
 * Returns the identifier under which the customer can approve on this phone. A customer whom the bank has
 * not named yet may be the owner of the phone, even if somebody else signed in last. The bank checks that
 * the approval is theirs.
 */
const findSeaID = (): string | null => (isCustomerNamed() ? OobSDKWrapper.getStoredSeaID() : getOwnerSeaID());

/** Returns an error and shows it, because the sign-in screen itself shows none. */
const fail = (error: Error): Either<Error, never> => {
  if (!isConsumedError(error) && !isSignInOver(error)) {
    handleError(error);
  }
  return Either.left(error);
};
