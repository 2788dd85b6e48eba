import { Modal } from '@zq/components';
import { Either, TechnicalError, UnansweredError, isConsumedError, createSessionCheck } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { currentStepKey } from '@/shared/presence/useIsAtStep';
import type { CancellableTask } from './CancellableTask';
import { checkSignature, type Enrolment } from './checkSignature';
import { closeApproval } from './closeApproval';
import { sign } from './sign';
import type { SignatureStore } from './SignatureStore';
import { UnansweredOrderError } from './signedErrors';
import type { SignRequest, SignedParams } from './signing';

export type SignedOperation<Answer, Prepared extends SignRequest = SignRequest> = {
  /**
   * Operation to sign. A function can first ask the bank, for example for the transaction token. If the bank
   * refuses, that is the outcome of the operation. The function can add what `send` needs, such as the number
   * that the bank gave the order. It returns undefined if there is nothing to sign and nothing to show.
   */
  request: Prepared | (() => Promise<Either<Error, Prepared> | undefined>);
  /**
   * If set, `sendSigned` first checks whether the customer can sign. If only an authenticator is missing, it
   * proposes to activate one.
   */
  enrolment?: Enrolment;
  /**
   * Sends the caller's own request, which must include all the signed fields. `prepared` is the operation from
   * `request`.
   */
  send: (signed: SignedParams, prepared: Prepared) => Promise<Either<Error, Answer>>;
  /**
   * Clears the data that the operation changes. Runs whatever the bank has answered. Even after a refusal, it
   * may have carried out a first copy of the request and refused only the second. `isRefused` lets an open
   * form keep what the customer has typed.
   */
  forgetChanged?: (isRefused: boolean) => void;
};

/** Steps whose signed request the bank has not answered yet. */
const sending = new Set<string | undefined>();

/**
 * Has the customer sign an operation, sends it, and closes the screen of the approval. Returns the outcome of
 * the caller's own request, or the refusal that came before it. Returns undefined if the caller has nothing to
 * show, for example because the customer gave up or the session has ended.
 */
export const sendSigned = async <Answer, Prepared extends SignRequest>(
  store: SignatureStore,
  { request, enrolment, send, forgetChanged }: SignedOperation<Answer, Prepared>,
): Promise<Either<Error, Answer> | undefined> => {
  const step = currentStepKey();
  // The bank hasn't answered the first press yet. A second request would carry out the operation twice.
  if (sending.has(step)) {
    return undefined;
  }
  const isCustomerThere = createSessionCheck();
  const signPrepared = async (task: CancellableTask) => {
    const answer = typeof request === 'function' ? await task.wait(request()) : Either.right(request);
    if (!answer || Either.isLeft(answer)) {
      return answer;
    }
    const prepared = answer.right;
    const { action_level } = prepared;
    if (enrolment && !(await checkSignature(store, task, { action_level }, enrolment))) {
      return undefined;
    }
    const signature = await sign(store, task, prepared);
    if (signature && Either.isLeft(signature)) {
      // The customer has read why they could not sign. If they were at an approval that they had opened by
      // themselves, the caller's message tells them which order was not sent.
      return task.isAtStep() ? undefined : Either.left(new TechnicalError());
    }
    return signature && Either.right({ signed: signature.right, prepared });
  };
  try {
    const outcome = await store.begin(signPrepared, () => currentStepKey() === step);
    if (!outcome || Either.isLeft(outcome)) {
      return outcome && isCustomerThere(outcome) ? outcome : undefined;
    }
    const { signed, prepared } = outcome.right;
    return await sendOnce(step, signed, () => send(signed, prepared), forgetChanged);
  } catch (error) {
    crashlytics.recordError(error, 'sendSigned');
    return Either.left(new TechnicalError());
  }
};

const sendOnce = async <Answer>(
  step: string | undefined,
  signed: SignedParams,
  send: () => Promise<Either<Error, Answer>>,
  forgetChanged: SignedOperation<Answer>['forgetChanged'],
) => {
  sending.add(step);
  const isCustomerThere = createSessionCheck();
  try {
    const answer = await send().catch(toUnanswered);
    if (!isCustomerThere(answer)) {
      return undefined;
    }
    if (Either.isRight(answer) || !isConsumedError(answer.left)) {
      // Closes messages about failed loads. Customers would take them for a failure of this operation.
      Modal.yieldToScreen(true);
    }
    forgetChanged?.(Either.isLeft(answer) && !(answer.left instanceof UnansweredError));
    return answer;
  } finally {
    sending.delete(step);
    if ('oob_op' in signed) {
      closeApproval(signed.n10_id_transaction);
    }
  }
};

const toUnanswered = (cause: unknown) => {
  crashlytics.recordError(cause, 'sendSigned');
  return Either.left(new UnansweredOrderError());
};
