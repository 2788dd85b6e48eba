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
  /** The application has no word for it. */
  | 'EN_ANALYSE';

/** What a customer has ordered, and what became of it. */
export type Order = {
  id: string;
  status: OrderStatus;
  /** "SCT", "INS", "VPR" or the type of a product. */
  type: string;
  amount: Cents;
  from: { label: string; iban: string };
  to: { label: string; iban: string };
  reason: string;
  reference: string;
  /** When it is or was made; for a permanent transfer the next time. */
  day: Day;
  payee?: Payee;
  schedule?: Schedule;
  /** Between people, by their phones. */
  isWero?: boolean;
  rejection?: { code: string; reason: string };
};

export type Schedule = {
  /** The bank's word, "mensuelle". */
  periodicity: string;
  start: Day;
  /** Nothing means until further notice. */
  end?: Day;
  stopped?: Day;
  /** Newest first. */
  payments: { day: Day; status: OrderStatus }[];
};

/** Whether the customer may still take it back; a permanent one can be changed on the day of a payment too. */
export const isOpen = ({ status, day, schedule, isWero }: Order, today: Day): boolean =>
  status === 'EN_COURS' && !isWero && (schedule !== undefined || day > today);
