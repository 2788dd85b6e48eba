import {
  Either,
  TechnicalError,
  decryptWithEncryptionKeyId,
  encodeParameters,
  isConsumedError,
  prependUrlSlashIfNecessary,
  serviceBuilder,
  type ServerAnswer,
  type Written,
} from '@zq/core';
import { getUniqueId } from '@zq/platform';

export type EncryptedOutcome = Promise<Either<Error, ServerAnswer>>;

const PAGE_SIZE = 15;

/** Names of the products in the address of their operations. */
const KINDS: Partial<Record<string, string>> = {
  COMPTE_FLUVIA: 'fluvia',
  COUVERTURE_SRD: 'cav',
  LIVRET_EPARGNE_POPULAIRE: 'ers',
  AVANCE_PATRIMOINE: 'avpat',
};

/** Fetches the next page of a product's operations. Future operations have only one page. */
export const fetchABMOperations = (
  idTechniquePourMobile: string,
  produit?: string | null,
  loaded = 0,
  isFuture = false,
): EncryptedOutcome => {
  if (isFuture) {
    const query = encodeParameters(
      {
        b64_idPresta: idTechniquePourMobile,
        n15_nombreOperationsDemande: PAGE_SIZE,
        n15_nombreOperationsPretDedoublonnees: 0,
        a100_timestampOperationDebutListe: '',
        a100_dateEcheanceDernierSoldeCarte: '',
      },
      'repeat',
    );
    // The bank expects the last parameter without "=" or a value.
    return get(`/abm/restit/cav/listeOperationsFutures.json?${query}&a100_timestampPremierAppel`);
  }
  const kind = KINDS[produit ?? ''];
  return kind
    ? get(`/abm/restit/${kind}/listeOperations.json`, {
        b64_idPresta: idTechniquePourMobile,
        n15_nbOcc: PAGE_SIZE,
        n15_rangOcc: loaded + 1,
        n15_nbOccParBloc: PAGE_SIZE,
        n15_numBloc: loaded + 1,
        b64_numeroCarte: '',
      })
    : // No address is known for other products.
      Promise.resolve(Either.left(new TechnicalError()));
};

/**
 * Fetches the next page of a life-insurance contract's history. `loaded` is the number of operations so far.
 */
export const fetchLifeInsuranceOperations = (idTechniquePourMobile: string, loaded = 0): EncryptedOutcome =>
  get('/asvdata/restituerHistoriqueOperations.json', {
    b64_idPresta: idTechniquePourMobile,
    n15_nbOcc: PAGE_SIZE,
    n15_rangOcc: loaded + 1,
  });

export const fetchLifeInsuranceSynthesisRequest = (idTechniquePourMobile: string): EncryptedOutcome =>
  get('/asvdata/restituerSynthesePrestation.json', { b64_idPresta: idTechniquePourMobile });

/** Fetches the characteristics from the address that came with the operations. */
export const fetchABMCharacteristics = (path: string): EncryptedOutcome =>
  get(prependUrlSlashIfNecessary(path));

/** Decrypts the answer for an older product. It is always encrypted, even if `caract` says otherwise. */
export const decryptAnswer = async <Content>({
  donnees,
  caract,
}: ServerAnswer): Promise<Either<Error, Written<Content>>> => {
  try {
    const content = await decryptWithEncryptionKeyId<Content | null>(
      donnees as string,
      await getUniqueId(),
      caract?.id_cle ?? '',
    );
    // An answer that contains only null counts as a failure.
    return content === null ? Either.left(new TechnicalError()) : Either.right(content);
  } catch (cause) {
    const isOurs = cause instanceof TechnicalError || isConsumedError(cause);
    return Either.left(isOurs ? cause : new TechnicalError((cause as Error).message));
  }
};

export const decryptOutcome = async <Content>(
  request: EncryptedOutcome,
): Promise<Either<Error, Written<Content>>> => {
  const answer = await request;
  return Either.isRight(answer) ? decryptAnswer<Content>(answer.right) : answer;
};

const get = (endpoint: string, query?: object): EncryptedOutcome =>
  serviceBuilder.build<object | void, ServerAnswer>({ method: 'GET', endpoint })(query);
