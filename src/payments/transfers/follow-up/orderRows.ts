import type { OrderRow } from '../rules/orders';
import type { OrderDetail } from '../services/records';

export const toRow = (title: string, result: string | null | undefined, display = true): OrderRow => ({
  title,
  result: result ?? '',
  display,
  accessibilityLabel: '',
});

/** What the customer has written to the order. */
export const textRows = ({ motifVirement, referencePaiement }: OrderDetail): OrderRow[] => [
  toRow('Motif du virement', motifVirement, !!motifVirement),
  toRow('Référence du virement', referencePaiement, !!referencePaiement),
];
