/*
 * Declares the screens that show and change a permanent transfer, each behind a dynamic import so
 * that its code can load separately. The exported rows tie these screens to their routes. The
 * `next` options name the screens to preload after a given one, following the customer's path from
 * the detail to a change and on to the end date.
 */
import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { Routes } from '@/shared/navigation/routes';
import type { StackRow } from '@/shared/navigation/stackScreens';
import { orderHeader } from '../follow-up/orderHeader';

const Amount = lazyScreen(() =>
  import('../follow-up/AmountUpdatingScreen').then((module) => module.AmountUpdatingScreen),
);
const Reason = lazyScreen(() =>
  import('../reason/ReasonUpdatingScreen').then((module) => module.ReasonUpdatingScreen),
);
const Periodicity = lazyScreen(() =>
  import('./PeriodicityUpdatingScreen').then((module) => module.PeriodicityUpdatingScreen),
);
const EndDate = lazyScreen(() =>
  import('./EndDateUpdatingScreen').then((module) => module.EndDateUpdatingScreen),
);
/**
 * `EndDate.preload` is read while this module loads, so `EndDate` must be declared above the
 * screens that name it.
 */
const EndDateOptions = lazyScreen(
  () => import('./EndDateOptionsUpdatingScreen').then((module) => module.EndDateOptionsUpdatingScreen),
  { next: EndDate.preload },
);
/**
 * Leads to `EndDate` when the new start falls after the last payment.
 */
const StartDate = lazyScreen(
  () => import('./StartDateUpdatingScreen').then((module) => module.StartDateUpdatingScreen),
  { next: EndDate.preload },
);
/**
 * Belongs to no row here, but is preloaded with the detail screen and exported for use elsewhere.
 */
export const OrderEnded = lazyScreen(() =>
  import('../follow-up/TransferConfirmationSuccessScreen').then(
    (module) => module.TransferConfirmationSuccessScreen,
  ),
);

/** Screens that change a permanent transfer. Each of them changes one part. */
export const permanentTransferSteps: StackRow[] = [
  { route: Routes.UpdateTransferAmount, screen: Amount },
  { route: Routes.UpdateTransferReason, screen: Reason },
  { route: Routes.UpdatePermanentTransferPeriodicity, screen: Periodicity },
  { route: Routes.UpdatePermanentTransferStartDate, screen: StartDate },
  { route: Routes.UpdatePermanentTransferEndDate, screen: EndDate },
  { route: Routes.UpdatePermanentTransferEndDateOptions, screen: EndDateOptions },
];

/**
 * Detail screen from which the changes start.
 */
export const PermanentTransfer = lazyScreen(
  () => import('../follow-up/PermanentTransferScreen').then((module) => module.PermanentTransferScreen),
  {
    // `EndDate` isn't in this list, because `StartDate` and `EndDateOptions` name it as their own
    // `next`. A new step that opens directly from the detail has to be added both here and in
    // `permanentTransferSteps`.
    next: () =>
      Promise.all(
        [Amount, Reason, Periodicity, StartDate, EndDateOptions, OrderEnded].map(({ preload }) => preload()),
      ),
  },
);

/**
 * Kept apart from `permanentTransferSteps` because it has its own header options.
 */
export const permanentTransferRow: StackRow = {
  route: Routes.PermanentTransferDetail,
  screen: PermanentTransfer,
  options: orderHeader,
};
