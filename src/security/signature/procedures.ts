import { Either, keepOpenAtBank, createSessionCheck } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { when } from 'mobx';
import { isBeingDecided, takeDecision, type OobOutcome } from '@/security/vigilo/validation/earlyDecisions';
import {
  closeUnnamedApproval,
  findUnnamedApproval,
  noteOrder,
  untilDescribed,
} from '@/security/vigilo/validation/ordersAsked';
import { poolingOobTransaction, validateOobTransaction } from './approvals';
import type { CancellableTask } from './CancellableTask';
import { closeApproval } from './closeApproval';
import { readPhoneState } from './readPhoneState';
import { buildAbortOOB, buildSendOOB, type ApprovalOutcome, type SignInfo } from './services';
import type { SignatureStore } from './SignatureStore';
import type { SignRequest, SignatureOutcome, SignatureProcedure } from './signing';

type Signing = {
  store: SignatureStore;
  task: CancellableTask;
  request: SignRequest;
  info: SignInfo;
  /** Transaction token of the operation, or an empty text if it has none. */
  token: string;
  prefix: string;
  fromBridge: boolean;
};

const withSecretCode = async ({ store, task, request, prefix }: Signing): Promise<SignatureOutcome> => {
  const { vkSignatureStore: panel } = store;
  panel.resetVk();
  panel.showModal({ titre: request.titre, texte: request.texte, sasServicePrefix: prefix });
  await task.wait(when(() => !panel.isVKVisible || panel.vkSignParams !== undefined));
  return panel.vkSignParams && Either.right(panel.vkSignParams);
};

const withSmsCode = async ({ store, task, info, token, prefix }: Signing): Promise<SignatureOutcome> => {
  const { csaSignatureStore: panel, errorSignatureStore } = store;
  panel.resetCsa();
  panel.showCsaModal({
    telephoneSecu: info.ts ?? '',
    b64_jeton_transaction: token,
    sas_prefix: prefix,
  });
  await task.wait(when(() => !panel.isCsaVisible));
  const reason = errorSignatureStore.errorReason;
  if (reason) {
    return Either.left({ reason });
  }
  return panel.csaCode === null
    ? undefined
    : Either.right({ code: panel.csaCode, context: token, csa_op: 'sign' });
};

const withApproval = async (signing: Signing): Promise<SignatureOutcome> => {
  const { store, task, info, token, prefix, fromBridge } = signing;
  const isCustomerThere = createSessionCheck();
  const terminalName = ZQDeviceInfo.IS_TABLET ? info.terminal?.[0]?.nom : undefined;
  // A customer who uses a tablet approves on their registered phone.
  const phone = terminalName ? 'active' : await readPhoneState(task);
  if (phone !== 'active') {
    return phone === 'unknown' ? TECHNICAL : Either.left({ reason: 'oob_non_enrole' });
  }
  const sendOOB = buildSendOOB(store.settings.serviceBuilder, prefix);
  const abortOOB = buildAbortOOB(store.settings.serviceBuilder, prefix);
  /**
   * Remembers an approval that the bank has requested, so that it can be cancelled. Otherwise the customer
   * could still give it from the list of operations, although nothing waits for it any more.
   */
  const keepOpen = (n10_id_transaction: string) =>
    keepOpenAtBank((options) => abortOOB({ n10_id_transaction }, options));
  const ask = async () => {
    const named = await sendOOB({
      b64_jeton_transaction: token,
      trans_inapp: ZQDeviceInfo.IS_TABLET ? false : undefined,
    });
    await untilDescribed();
    return named;
  };
  const request = ask();
  noteOrder(
    request.then((late) => idOf(late) !== '' || !isCustomerThere(late)),
    task.signal,
  );
  const answer = await task.wait(
    request,
    (late) => {
      const lateId = idOf(late);
      // A customer who has already refused the operation reads that, and may report a fraud.
      if (lateId && isCustomerThere() && !takeDecision(lateId)) {
        void keepOpen(lateId).takeBack();
        closeApproval(lateId);
      }
    },
    // On a slow line, the notification of the operation arrives before this answer, and the customer can have opened
    // it. If the answer gets lost, they must hear that the order was not sent.
    (late) => Either.isLeft(late) || isBeingDecided(idOf(late)) || findUnnamedApproval() !== undefined,
  );
  if (Either.isLeft(answer)) {
    // A page of the bank always gets the failure, because it waits for an outcome. Elsewhere, nothing shows
    // if the session has ended or the customer has given up the sign-in.
    return fromBridge || isCustomerThere(answer) ? TECHNICAL : undefined;
  }
  const {
    'id-transaction': transactionId,
    unavailibility_reason: reason,
    ...deadline
  } = answer.right.donnees;
  if (reason || !transactionId) {
    return Either.left({ reason: reason || 'err_tech' });
  }
  const { takeBack, forget } = keepOpen(transactionId);
  // The customer can have opened the approval of an earlier order, or of a first copy of the request that a phone has
  // sent twice. This order needs its own.
  closeUnnamedApproval(transactionId);
  const approval = { transactionId, goBackOnTransactionApproved: fromBridge };
  const outcome = await (terminalName
    ? poolingOobTransaction(
        {
          ...approval,
          terminalName,
          zqSiteBaseUrl: `${store.settings.zqSiteBaseUrl}${prefix}`,
          expiration_date_hh: deadline.expiration_date_hh ?? undefined,
          expiration_date_mm: deadline.expiration_date_mm ?? undefined,
        },
        task.signal,
      )
    : validateOobTransaction(approval, task.signal));
  if ((outcome === 'CANCELED' || outcome === 'ERROR') && isCustomerThere()) {
    void takeBack();
  } else {
    forget();
  }
  const signed = { n10_id_transaction: transactionId, b64_jeton_transaction: token, oob_op: 'sign' } as const;
  const outcomes: Record<OobOutcome, SignatureOutcome> = {
    ACCEPTED: Either.right(signed),
    REFUSED: undefined,
    CANCELED: undefined,
    ERROR: TECHNICAL,
  };
  return outcomes[outcome];
};

const idOf = (answer: ApprovalOutcome): string =>
  (Either.isRight(answer) && answer.right.donnees['id-transaction']) || '';

const TECHNICAL = Either.left({ reason: 'err_tech' });

export const procedures: Record<SignatureProcedure, (signing: Signing) => Promise<SignatureOutcome>> = {
  VK: withSecretCode,
  OOB: withApproval,
  CSAT: withSmsCode,
};
