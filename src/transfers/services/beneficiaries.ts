import { serviceBuilder, type ServerAnswer } from '@zq/core';
import { vuPriHandleError } from './errors';

const MANAGEMENT = '/icd/vupri/data/gestion-beneficiaires';

const get = (endpoint: string) => ({ method: 'GET', endpoint: `${MANAGEMENT}/${endpoint}` }) as const;

/** A country to whose banks the customer may send money. */
export type Country = {
  /** Two letters. */
  code: string;
  label: string;
  isSepa: boolean;
  lengthIban: number;
  /** How its account numbers begin. */
  prefixIban: string | null;
  /** Its banks are only found by their BIC. */
  bicMandatory: boolean;
};

export type Countries = {
  countries: Country[];
  /** Nobody compares the payee's name for now. */
  vopDisabled: boolean;
};

export const CountriesVupriService = serviceBuilder.build<void, ServerAnswer<Countries>>(
  get('get-countries-authsec.json'),
  vuPriHandleError,
);
