import { formatDateFr, parseDateFrToUtc, parseDateOptionFrToDate } from '@zq/core';
import type { OrderLed } from '@/payments/common/orders/StatusHeaderTitle';
import type { OrderDetail } from '../services/records';
import { today } from './schedule';

export const Status = {
  EN_COURS: 'En cours',
  ANNULE: 'Annulé',
  ARRETE: 'Arrêté',
  REFUSE: 'Refusé',
  TRAITE: 'Traité',
  TERMINATED: 'Terminé',
  SUSPENDU: 'Suspendu',
  EN_CREATION: 'En cours  de création',
  EN_COURS_DE_TRAITEMENT: 'En cours de traitement',
} as const;

const states: Partial<Record<string, { label: string; led: OrderLed }>> = {
  EN_COURS: { label: Status.EN_COURS, led: 'inProgress' },
  EN_CREATION: { label: Status.EN_CREATION, led: 'inProgress' },
  TRAITE: { label: Status.TRAITE, led: 'active' },
  TERMINATED: { label: Status.TERMINATED, led: 'active' },
  ANNULE: { label: Status.ANNULE, led: 'inactive' },
  ARRETE: { label: Status.ARRETE, led: 'inactive' },
  SUSPENDU: { label: Status.SUSPENDU, led: 'inactive' },
  REFUSE: { label: Status.REFUSE, led: 'blocked' },
  TERMINATED_SUSPENDU: { label: Status.REFUSE, led: 'blocked' },
};

/** Returns the label of a status. `isLong` is for headers with room for "En cours de traitement". */
export const statusToDisplay = (statut: string | null | undefined, isLong: boolean): string =>
  isLong && statut === 'EN_COURS'
    ? Status.EN_COURS_DE_TRAITEMENT
    : (states[statut ?? '']?.label ?? statut ?? '');

export const getLedKindStatus = (statut?: string | null): OrderLed =>
  states[statut ?? '']?.led ?? 'inProgress';

/**
 * True if the page has to say that a change counts from the next payment on. This is the case on the day of a
 * payment, unless that payment is the last one.
 */
export const shouldShowEditMessage = (
  statut: string | null | undefined,
  nextDate: string | null | undefined,
  endDate: string | null | undefined,
  isFolder?: boolean,
): boolean => {
  const now = today();
  const goesOn = !endDate || parseDateFrToUtc(endDate) > now;
  const isToday = parseDateOptionFrToDate(nextDate)?.getTime() === now.getTime();
  return statut === 'EN_COURS' && !!isFolder && isToday && goesOn;
};

/**
 * Returns the day of the next payment if the bank makes it later than requested, because the requested day is no
 * working day. Compares only the days, because the bank can add a time to one of them.
 */
export const movedDayOf = ({ nextDueDateRequested, dateToDisplay }: OrderDetail): string | undefined => {
  const [requested, day] = [nextDueDateRequested, dateToDisplay].map((date) => date && formatDateFr(date));
  return day && day !== requested && day !== formatDateFr(today()) ? day : undefined;
};
