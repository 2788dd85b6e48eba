/*
 * Lets a page ask for a signature, show the signature panel, or have the phone enrolled for
 * approvals. Signatures and approvals run as promises, mostly through the shared signature store,
 * and their outcome picks the callback that the page receives. Enrolment instead leaves the page's
 * screen, so the way back is recorded first and taken before the page is answered.
 */
import { ENV, Either, ReactNavigationHelper, RequestServiceBase } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { poolingOobTransaction, validateOobTransaction } from '@/security/signature/approvals';
import { CancellableTask } from '@/security/signature/CancellableTask';
import { rememberPlace } from '@/security/signature/rememberPlace';
import type { SignRequest } from '@/security/signature/signing';
import { buildSummaryPage } from '@/security/signature/summaryPage';
import { getOobTerminalName, hasVigiloActivated } from '@/security/signature/terminals';
import { isBeingDecided } from '@/security/vigilo/validation/earlyDecisions';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { rootStore } from '@/shared/store/access';
import { callPage } from './callPage';
import { isOutOfSight } from './isOutOfSight';
import type { BridgeMethods } from './methodNames';
import { showPendingTransaction } from './showPendingTransaction';
import { toText } from './toText';

/** Methods by which the customer signs an operation of a page, or registers the phone for approvals. */
export const signatureMethods = {
  signature: async ({ parameters, webview }) => {
    const outcome = await rootStore().signatureStore.startSign(toSignRequest(parameters), true);
    // Without an outcome, neither callback runs and the page hears nothing.
    if (outcome && Either.isRight(outcome)) {
      callPage(webview, 'signatureReussie', outcome.right);
    } else if (outcome) {
      callPage(webview, 'signatureEchec', outcome.left.reason);
    }
  },

  signatureCv: ({ parameters: { titre, texte }, dispatch, webview }) => {
    // Only a text that was sent empty selects the summary page, which is built from the title. Any
    // other text is shown as HTML.
    const html = texte === '' ? buildSummaryPage(toText(titre)) : toText(texte);
    // The content is set before the panel is shown, so that the panel doesn't open with what an
    // earlier call left.
    dispatch({ type: 'setVKSignatureContent', payload: { html } });
    dispatch({ type: 'showVKSignature', payload: { webView: webview } });
  },

  signatureOOBV: async ({ parameters, webview }) => {
    const transactionId = toText(parameters.transactionId);
    // Both ways below run this same function. They differ only in who provides the task, and so in
    // what can cancel it.
    const ask = (task: CancellableTask) => approve(task, transactionId);
    // If the customer has already opened this operation, the page only waits for their decision. A new signature
    // would close the operation, or the transfer that they are signing by now.
    const outcome = await (isBeingDecided(transactionId)
      ? new CancellableTask().run(ask)
      : rootStore().signatureStore.hosts.run(ask));
    if (outcome === 'ACCEPTED') {
      RequestServiceBase.silenceEarlierReads();
      callPage(webview, 'signatureOOBVReussie', outcome);
    } else {
      // The text tells whether the customer refused: 'true' for 'REFUSED', and 'false' for every
      // other outcome, including none at all.
      callPage(webview, 'signatureOOBVEchec', String(outcome === 'REFUSED'));
    }
  },

  estEnrole: async ({ webview }) =>
    callPage(webview, 'estEnroleReussie', await hasVigiloActivated(rootStore().signatureStore)),

  activerVigilo: ({ webview, route }) => {
    // The enrolment would open over whatever the customer is looking at, so a page out of sight
    // gets the failure at once.
    if (isOutOfSight(route)) {
      callPage(webview, 'callback_activerVigiloEchec');
      return;
    }
    // Must run before the navigation, while the page's own screen is still the current place.
    const returnToPage = rememberPlace();
    // Builds a handler rather than answering now. The handler first goes back and then calls the
    // page, so that the navigation has been asked for when the page reacts.
    const answer = (callback: string) => () => {
      returnToPage();
      callPage(webview, callback);
    };
    ReactNavigationHelper.navigate(OobRoutes.ENTRY, {
      provenance: 'webview',
      onOobEnrollmentSuccess: answer('callback_activerVigiloSuccess'),
      onOobEnrollmentFailure: answer('callback_activerVigiloEchec'),
    });
  },

  showDetailPendingTransactions: showPendingTransaction,
} satisfies BridgeMethods;

/**
 * Reads each field as a text. An optional one that is missing, empty or not a plain value becomes
 * undefined, while `action_level` stays a text, so 50 becomes '50' and a missing level ''. The
 * cast doesn't check that the level is a known one.
 */
const toSignRequest = (parameters: Record<string, unknown>): SignRequest => {
  const read = (name: keyof SignRequest) => toText(parameters[name]) || undefined;
  return {
    action_level: toText(parameters.action_level) as SignRequest['action_level'],
    b64_jeton_transaction: read('b64_jeton_transaction'),
    titre: read('titre'),
    texte: read('texte'),
    sas_prefix: read('sas_prefix'),
  };
};

/**
 * Waits for an approval on this phone. On a tablet, the customer approves on their registered phone instead.
 */
const approve = async (task: CancellableTask, transactionId: string) => {
  const approval = { transactionId, goBackOnTransactionApproved: true };
  if (!ZQDeviceInfo.IS_TABLET) {
    return validateOobTransaction(approval, task.signal);
  }
  // The lookup goes through the task, so that a cancellation can also end this wait. Without a
  // registered phone there is nothing to poll, and the undefined outcome reaches the page as a
  // failure with 'false'.
  const terminalName = await task.wait(getOobTerminalName(rootStore().signatureStore));
  return terminalName
    ? poolingOobTransaction({ ...approval, terminalName, zqSiteBaseUrl: ENV.zqSiteBaseUrl }, task.signal)
    : undefined;
};
