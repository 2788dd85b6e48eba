import { formatDateFr } from '@zq/core';
import { transferAmountOf } from '@/payments/common/amounts';
import type { OrderDetail } from '../services/records';
import type { ModificationQuery } from '../services/services';

/** The fields of an order that a change sends. The amount is undefined if the bank's answer lacks it. */
export type OrderChange = Omit<ModificationQuery, 'an200_idTransfer' | 'an200_amount'> & {
  an200_amount?: string;
};

/** Each field has to be named, even if it has no value. The next change would clear a forgotten one. */
type EachField = { [Name in keyof Required<OrderChange>]: OrderChange[Name] };

/**
 * Returns the fields of an order as they are. A change sends all of them, because the bank takes an order as
 * a whole.
 */
export const unchangedOrder = (order: OrderDetail): EachField => {
  const amount = transferAmountOf(order.montantVirement);
  return {
    dt10_nextDueDate: withoutTime(order.nextDueDateRequested),
    dt10_endDate: withoutTime(order.lastExecutionDateToDisplay),
    cl200_periodicity: order.periodicite || undefined,
    cl500_motif: order.motifVirement || undefined,
    cl500_referencePaiement: order.referencePaiement || undefined,
    an200_amount: amount === null ? undefined : String(amount),
  };
};

/** Returns a date of an order without its time, because a change has no room for one. */
export const withoutTime = (text?: string | null): string | undefined =>
  text ? formatDateFr(text) : undefined;
