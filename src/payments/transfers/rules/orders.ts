import { parseDateFrToUtc, parseDateOptionFrToDate } from '@zq/core';
import type { OrderLed } from '@/payments/common/orders/StatusHeaderTitle';
import type { OrderDetail } from '../services/records';
import { getIntitulePeridicityForDetail, getPeriodicityDescription } from './periodicity';
import { today } from './schedule';
import { UntilDate } from './texts';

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

/** Row of an order's details. `isEditable` rows have a button with which the customer changes them. */
export type OrderRow = {
  title: string;
  result: string;
  display: boolean;
  isEditable?: boolean;
  onPress?: () => void;
  accessibilityLabel: string;
};

type EditActions = Record<
  | 'handleEditStartDate'
  | 'handleEditEndDate'
  | 'handleEditPeriodicity'
  | 'handleEditReason'
  | 'handleEditReference',
  () => void
>;

export const getPermanentTransferItems = (order: OrderDetail, actions: EditActions): OrderRow[] => {
  const { statut } = order;
  const isEditable = !!order.indicateurAnnulable;
  const row = (title: string, result: string | null | undefined, display: boolean): OrderRow => ({
    title,
    result: result ?? '',
    display,
    accessibilityLabel: '',
  });
  const editable = (fixed: OrderRow, accessibilityLabel: string, onPress: () => void): OrderRow => ({
    ...fixed,
    isEditable,
    accessibilityLabel: isEditable ? accessibilityLabel : '',
    onPress: isEditable ? onPress : undefined,
  });
  const isOver = statut === 'TERMINATED';
  const isStopped = statut === 'ARRETE';
  return [
    editable(
      row('Prochain virement', order.dateToDisplay, statut === 'EN_COURS'),
      'Modifier la prochaine date',
      actions.handleEditStartDate,
    ),
    row('Commencé le', order.firstExecutionDateToDisplay, isOver && !!order.firstExecutionDateToDisplay),
    row('Fini le', order.lastExecutionDateToDisplay, isOver && !!order.lastExecutionDateToDisplay),
    row('Arrêté le', order.deletionDateToDisplay, isStopped && order.deletionDateToDisplay != null),
    editable(
      row(
        'Finira le',
        order.lastExecutionDateToDisplay || UntilDate.UNTIL_FURTHER_NOTICE,
        !isOver && !isStopped,
      ),
      'Modifier la date de fin',
      actions.handleEditEndDate,
    ),
    editable(
      row(getPeriodicityDescription(order), getIntitulePeridicityForDetail(order.periodicite), true),
      'Modifier la périodicité',
      actions.handleEditPeriodicity,
    ),
    editable(
      row('Motif du virement', order.motifVirement, isEditable || !!order.motifVirement),
      'Modifier le motif',
      actions.handleEditReason,
    ),
    editable(
      row('Référence du virement', order.referencePaiement, isEditable || !!order.referencePaiement),
      'Modifier la référence du virement',
      actions.handleEditReference,
    ),
  ];
};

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
