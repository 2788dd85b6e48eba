import type { Cents } from '../operations/Operation';
import type { Day } from '../world/days';
import type { Payee } from './Beneficiary';

export type OrderStatus =
  | 'EN_COURS'
  | 'EN_CREATION'
  | 'TRAITE'
  | 'TERMINATED'
  | 'ANNULE'
  | 'ARRETE'
  | 'SUSPENDU'
  | 'REFUSE'
  | 'TERMINATED_SUSPENDU'
  /** Status that the application doesn't know. */
  | 'EN_ANALYSE';

/** Transfer that a customer has ordered, with its status. */
export type Order = {
  id: string;
  status: OrderStatus;
  /** SCT: one-off. INS: instant. VPR: permanent. Some products have a type of their own, such as PEA. */
  type: string;
  amount: Cents;
  from: { label: string; iban: string };
  to: { label: string; iban: string };
  reason: string;
  reference: string;
  /** Day of the transfer. For a permanent one, the day of the next payment. */
  day: Day;
  payee?: Payee;
  schedule?: Schedule;
  /** True for a Wero payment. */
  isWero?: boolean;
  rejection?: { code: string; reason: string };
};

export type Schedule = {
  /** For example "mensuelle". */
  periodicity: string;
  start: Day;
  /** Undefined if the payments go on until the customer stops them. */
  end?: Day;
  stopped?: Day;
  /** Past payments, newest first. */
  payments: { day: Day; status: OrderStatus }[];
};

/** True while the customer can cancel or change an order. For a permanent one, this includes payment days. */
export const isOpen = ({ status, day, schedule, isWero }: Order, today: Day): boolean =>
  status === 'EN_COURS' && !isWero && (schedule !== undefined || day > today);
