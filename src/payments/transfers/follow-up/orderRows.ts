/*
 * Turns the details of an order into titled rows. `toRow` builds a plain row, and
 * `getPermanentTransferItems` passes those that a customer may change through `editable`, which
 * adds the label and the press handler. Rows that don't apply stay in its list with `display`
 * false, so the list has the same length and sequence for each status.
 */
import { getIntitulePeridicityForDetail, getPeriodicityDescription } from '../rules/periodicity';
import { UntilDate } from '../rules/texts';
import type { OrderDetail } from '../services/records';

/** Row of an order's details. `isEditable` rows have a button with which the customer changes them. */
export type OrderRow = {
  title: string;
  result: string;
  /**
   * Whoever draws the rows has to heed this, because hidden rows are not removed from the list.
   */
  display: boolean;
  isEditable?: boolean;
  onPress?: () => void;
  accessibilityLabel: string;
};

/**
 * A missing result becomes an empty text. That alone doesn't hide the row: the caller has to pass
 * `display`.
 */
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

type EditActions = Record<
  | 'handleEditStartDate'
  | 'handleEditEndDate'
  | 'handleEditPeriodicity'
  | 'handleEditReason'
  | 'handleEditReference',
  () => void
>;

/** Returns the rows of a permanent transfer. `actions` open the steps in which the customer changes them. */
export const getPermanentTransferItems = (order: OrderDetail, actions: EditActions): OrderRow[] => {
  const { statut } = order;
  // Also keeps the rows for an empty reason or reference visible, because a customer who may
  // change the order needs them to add one. Without the flag, empty ones are hidden.
  const isEditable = !!order.indicateurAnnulable;
  // Sets the flag, the label and the handler together, so a fixed row has neither a label nor
  // something to press.
  const editable = (fixed: OrderRow, accessibilityLabel: string, onPress: () => void): OrderRow => ({
    ...fixed,
    isEditable,
    accessibilityLabel: isEditable ? accessibilityLabel : '',
    onPress: isEditable ? onPress : undefined,
  });
  const isOver = statut === 'TERMINATED';
  const isStopped = statut === 'ARRETE';
  // For example, 'SUSPENDU' hides the next transfer but still shows "Finira le", while 'ARRETE'
  // hides both and shows the deletion date if there is one. `lastExecutionDateToDisplay` feeds
  // "Fini le" once the order is over and "Finira le" before that.
  return [
    editable(
      toRow('Prochain virement', order.dateToDisplay, statut === 'EN_COURS'),
      'Modifier la prochaine date',
      actions.handleEditStartDate,
    ),
    toRow('Commencé le', order.firstExecutionDateToDisplay, isOver && !!order.firstExecutionDateToDisplay),
    toRow('Fini le', order.lastExecutionDateToDisplay, isOver && !!order.lastExecutionDateToDisplay),
    toRow('Arrêté le', order.deletionDateToDisplay, isStopped && order.deletionDateToDisplay != null),
    editable(
      toRow(
        'Finira le',
        order.lastExecutionDateToDisplay || UntilDate.UNTIL_FURTHER_NOTICE,
        !isOver && !isStopped,
      ),
      'Modifier la date de fin',
      actions.handleEditEndDate,
    ),
    editable(
      toRow(getPeriodicityDescription(order), getIntitulePeridicityForDetail(order.periodicite), true),
      'Modifier la périodicité',
      actions.handleEditPeriodicity,
    ),
    editable(
      toRow('Motif du virement', order.motifVirement, isEditable || !!order.motifVirement),
      'Modifier le motif',
      actions.handleEditReason,
    ),
    editable(
      toRow('Référence du virement', order.referencePaiement, isEditable || !!order.referencePaiement),
      'Modifier la référence du virement',
      actions.handleEditReference,
    ),
  ];
};
