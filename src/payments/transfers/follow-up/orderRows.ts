import type { OrderRow } from '../rules/orders';
import type { OrderDetail } from '../services/records';

export const toRow = (title: string, result: string | null | undefined, display = true): OrderRow => ({
  title,
  result: result ?? '',
  display,
  accessibilityLabel: '',
});

/** Returns the rows for the reason and the reference that the customer gave. */
export const textRows = ({ motifVirement, referencePaiement }: OrderDetail): OrderRow[] => [
  toRow('Motif du virement', motifVirement, !!motifVirement),
  toRow('Référence du virement', referencePaiement, !!referencePaiement),
];
