import { formatDateFr, parseDateOptionFrToDate } from '@zq/core';
import { transferAmountOf } from '@/payments/common/amounts';
import type { OrderDetail } from '../services/records';
import type { ModificationQuery } from '../services/services';

/** The amount is missing when the bank has not told it. */
export type OrderChange = Omit<ModificationQuery, 'an200_amount'> & { an200_amount?: string };

/** When the order is made next. A reset forgets the day that the customer was about to change. */
export const getNextDueDate = (order: OrderDetail, startDate: Date | null): Date | undefined =>
  startDate ?? parseDateOptionFrToDate(order.nextDueDateRequested);

/** A change sends the whole order again: this is all that it leaves as it is. */
export const unchangedOrder = (order: OrderDetail, startDate: Date | null): OrderChange => {
  const amount = transferAmountOf(order.montantVirement);
  const nextDueDate = getNextDueDate(order, startDate);
  return {
    an200_idTransfer: order.refSI,
    dt10_nextDueDate: nextDueDate && formatDateFr(nextDueDate),
    dt10_endDate: order.lastExecutionDateToDisplay || undefined,
    cl200_periodicity: order.periodicite || undefined,
    cl500_motif: order.motifVirement || undefined,
    cl500_referencePaiement: order.referencePaiement || undefined,
    an200_amount: amount === null ? undefined : String(amount),
  };
};
