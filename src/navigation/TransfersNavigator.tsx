/*
 * Builds the transfers stack: the hub, the wizard in which a transfer is made, and the pages for
 * follow-up, beneficiaries and international transfers. The screens fetch the code of their likely
 * successor in advance: hub, source, destination, amount, type, reason, confirmation, success. A
 * permanent transfer has a second chain, from periodicity through start date and end date options
 * to the end date, which joins the first at the reason. These chains only load code; they do not
 * navigate, and a screen that was not preloaded still loads when it is opened.
 */
import { ENV } from '@zq/core';
import { WebViewPaths } from '@/webview/WebViewPaths';
import { beneficiaryRows } from './beneficiaryRows';
import { lazyScreen } from './lazyScreen';
import { newBeneficiaryRows } from './newBeneficiaryRows';
import { OrderEnded, permanentTransferRow, permanentTransferSteps } from './permanentTransferRows';
import { Routes } from './routes';
import { group, makeStack, redHeader, type StackRow } from './stackScreens';
import { followUpRows, pelRows } from './transferFollowUpRows';
import { sitePage, webPage } from './webPages';
import { weroRows } from './weroRows';
import { wizardHeader } from './wizardHeader';

/**
 * The arrow function is needed here: SelectTransferType is declared further down, and reading its
 * preload while this module loads would throw. By the time the function runs, the constant exists.
 */
const AmountCreationScreen = lazyScreen(
  () => import('@/transfers/amount/AmountCreationScreen').then((module) => module.AmountCreationScreen),
  { next: () => SelectTransferType.preload() },
);

const TransferSuccessScreen = lazyScreen(() =>
  import('@/transfers/recap/TransferSuccessScreen').then((module) => module.TransferSuccessScreen),
);

/**
 * Here preload is passed directly, which works because TransferSuccessScreen is already declared
 * above. Moving this constant over it would break the module at start. Preload does not use this,
 * so it can be detached from its screen.
 */
const ConfirmationScreen = lazyScreen(
  () => import('@/transfers/recap/ConfirmationScreen').then((module) => module.ConfirmationScreen),
  { next: TransferSuccessScreen.preload },
);

/**
 * Takes the place of the usual web screen in the row for international transfers, which keeps the
 * route and the other settings that sitePage gives it.
 */
const WebViewScreenWithOOB = lazyScreen(() =>
  import('@/transfers/international/WebViewScreenWithOOB').then((module) => module.WebViewScreenWithOOB),
);

/** What is done can't be gone back to. */
const withoutBackArrow = { headerLeft: () => null };

/**
 * From here the steps are declared from last to first, so that each can name the preload of the
 * one that follows it.
 */
const ReasonCreation = lazyScreen(
  () => import('@/transfers/reason/ReasonCreationScreen').then((module) => module.ReasonCreationScreen),
  { next: ConfirmationScreen.preload },
);
/**
 * One component serves both the first choice of a type and its later update, so the second route
 * has no code left to fetch once the first was opened.
 */
const SelectTransferType = lazyScreen(
  () => import('@/transfers/type/TransferTypeScreen').then((module) => module.TransferTypeScreen),
  { next: ReasonCreation.preload },
);
const SelectTransferDestination = lazyScreen(
  () => import('@/transfers/accounts/DestinationScreen').then((module) => module.DestinationScreen),
  { next: AmountCreationScreen.preload },
);
/**
 * Preloading does not run on down the chain. A screen asks for its successor only once it is
 * mounted and loaded: opening the hub fetches this screen, and the destination waits until this
 * one is shown.
 */
const SelectTransferSource = lazyScreen(
  () => import('@/transfers/accounts/TransmitterScreen').then((module) => module.TransmitterScreen),
  { next: SelectTransferDestination.preload },
);
const TransfersHub = lazyScreen(
  () => import('@/transfers/hub/TransfersHubScreen').then((module) => module.TransfersHubScreen),
  { next: SelectTransferSource.preload },
);
/**
 * Leads to the reason, where the permanent transfer meets the ordinary one again.
 */
const EndDateCreation = lazyScreen(
  () => import('@/transfers/schedule/EndDateCreationScreen').then((module) => module.EndDateCreationScreen),
  { next: ReasonCreation.preload },
);
/**
 * Either an end date or the reason can come next, so both are fetched. If one fails, the other
 * still arrives, and the failed one is asked for again when its own screen opens.
 */
const EndDateOptionsCreation = lazyScreen(
  () =>
    import('@/transfers/schedule/EndDateOptionsCreationScreen').then(
      (module) => module.EndDateOptionsCreationScreen,
    ),
  { next: () => Promise.all([EndDateCreation.preload(), ReasonCreation.preload()]) },
);
/**
 * The options for the end come before the end date itself, so this preloads EndDateOptionsCreation
 * and not EndDateCreation.
 */
const StartDateCreation = lazyScreen(
  () =>
    import('@/transfers/schedule/StartDateCreationScreen').then((module) => module.StartDateCreationScreen),
  { next: EndDateOptionsCreation.preload },
);
const PeriodicityCreation = lazyScreen(
  () =>
    import('@/transfers/schedule/PeriodicityCreationScreen').then(
      (module) => module.PeriodicityCreationScreen,
    ),
  { next: StartDateCreation.preload },
);

/**
 * The group decides the header, so a new row belongs in the group whose header it needs: wizard
 * steps under wizardHeader, web and follow-up pages under redHeader. The hub and weroRows stand
 * outside these groups. The two success rows also drop the back arrow, with a function that
 * returns null, because a finished order can't be reopened by going back.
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
    ...pelRows,
    webPage(
      Routes.DiscoverPel,
      'Découvrez les avantages du PEL',
      () => `${ENV.zqStaticsBaseUrl}${WebViewPaths.discoverPel()}`,
    ),
  ]),
];

export const TransfersNavigator = makeStack(Routes.TransfersHub, transfersRows);
