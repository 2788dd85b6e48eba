import { ReactNavigationHelper } from '@zq/core';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { closeApproval } from './closeApproval';

export type OobOutcome = 'ACCEPTED' | 'REFUSED' | 'ERROR' | 'CANCELED';

type Approval = {
  transactionId: string;
  /** Opens the keys at once. */
  startInAcceptState?: boolean;
  /** Otherwise the screen stays until the caller has something else to show: see `closeApproval`. */
  goBackOnTransactionApproved?: boolean;
};

type RemoteApproval = Approval & {
  terminalName: string;
  /** Of the services that tell how far the approval is, with their prefix. */
  zqSiteBaseUrl: string;
  expiration_date_hh?: string;
  expiration_date_mm?: string;
};

/**
 * Has the customer approve or refuse, on this phone, what waits for them. With its signal, whatever has called for the
 * approval also takes it off the screen.
 */
export const validateOobTransaction = (approval: Approval, signal?: AbortSignal): Promise<OobOutcome> =>
  openApproval(OobRoutes.VALIDATE_TRANSACTION, approval, signal);

/** Waits on a tablet until the customer has answered on their registered phone. */
export const poolingOobTransaction = (approval: RemoteApproval, signal?: AbortSignal): Promise<OobOutcome> =>
  openApproval(OobRoutes.POOLING_TRANSACTION, approval, signal);

/** Operations that the customer has before them. */
const underWay = new Map<string, Promise<OobOutcome>>();

/** Who asks again for one of them, as a page does at a second press, hears the same answer: nobody approves it twice. */
const openApproval = (route: string, approval: Approval, signal?: AbortSignal): Promise<OobOutcome> => {
  const { transactionId } = approval;
  if (signal?.aborted) {
    // A signal that has ended tells nobody any more.
    return Promise.resolve('CANCELED');
  }
  const outcome =
    underWay.get(transactionId) ??
    askCustomer(route, approval, signal).finally(() => underWay.delete(transactionId));
  underWay.set(transactionId, outcome);
  return outcome;
};

/** The screen reports every way out of it, and what it reports first counts. */
const askCustomer = async (
  route: string,
  { goBackOnTransactionApproved = false, ...parameters }: Approval,
  signal?: AbortSignal,
): Promise<OobOutcome> => {
  const outcome = await new Promise<OobOutcome>((resolve) => {
    signal?.addEventListener('abort', () => {
      resolve('CANCELED');
      // Also once it is given: its screen still waits for whoever has asked.
      closeApproval(parameters.transactionId);
    });
    // Another approval that still waits keeps its own screen.
    ReactNavigationHelper.push(route, {
      ...parameters,
      onTransactionApproved: () => {
        resolve('ACCEPTED');
        return goBackOnTransactionApproved;
      },
      onTransactionRefused: (isRefused: boolean) => resolve(isRefused ? 'REFUSED' : 'ERROR'),
      onBackPress: () => resolve('CANCELED'),
    });
  });
  if (outcome === 'ERROR') {
    // The customer has read why, and nothing is left to decide there.
    closeApproval(parameters.transactionId);
  }
  return outcome;
};
