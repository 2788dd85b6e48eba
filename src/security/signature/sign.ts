import { AuthenticationQueueManager } from '@zq/authentication';
import { Either, RequestServiceBase, createSessionCheck } from '@zq/core';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { ZQDeviceInfo } from '@zq/platform';
import { isSitePath } from '@/links/foreignPages';
import type { CancellableTask } from './CancellableTask';
import { procedures } from './procedures';
import { buildPostSignInfoService, type SignInfoOutcome } from './services';
import type { SignatureStore } from './SignatureStore';
import type { SignRequest, SignatureOutcome, SignatureProcedure } from './signing';

/** Asks the bank how the customer signs an operation, and has them sign it. */
export const sign = async (
  store: SignatureStore,
  task: CancellableTask,
  request: SignRequest,
  fromBridge = false,
): Promise<SignatureOutcome> => {
  // The application doesn't see a press on a page of the bank, but its customer must know if the signature
  // fails. A security zone that they have left before must open again.
  AuthenticationQueueManager.noteAct();
  const outcome = await runProcedure(store, task, request, fromBridge);
  if (outcome && Either.isRight(outcome)) {
    // A page of the bank sends its signed order itself, so the transport can't note it.
    RequestServiceBase.silenceEarlierReads();
  } else if (outcome) {
    if (outcome.left.reason === 'err_tech') {
      // Nobody has refused anything. While the SDK can't reach its server, the phone must still count as active.
      OobSDKWrapper.expireCache();
    } else {
      // The bank may have withdrawn this phone as authenticator. The cached profile would hide this.
      OobSDKWrapper.invalidateCache();
    }
    if (!fromBridge && task.isAtStep()) {
      store.showReason(outcome.left.reason);
    }
  }
  return outcome;
};

const runProcedure = async (
  store: SignatureStore,
  task: CancellableTask,
  request: SignRequest,
  fromBridge: boolean,
): Promise<SignatureOutcome> => {
  const { action_level, b64_jeton_transaction } = request;
  const prefix = request.sas_prefix || '';
  // A page of the bank can set the prefix. If it held a host name, that host would receive
  // the token and the codes.
  if (prefix && !isSitePath(prefix)) {
    return Either.left({ reason: 'err_tech' });
  }
  const isCustomerThere = createSessionCheck();
  const postSignInfo = buildPostSignInfoService(store.settings.serviceBuilder, prefix);
  const n10_bool_tablette = ZQDeviceInfo.IS_TABLET ? 1 : 0;
  const answer: SignInfoOutcome = await task.wait(
    postSignInfo({ action_level, b64_jeton_transaction, n10_bool_tablette }),
  );
  store.errorSignatureStore.reset();
  if (Either.isLeft(answer)) {
    return isCustomerThere(answer) ? Either.left({ reason: answer.left.raison || 'err_tech' }) : undefined;
  }
  const info = answer.right.donnees;
  if (info.unavailibility_reason) {
    return Either.left({ reason: info.unavailibility_reason });
  }
  const procedure = procedures[info.sign_proc as SignatureProcedure];
  if (!procedure) {
    throw new Error(`${info.sign_proc} sign procedure not handled yet in startSign`);
  }
  const token = b64_jeton_transaction ?? '';
  return procedure({ store, task, request, info, token, prefix, fromBridge });
};
