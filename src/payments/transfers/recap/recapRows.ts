/*
 * Turns a transfer into the labelled rows of the recap, with the step that can change each value
 * where there is one. `chosenRows` gives what is known from the customer's choices, `bankDateRows`
 * the dates that depend on the check, and the second list continues the first. The functions keep
 * no state and read the transfer afresh at each call. An `Edit` ends up in `ConfirmationScreen`,
 * which tracks its `action` and pushes its `route`.
 */
import { Patterns, formatDate, formatDateFr, formatDisplayDateFr } from '@zq/core';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { PeriodicityShortLabel, getPeriodicityTitle } from '../rules/periodicity';
import { UntilDate } from '../rules/texts';
import { TransferTypeChoice, getTypeTransfer } from '../rules/types';
import type { VupriStore } from '../store/VupriStore';

/** Step that a pencil opens, and the name of the press in analytics. */
export type Edit = { action: string; route: RouteName };

/**
 * Rows without `edit` can't be changed from the recap, such as the debit date. The label inside
 * `edit` names the change, for example "Modifier le motif", and not the row.
 */
export type RecapRow = { label: string; text: string; edit?: Edit & { label: string } };

/**
 * Narrowed to the fields that the rows read, so a plain object will do in place of the store. A
 * row that needs another field has to add it here.
 */
type Transfer = Pick<
  VupriStore,
  | 'bookingDay'
  | 'isSpecific'
  | 'paymentReference'
  | 'permanentTransferEndDate'
  | 'permanentTransferPeriodicity'
  | 'permanentTransferStartDate'
  | 'reason'
  | 'transferTypeChoice'
>;

export const editEmitter: Edit = {
  action: 'modifier-compte-emetteur',
  route: Routes.SelectTransferSource,
};

export const editBeneficiary: Edit = {
  action: 'modifier-compte-beneficiaire',
  route: Routes.SelectTransferDestination,
};

export const editAmount: Edit = {
  action: 'modifier-montant',
  route: Routes.CreateTransferAmount,
};

/** Returns the rows below the amount with what the customer has chosen. */
export const chosenRows = (transfer: Transfer): RecapRow[] => [
  {
    label: 'Type de virement',
    text: getTypeTransfer(transfer.transferTypeChoice),
    edit: {
      label: 'Modifier le type de virement',
      action: 'modifier-type-virement',
      route: Routes.UpdateTransferType,
    },
  },
  {
    label: 'Motif du virement',
    text: transfer.reason ?? '',
    edit: { label: 'Modifier le motif', action: 'modifier-motif', route: Routes.CreateTransferReason },
  },
  ...(transfer.isSpecific
    ? []
    : [
        {
          label: 'Référence du virement',
          text: transfer.paymentReference ?? '',
          edit: {
            label: 'Modifier la référence',
            action: 'modifier-reference',
            route: Routes.CreateTransferReason,
          },
        },
      ]),
  ...(isPermanent(transfer) ? scheduleRows(transfer) : []),
];

/**
 * A missing periodicity or start date leaves the text empty but keeps the row, so its edit step
 * stays within reach. The end date is not here, as it belongs to `bankDateRows`.
 */
const scheduleRows = ({
  permanentTransferPeriodicity: periodicity,
  permanentTransferStartDate: start,
}: Transfer): RecapRow[] => [
  {
    label: getPeriodicityTitle(periodicity),
    text: periodicity ? PeriodicityShortLabel[periodicity] : '',
    edit: {
      label: 'Modifier la frequence',
      action: 'modifier-periodicite',
      route: Routes.CreatePermanentTransferPeriodicity,
    },
  },
  {
    label: 'Du',
    text: start ? formatDate(start, Patterns.DATE_FR) : '',
    edit: {
      label: 'Modifier la date de debut',
      action: 'modifier-date-debut',
      route: Routes.CreatePermanentTransferStartDate,
    },
  },
];

/** Returns the rows that wait for the bank's check, because it can change their dates. */
export const bankDateRows = (transfer: Transfer): RecapRow[] => {
  const { transferTypeChoice, bookingDay, permanentTransferEndDate: end } = transfer;
  // Permanent transfers return here, so their `bookingDay` is never shown. Without an end date the
  // row reads "A : Jusqu'à nouvel ordre", with one "Au : 08/05/2027".
  if (isPermanent(transfer)) {
    return [
      {
        label: end ? 'Au' : 'A',
        text: end ? formatDate(end, Patterns.DATE_FR) : UntilDate.UNTIL_FURTHER_NOTICE,
        edit: {
          label: 'Modifier la date de fin',
          action: 'modifier-date-fin',
          route: Routes.CreatePermanentTransferEndDateOptions,
        },
      },
    ];
  }
  // Without a day there is no execution date either, as both rows are made from `bookingDay`.
  if (!bookingDay) {
    return [];
  }
  // An instant transfer shows the same day twice in different formats, for example 05/03/2027 as
  // the debit and 5 mars 2027 as the execution.
  return [
    { label: 'Date de débit', text: formatDateFr(bookingDay) },
    ...(transferTypeChoice === TransferTypeChoice.INSTANT
      ? [{ label: "Date d'exécution", text: formatDisplayDateFr(bookingDay) }]
      : []),
  ];
};

const isPermanent = ({ transferTypeChoice }: Transfer) => transferTypeChoice === TransferTypeChoice.PERMANENT;
