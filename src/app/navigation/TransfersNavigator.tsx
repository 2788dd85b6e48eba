/*
 * Builds the stack for payments, whose core is a wizard for making a transfer. Its screens name
 * each other as next in the order source, destination, amount, type, reason, confirmation and
 * success, so the code of a step can load before the customer gets there. A permanent transfer has
 * its own chain of periodicity, start date and end date, which joins the first one at the reason.
 * Most constants are declared from the last step back to the first, because each reads the preload
 * of its successor.
 */
import { ENV } from '@zq/core';
import { housingSavingsRows } from '@/payments/housing-savings/screens';
import { beneficiaryRows } from '@/payments/transfers/beneficiaries/screens';
import { wizardHeader } from '@/payments/transfers/components/wizardHeader';
import { followUpRows } from '@/payments/transfers/follow-up/screens';
import { newBeneficiaryRows } from '@/payments/transfers/new-beneficiary/screens';
import {
  OrderEnded,
  permanentTransferRow,
  permanentTransferSteps,
} from '@/payments/transfers/schedule/screens';
import { weroRows } from '@/payments/wero/screens';
import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { Routes } from '@/shared/navigation/routes';
import { group, makeStack, redHeader, type StackRow } from '@/shared/navigation/stackScreens';
import { sitePage, webPage } from '@/web/webview/webPages';
import { WebViewPaths } from '@/web/webview/WebViewPaths';

/**
 * SelectTransferType is declared further down, so its preload has to be wrapped in an arrow
 * function that reads it when called. Passing SelectTransferType.preload directly would throw a
 * ReferenceError while the module is evaluated.
 */
const AmountCreationScreen = lazyScreen(
  () =>
    import('@/payments/transfers/amount/AmountCreationScreen').then((module) => module.AmountCreationScreen),
  { next: () => SelectTransferType.preload() },
);

const TransferSuccessScreen = lazyScreen(() =>
  import('@/payments/transfers/recap/TransferSuccessScreen').then((module) => module.TransferSuccessScreen),
);

const ConfirmationScreen = lazyScreen(
  () => import('@/payments/transfers/recap/ConfirmationScreen').then((module) => module.ConfirmationScreen),
  { next: TransferSuccessScreen.preload },
);

/**
 * Takes the place of the usual web view in the row for international transfers. That row spreads
 * the result of sitePage first and sets screen after it, so the page settings stay and just the
 * component changes.
 */
const WebViewScreenWithOOB = lazyScreen(() =>
  import('@/payments/transfers/international/WebViewScreenWithOOB').then(
    (module) => module.WebViewScreenWithOOB,
  ),
);

/** Options for the end of an order, from which the customer can't go back. */
const withoutBackArrow = { headerLeft: () => null };

/**
 * The point where both chains meet: the type screen and the two end date screens name it as a next
 * step.
 */
const ReasonCreation = lazyScreen(
  () =>
    import('@/payments/transfers/reason/ReasonCreationScreen').then((module) => module.ReasonCreationScreen),
  { next: ConfirmationScreen.preload },
);
/**
 * One wrapper serves two routes, SelectTransferType and UpdateTransferType, so a single preload
 * covers both.
 */
const SelectTransferType = lazyScreen(
  () => import('@/payments/transfers/type/TransferTypeScreen').then((module) => module.TransferTypeScreen),
  { next: ReasonCreation.preload },
);
const SelectTransferDestination = lazyScreen(
  () => import('@/payments/transfers/accounts/DestinationScreen').then((module) => module.DestinationScreen),
  { next: AmountCreationScreen.preload },
);
const SelectTransferSource = lazyScreen(
  () => import('@/payments/transfers/accounts/TransmitterScreen').then((module) => module.TransmitterScreen),
  { next: SelectTransferDestination.preload },
);
const TransfersHub = lazyScreen(
  () => import('@/payments/transfers/hub/TransfersHubScreen').then((module) => module.TransfersHubScreen),
  { next: SelectTransferSource.preload },
);
const EndDateCreation = lazyScreen(
  () =>
    import('@/payments/transfers/schedule/EndDateCreationScreen').then(
      (module) => module.EndDateCreationScreen,
    ),
  { next: ReasonCreation.preload },
);
/**
 * The customer can go on to choose an end date or straight to the reason, so both are preloaded in
 * parallel.
 */
const EndDateOptionsCreation = lazyScreen(
  () =>
    import('@/payments/transfers/schedule/EndDateOptionsCreationScreen').then(
      (module) => module.EndDateOptionsCreationScreen,
    ),
  { next: () => Promise.all([EndDateCreation.preload(), ReasonCreation.preload()]) },
);
const StartDateCreation = lazyScreen(
  () =>
    import('@/payments/transfers/schedule/StartDateCreationScreen').then(
      (module) => module.StartDateCreationScreen,
    ),
  { next: EndDateOptionsCreation.preload },
);
const PeriodicityCreation = lazyScreen(
  () =>
    import('@/payments/transfers/schedule/PeriodicityCreationScreen').then(
      (module) => module.PeriodicityCreationScreen,
    ),
  { next: StartDateCreation.preload },
);

/**
 * The address of the PEL page is joined when its function is called, and no separator is added: a
 * base of 'B' and a path of '/p' give 'B/p'. The success rows form a group of their own with the
 * same wizard header, and differ from the steps in having no back arrow.
 */
export const transfersRows: StackRow[] = [
  { route: Routes.TransfersHub, screen: TransfersHub },
  ...group(wizardHeader, [
    { route: Routes.SelectTransferSource, screen: SelectTransferSource },
    { route: Routes.SelectTransferDestination, screen: SelectTransferDestination },
    { route: Routes.SelectTransferType, screen: SelectTransferType },
    { route: Routes.UpdateTransferType, screen: SelectTransferType },
    { route: Routes.CreateTransferAmount, screen: AmountCreationScreen },
    { route: Routes.CreateTransferReason, screen: ReasonCreation },
    { route: Routes.CreatePermanentTransferPeriodicity, screen: PeriodicityCreation },
    { route: Routes.CreatePermanentTransferStartDate, screen: StartDateCreation },
    { route: Routes.CreatePermanentTransferEndDate, screen: EndDateCreation },
    { route: Routes.CreatePermanentTransferEndDateOptions, screen: EndDateOptionsCreation },
    ...permanentTransferSteps,
    { route: Routes.TransferConfirmation, screen: ConfirmationScreen },
  ]),
  ...group(wizardHeader, [
    { route: Routes.TransferSuccess, screen: TransferSuccessScreen, options: withoutBackArrow },
    { route: Routes.VupriDetailsTransferSuccess, screen: OrderEnded, options: withoutBackArrow },
  ]),

  ...weroRows,

  ...group(redHeader, [
    {
      ...sitePage(Routes.WebViewVirementInternational, 'Virement International', 'virementInternational', {
        provenance: 'virement-international',
      }),
      screen: WebViewScreenWithOOB,
    },
    sitePage(Routes.VupriLimitIncrease, 'Gestion des plafonds', 'limitIncrease'),
    ...followUpRows,
    permanentTransferRow,
    sitePage(Routes.SuiviVirementInternational, 'Virement International', 'suiviVirementInternational'),
    ...beneficiaryRows,
    ...newBeneficiaryRows,
    ...housingSavingsRows,
    webPage(
      Routes.DiscoverPel,
      'Découvrez les avantages du PEL',
      () => `${ENV.zqStaticsBaseUrl}${WebViewPaths.discoverPel()}`,
    ),
  ]),
];

export const TransfersNavigator = makeStack(Routes.TransfersHub, transfersRows);
