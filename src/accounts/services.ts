/*
 * Builds the GET requests that read a customer's accounts, RIB, transaction id, account
 * characteristics and operation categories, and wraps most of them in functions that turn plain
 * arguments into query parameters. The list of accounts has two builds of one request, which
 * differ only in whether errors are handled in the UI. Characteristics take two calls in order:
 * `fetchIdTransaction` for the account, then `fetchCharacteristicAccount` with the same technical
 * id and the transaction id.
 */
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

/**
 * A field can be absent as well as null, so code that reads it must handle both.
 */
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

/** Sends a GET request with the content type of a form, which some account services require. */
const asForm: { fetch: typeof RequestService.fetch } = {
  // The headers are replaced, not merged: headers already in `request.options` are dropped, while
  // its other options are kept.
  fetch: (request) =>
    RequestService.fetch({
      ...request,
      options: { ...request.options, headers: { 'Content-Type': FORM_CONTENT_TYPE } },
    }),
};

/**
 * `isQuiet` is inverted on its way to `handleFetchUIErrors`: true gives false.
 */
const buildAccountsService = (isQuiet: boolean) =>
  serviceBuilder.build<{ n10_avecMontant: 0 | 1 }, AccountsListAnswer>({
    method: 'GET',
    endpoint: '/icd/cbo/data/liste-prestations-authsec.json',
    lists: { donnees: { syntheseParGroupeProduit: [{ prestations: [] }] } },
    handleFetchUIErrors: !isQuiet,
  });

const requestAccounts = buildAccountsService(false);
const requestAccountsQuietly = buildAccountsService(true);

/**
 * `asForm` is spread last, so its `fetch` wins over one that an earlier entry might bring.
 */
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

/** Fetches the categories that an operation can have. `an200_idSplite` is its current category. */
export const categoriesService = serviceBuilder.build<{ an200_idSplite: string }, CategoriesAnswer>(
  {
    method: 'GET',
    endpoint: '/icd/cbo/data/liste-categories-v2-authsec.json',
    lists: { donnees: { categories: [{ sousCategories: [] }] } },
  },
  cboHandleError,
);

/**
 * Requests the list of accounts in the background. A failure isn't shown, because the customer didn't ask for
 * the list.
 */
export const refetchAccounts = () => requestAccountsQuietly({ n10_avecMontant: 1 });

/**
 * Leaves the amounts out unless asked, whereas `refetchAccounts` requests them.
 */
export const fetchAccounts = async (
  avecMontant = false,
  options?: CallOptions,
): Promise<Either<Error, AccountsListAnswer>> => {
  // The samples are imported only when mocks are on. They are wrapped in `Either.right`, so
  // callers handle them like a real answer; `options` has no effect here.
  if (ENV.useCboMocks) {
    const { sampleAccounts } = await import('./sampleAccounts');
    return Either.right(sampleAccounts(avecMontant));
  }
  // The query takes a number instead of a boolean: true is sent as 1, false as 0.
  return requestAccounts({ n10_avecMontant: avecMontant ? 1 : 0 }, options);
};

export const fetchRibAccount = (idTechnique: string) =>
  requestRib({ b64e200_prestationIdTechnique: idTechnique });

export const fetchIdTransaction = (idTechnique: string) =>
  requestIdTransaction({ b64e200_prestationIdTechnique: idTechnique });

/** Fetches the characteristics of an account. Each request needs a new transaction id. */
export const fetchCharacteristicAccount = (idTechnique: string, idTransaction: string) =>
  requestCharacteristics({
    b64e200_prestationIdTechnique: idTechnique,
    b64e200_transactionId: idTransaction,
  });
