import { DataStore, ENV, Either, serviceBuilder, type Service, type ServiceBuilder } from '@zq/core';
import type {
  LastOperationsAnswer,
  OperationsCourantesAnswer,
  OperationsFuturesAnswer,
  RefundOperationsAnswer,
} from './records';

type AccountQuery = { b64e200_prestationIdTechnique: string };

type BookedQuery = AccountQuery & {
  /** If true, the bank sends the next batch of older operations. The bank remembers which one that is. */
  an200_operationsSupplementaires: boolean;
  cl200_libelleOperation?: string;
};

type FilteredQuery = AccountQuery & { cl200_libelleOperation: string; n10_nbMois?: number };

type Outcome<Answer> = Promise<Either<Error, Answer>>;

const fetchBooked = serviceBuilder.build<BookedQuery, OperationsCourantesAnswer>({
  method: 'GET',
  endpoint: '/icd/cbo/data/liste-operations-comptabilisees-intradays-authsec.json',
  lists: { donnees: { operations: { operations: [] } } },
});

const fetchFuture = serviceBuilder.build<AccountQuery, OperationsFuturesAnswer>({
  method: 'GET',
  endpoint: '/icd/cbo/data/liste-operations-futures-sans-cdd-non-debitees-authsec.json',
  lists: { donnees: { operations: { operations: [] } } },
});

const fetchFiltered = serviceBuilder.build<FilteredQuery, OperationsCourantesAnswer>({
  method: 'GET',
  endpoint: '/icd/cbo/data/liste-operations-authsec.json',
  lists: { donnees: { operations: { operations: [] } } },
});

const fetchRefunds = serviceBuilder.build<AccountQuery, RefundOperationsAnswer>({
  method: 'GET',
  endpoint: '/icd/cbo/data/liste-operations-regularisees-authsec.json',
  lists: { donnees: { operations: [] } },
});

type FetchOperations = {
  (account: string, more: boolean, booked: true, label?: string): Outcome<OperationsCourantesAnswer>;
  (account: string, more: boolean, booked: false): Outcome<OperationsFuturesAnswer>;
};

/**
 * Fetches an account's booked or future operations. For booked ones, `more` requests the next batch, and
 * `label` searches for a text.
 */
export const fetchOperations = (async (account: string, more: boolean, booked: boolean, label?: string) => {
  if (ENV.useCboMocks) {
    const { sampleFutureOperations, sampleOperations } = await import('./sampleOperations');
    return Either.right(booked ? sampleOperations() : sampleFutureOperations());
  }
  const query = { b64e200_prestationIdTechnique: account };
  return booked
    ? fetchBooked({
        ...query,
        an200_operationsSupplementaires: more,
        // Phones type typographic apostrophes, but the bank's labels only contain straight ones.
        cl200_libelleOperation: label?.replaceAll('’', "'") || undefined,
      })
    : fetchFuture(query);
}) as FetchOperations;

/** Fetches what the bank paid back on an account. This service expects `idTechniquePourMobile`. */
export const fetchRefundOperations = (idTechniquePourMobile: string): Outcome<RefundOperationsAnswer> =>
  fetchRefunds({ b64e200_prestationIdTechnique: idTechniquePourMobile });

/** Fetches the booked operations of the last months whose label contains a text. */
export const fetchOperationsFilteredByLabelAndByNbMonth = async ({
  n10_nbMois = 3,
  ...query
}: FilteredQuery): Outcome<OperationsCourantesAnswer> => {
  if (ENV.useCboMocks) {
    const { sampleOperations } = await import('./sampleOperations');
    return Either.right(sampleOperations());
  }
  return fetchFiltered({ ...query, n10_nbMois });
};

export const buildLastOperationsStore = (builder: ServiceBuilder): DataStore<void, LastOperationsAnswer> => {
  const service: Service<void, LastOperationsAnswer> = builder.build({
    method: 'GET',
    endpoint: '/abm/restit/perso/ope_compte.json',
  });
  return new DataStore(service);
};
