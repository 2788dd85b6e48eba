import { ReactNavigationHelper } from '@zq/core';
import { reopenScreen } from '@/security/vigilo/ownScreen';
import { takeDecision, type OobOutcome } from '@/security/vigilo/validation/earlyDecisions';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { findOpenApproval } from '@/shared/presence/openApprovals';
import { closeApproval } from './closeApproval';

type Approval = {
  transactionId: string;
  /** True if the keypad for the secret code must open at once. */
  startInAcceptState?: boolean;
  /**
   * True if the screen closes after an approval. Otherwise it stays open until the
   * caller uses `closeApproval`.
   */
  goBackOnTransactionApproved?: boolean;
};

type RemoteApproval = Approval & {
  terminalName: string;
  /** Address of the bank's site, with the prefix of the signing services. */
  zqSiteBaseUrl: string;
  expiration_date_hh?: string;
  expiration_date_mm?: string;
};

/**
 * Has the customer approve or refuse an operation on this phone. The caller can close the
 * screen by aborting `signal`.
 */
export const validateOobTransaction = (approval: Approval, signal?: AbortSignal): Promise<OobOutcome> =>
  openApproval(OobRoutes.VALIDATE_TRANSACTION, approval, signal);

/** Waits on a tablet until the customer has answered on their registered phone. */
export const poolingOobTransaction = (approval: RemoteApproval, signal?: AbortSignal): Promise<OobOutcome> =>
  openApproval(OobRoutes.POOLING_TRANSACTION, approval, signal);

/** Outcomes of the approvals that wait for the customer's decision, by transaction. */
const underWay = new Map<string, Promise<OobOutcome>>();

/**
 * Has the customer decide, unless they already have. If another caller waits for the same approval, both get
 * the same outcome. A page of the bank can ask again at a second press, and the customer must not approve twice.
 */
const openApproval = (route: string, approval: Approval, signal?: AbortSignal): Promise<OobOutcome> => {
  const { transactionId } = approval;
  if (signal?.aborted) {
    // An aborted signal sends no further event, so nothing would close the screen.
    return Promise.resolve('CANCELED');
  }
  const outcome =
    underWay.get(transactionId) ??
    (takeDecision(transactionId) ?? askCustomer(route, approval, signal)).finally(() =>
      underWay.delete(transactionId),
    );
  underWay.set(transactionId, outcome);
  return outcome;
};

/**
 * Opens the screen and returns its outcome. If the screen reports several outcomes, the first one counts. A
 * screen that the customer has already opened stays as it is, and reports to this caller from now on.
 */
const askCustomer = async (
  route: string,
  { goBackOnTransactionApproved = false, ...parameters }: Approval,
  signal?: AbortSignal,
): Promise<OobOutcome> => {
  const outcome = await new Promise<OobOutcome>((resolve) => {
    signal?.addEventListener('abort', () => {
      resolve('CANCELED');
      // Needed even after an approval, because the screen then stays open until the caller closes it.
      closeApproval(parameters.transactionId);
    });
    const answers = {
      onTransactionApproved: () => {
        resolve('ACCEPTED');
        return goBackOnTransactionApproved;
      },
      onTransactionRefused: (isRefused: boolean) => resolve(isRefused ? 'REFUSED' : 'ERROR'),
      onBackPress: () => resolve('CANCELED'),
    };
    const open = findOpenApproval(parameters.transactionId);
    if (open) {
      reopenScreen(open.key, { ...open.params, ...answers });
    } else {
      // `navigate` would reuse the screen of another approval that is still open.
      ReactNavigationHelper.push(route, { ...parameters, ...answers });
    }
  });
  if (outcome === 'ERROR') {
    // The screen has explained the failure, and the customer has nothing left to decide there.
    closeApproval(parameters.transactionId);
  }
  return outcome;
};
