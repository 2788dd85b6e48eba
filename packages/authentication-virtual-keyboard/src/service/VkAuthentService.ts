import {
  AccesBloqueError,
  AccesSuspenduError,
  JetonError,
  PasAccesBadError,
  buildSignInService,
  findRefusal,
  type SignInTerms,
} from '@zq/authentication';
import { ConsumedError, Either, type ServerAnswer } from '@zq/core';
import {
  AbonnementEnOppositionError,
  AccesEnOppositionError,
  AuthentAutresError,
  AutreClientJetonError,
  AutreClientProfilError,
  EchecAuthentError,
  ExpiredProvisionalPasswordError,
  IdPPError,
  InscriptionObligatoireError,
  KeyboardError,
  MaxTryReachedError,
  VkTechnicalError,
} from './errors';

export type VkAuthRequest = {
  /** Authentication level to reach. */
  cible: string;
  /** Cryptogram of the keypad on which the code was typed. */
  cryptocvcs: string;
  /** Codes of the six keys pressed. */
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

/** Service that signs a customer in with their secret code. */
export class VkAuthentService {
  static readonly TAG = 'VkAuthentService';

  readonly fetch;

  /** `baseUrl` ends with the prefix that the bank gave when it demanded the sign-in. */
  constructor(baseUrl: string) {
    this.fetch = buildSignInService(baseUrl, '/sec/vk/authent.json', VkAuthentService.generateError);
  }

  authenticate = async (
    request: VkAuthRequest,
    terms?: SignInTerms,
  ): Promise<Either<Error, ServerAnswer>> => {
    const outcome = await this.fetch(VkAuthentService.generateVkAuthRequestParams(request), terms);
    const refusal = Either.isRight(outcome) ? findRefusalIn(outcome.right) : undefined;
    return refusal ? Either.left(refusal) : outcome;
  };

  static readonly generateVkAuthRequestParams = (request: VkAuthRequest) => ({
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

  static readonly tryFindError = findRefusal([
    EchecAuthentError,
    VkTechnicalError,
    PasAccesBadError,
    AbonnementEnOppositionError,
    AccesBloqueError,
    AccesSuspenduError,
    AccesEnOppositionError,
    AuthentAutresError,
    AutreClientJetonError,
    ExpiredProvisionalPasswordError,
    JetonError,
    KeyboardError,
    MaxTryReachedError,
    AutreClientProfilError,
    InscriptionObligatoireError,
    IdPPError,
  ]);

  static readonly generateError = (raison?: string | null, action?: string | null): Error => {
    const unlisted = new VkTechnicalError(raison ?? undefined);
    // With this refusal, the bank demands a further step. The screens of that step tell
    // the customer what to do.
    const fallback = raison === LEVEL_TOO_LOW ? new ConsumedError(unlisted) : unlisted;
    return VkAuthentService.tryFindError(raison, action) ?? fallback;
  };
}

const LEVEL_TOO_LOW = 'niv_auth_insuff';

/**
 * Returns the refusal in an answer whose status is a success. The bank can add reasons that this version doesn't
 * know. They only count as a refusal if the answer has nothing that a sign-in goes on with.
 */
const findRefusalIn = ({ commun, donnees, chgtnivauth }: ServerAnswer): Error | undefined => {
  const { raison, action, blocage } = commun ?? {};
  const goesOn = !raison || raison === LEVEL_TOO_LOW || donnees || chgtnivauth || blocage;
  return goesOn
    ? VkAuthentService.tryFindError(raison, action)
    : VkAuthentService.generateError(raison, action);
};

const toFlag = (value?: boolean | null) => (typeof value === 'boolean' ? Number(value) : undefined);
