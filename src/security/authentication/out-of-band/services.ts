import { buildSignInService, type SignInTerms } from '@zq/authentication';
import { RequestFlag, ServiceBuilder, type CallOptions, type ServerAnswer } from '@zq/core';
import { OobTechnicalError } from './errors';

type ApprovalRequest = {
  /** Undefined for a masked number. The bank then recognises the customer by `idSSE`. */
  userId?: string;
  idSSE: string;
  profileId?: string | null;
  /** True if the customer approves on this phone. */
  inApp: boolean;
};

/** Builds the service that has the bank ask for the customer's approval of a sign-in. */
export const buildSendOOBA =
  (baseUrl: string) =>
  ({ userId, idSSE, profileId, inApp }: ApprovalRequest, options?: CallOptions) =>
    new ServiceBuilder(baseUrl).build<object, ServerAnswer<{ 'id-transaction'?: string } | null>>({
      method: 'POST',
      endpoint: `/sec/oob_sendooba${inApp ? '_inapp' : ''}.json`,
      requestFlags: RequestFlag.SIGN_IN_STEP,
    })({ user_id: userId, n10_id_sse: idSSE, profil_id: profileId || undefined }, options);

type OobSignIn = {
  /** Authentication level to reach. */
  cible: string;
  idTransaction: string;
  idSSE: string;
  topIdent: boolean;
  topCodeEtoile: boolean;
  dpe: string;
};

/** Service that signs a customer in after their approval. */
export class OobAuthentService {
  private readonly send;

  constructor(baseUrl: string) {
    this.send = buildSignInService(
      baseUrl,
      '/sec/oob_authent.json',
      (raison) => new OobTechnicalError(raison ?? undefined),
    );
  }

  authenticate = ({ topIdent, topCodeEtoile, ...signIn }: OobSignIn, terms?: SignInTerms) =>
    this.send({ ...signIn, topIdent: Number(topIdent), topCodeEtoile: Number(topCodeEtoile) }, terms);
}
