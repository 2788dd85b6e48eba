import { transferAmountOf } from '@/payments/common/amounts';
import type { OrderDetail } from '../services/records';
import type { ModificationQuery } from '../services/services';

/** The amount is missing when the bank has not told it. */
export type OrderChange = Omit<ModificationQuery, 'an200_amount'> & { an200_amount?: string };

/** A change sends the whole order again: this is all that it leaves as it is. */
export const unchangedOrder = (order: OrderDetail): OrderChange => {
  const amount = transferAmountOf(order.montantVirement);
  return {
    an200_idTransfer: order.refSI,
    dt10_nextDueDate: order.nextDueDateRequested || undefined,
    dt10_endDate: order.lastExecutionDateToDisplay || undefined,
    cl200_periodicity: order.periodicite || undefined,
    cl500_motif: order.motifVirement || undefined,
    cl500_referencePaiement: order.referencePaiement || undefined,
    an200_amount: amount === null ? undefined : String(amount),
  };
};
