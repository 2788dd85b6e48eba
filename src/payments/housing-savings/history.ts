/*
 * Merges the bank's history, an object with one list per status, into a single sorted array. A
 * payment doesn't carry its own status, so the name of its list is turned into a label and an LED
 * before the lists are joined.
 */
import { formatToDateUtc } from '@zq/core';
import type { OrderLed } from '@/payments/common/orders/StatusHeaderTitle';
import type { PelVirement } from './records';

/**
 * A list that isn't named here keeps its payments, with an empty label and the "inactive" LED.
 */
const states: Partial<Record<string, { label: string; led: OrderLed }>> = {
  virementsEnAttente: { label: 'En cours', led: 'inProgress' },
  virementsRealises: { label: 'Traité', led: 'active' },
  virementsRejetes: { label: 'Refusé', led: 'blocked' },
  virementsAnnules: { label: 'Annulé', led: 'inactive' },
};

/** Returns the status of all payments in one of the bank's lists, such as "virementsRealises". */
export const getStatusLabel = (list: string): string => states[list]?.label ?? '';
export const getStatusLedKind = (list: string): OrderLed => states[list]?.led ?? 'inactive';

export type PelHistoryRow = PelVirement & { status: string; statusLedKind: OrderLed };

/** Returns the payments of all lists, the latest first. */
export const toHistoryRows = (history: object): PelHistoryRow[] =>
  Object.entries(history)
    .filter((entry): entry is [string, PelVirement[]] => Array.isArray(entry[1]))
    .flatMap(([list, payments]) =>
      payments.map((payment) => ({
        ...payment,
        status: getStatusLabel(list),
        statusLedKind: getStatusLedKind(list),
      })),
    )
    .toSorted((one, other) => toMoment(other).localeCompare(toMoment(one)));

/**
 * Brings days and time stamps into one text form, which can be compared as strings. The sort is
 * stable, so equal dates keep the order of the lists.
 */
const toMoment = ({ date }: PelVirement) => formatToDateUtc(date ?? '');
