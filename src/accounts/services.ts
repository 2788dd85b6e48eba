import {
  ENV,
  Either,
  FORM_CONTENT_TYPE,
  RequestService,
  WITH_DATA,
  serviceBuilder,
  type CallOptions,
  type ServerAnswer,
} from '@zq/core';
import { cboHandleError, cboHandleUnanswered } from './cboHandleError';
import type { CharacteristicsAnswer } from './operations/characteristics/records';
import type { AccountsListAnswer } from './prestation';

type AccountQuery = { b64e200_prestationIdTechnique: string };

export type RibAnswer = ServerAnswer<
  Partial<
    Record<
      | 'civiliteTitulaire'
      | 'rueAdresseAgence'
      | 'villeCodePostalAgence'
      | 'codeBanque'
      | 'codeGuichetAgence'
      | 'numeroCompte'
      | 'cleRib'
      | 'ibanFormate'
      | 'bic',
      string | null
    >
  >
>;

export type SubCategory = { id: string; libelle: string };
export type Category = { id: string; libelle: string; sousCategories: SubCategory[] };
export type CategoriesAnswer = ServerAnswer<{ categories: Category[] }>;

/** Some account services want a form's content type on a GET as well. */
const asForm: { fetch: typeof RequestService.fetch } = {
  fetch: (request) =>
    RequestService.fetch({
      ...request,
      options: { ...request.options, headers: { 'Content-Type': FORM_CONTENT_TYPE } },
    }),
};

const buildAccountsService = (isQuiet: boolean) =>
  serviceBuilder.build<{ n10_avecMontant: 0 | 1 }, AccountsListAnswer>({
    method: 'GET',
    endpoint: '/icd/cbo/data/liste-prestations-authsec.json',
    lists: { donnees: { syntheseParGroupeProduit: [{ prestations: [] }] } },
    handleFetchUIErrors: !isQuiet,
  });

const requestAccounts = buildAccountsService(false);
const requestAccountsQuietly = buildAccountsService(true);

const requestRib = serviceBuilder.build<AccountQuery, RibAnswer>({
  method: 'GET',
  endpoint: '/icd/cbo/data/rib-authsec.json',
  ...WITH_DATA,
  ...asForm,
});

const requestIdTransaction = serviceBuilder.build<AccountQuery, ServerAnswer<string>>({
  method: 'GET',
  endpoint: '/icd/cbo/data/get-idtransaction-authsec.json',
});

const requestCharacteristics = serviceBuilder.build<
  AccountQuery & { b64e200_transactionId: string },
  CharacteristicsAnswer
>(
  {
    method: 'GET',
    endpoint: '/icd/cbo/data/recapitulatif-prestation-authsec.json',
    lists: { donnees: { caracteristiquesLivretDTO: { tauxParTranche: [] } } },
    ...asForm,
  },
  cboHandleUnanswered,
);

/** What an operation can be categorised as; the bank wants to know what it is now. */
export const categoriesService = serviceBuilder.build<{ an200_idSplite: string }, CategoriesAnswer>(
  {
    method: 'GET',
    endpoint: '/icd/cbo/data/liste-categories-v2-authsec.json',
    lists: { donnees: { categories: [{ sousCategories: [] }] } },
  },
  cboHandleError,
);

/** The customer has not asked for it, and hears of no failure. */
export const refetchAccounts = () => requestAccountsQuietly({ n10_avecMontant: 1 });

export const fetchAccounts = async (
  avecMontant = false,
  options?: CallOptions,
): Promise<Either<Error, AccountsListAnswer>> => {
  if (ENV.useCboMocks) {
    const { sampleAccounts } = await import('./sampleAccounts');
    return Either.right(sampleAccounts(avecMontant));
  }
  return requestAccounts({ n10_avecMontant: avecMontant ? 1 : 0 }, options);
};

export const fetchRibAccount = (idTechnique: string) =>
  requestRib({ b64e200_prestationIdTechnique: idTechnique });

export const fetchIdTransaction = (idTechnique: string) =>
  requestIdTransaction({ b64e200_prestationIdTechnique: idTechnique });

/** What the bank tells of an account; it wants a fresh transaction id for each consultation. */
export const fetchCharacteristicAccount = (idTechnique: string, idTransaction: string) =>
  requestCharacteristics({
    b64e200_prestationIdTechnique: idTechnique,
    b64e200_transactionId: idTransaction,
  });
