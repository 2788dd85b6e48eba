import {
  ConsumedError,
  Either,
  RequestFlag,
  ServiceBuilder,
  type ServerAnswer,
  type ServerFailure,
  type Service,
} from '@zq/core';
import { VkTechnicalError } from './errors';
import { generateError, tryFindError } from './refusals';

export type VkAuthRequest = {
  /** Authentication level to reach. */
  cible: string;
  /** Cryptogram of the keypad on which the code was typed. */
  cryptocvcs: string;
  /** What the keypad's grid gives for the six keys pressed. */
  codsec: readonly string[];
  deviceUniqueId: string;
  userId?: string | null;
  jeton?: string | null;
  topCodeEtoile?: boolean | null;
  topIdent?: boolean | null;
  ktokenPdc?: string | null;
  bioHashDatabase?: string | null;
  profilId?: string | null;
};

/** Sends the secret code to the bank's sign-in service. */
export class VkAuthentService {
  private readonly send: Service<object, ServerAnswer>;

  /** The base URL ends with the prefix of the step-up demand. */
  constructor(baseUrl: string) {
    this.send = new ServiceBuilder(baseUrl).build(
      { method: 'POST', endpoint: '/sec/vk/authent.json', requestFlags: RequestFlag.AUTH_REQUEST },
      toRefusal,
    );
  }

  authenticate = async (request: VkAuthRequest): Promise<Either<Error, ServerAnswer>> => {
    const outcome = await this.send(generateVkAuthRequestParams(request));
    // The bank also refuses inside an answer that calls itself a success.
    const status = Either.isRight(outcome) ? outcome.right.commun : undefined;
    const refusal = tryFindError(status?.raison, status?.action);
    return refusal ? Either.left(refusal) : outcome;
  };
}

export const generateVkAuthRequestParams = (request: VkAuthRequest) => ({
  vk_op: 'auth',
  cible: request.cible,
  cryptocvcs: request.cryptocvcs,
  codsec: request.codsec,
  dpe: request.deviceUniqueId,
  user_id: request.userId || undefined,
  jeton: request.jeton || undefined,
  top_code_etoile: toFlag(request.topCodeEtoile),
  top_ident: toFlag(request.topIdent),
  ktoken_pdc: request.ktokenPdc || undefined,
  bio_hash_database: request.bioHashDatabase ?? undefined,
  profil_id: request.profilId || undefined,
});

const toFlag = (value?: boolean | null) => (typeof value === 'boolean' ? Number(value) : undefined);

const toRefusal = (failure?: ServerFailure) =>
  failure
    ? generateError(failure.commun?.raison, failure.commun?.action)
    : new ConsumedError(new VkTechnicalError('err_tech'));
