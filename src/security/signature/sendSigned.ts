import { Modal } from '@zq/components';
import { Either, TechnicalError, UnansweredError, isConsumedError, rememberCustomer } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { stepInFront } from '@/shared/presence/useIsAtStep';
import { checkSignature, type Enrolment } from './checkSignature';
import { closeApproval } from './closeApproval';
import type { Errand } from './Errand';
import { sign } from './sign';
import type { SignatureStore } from './SignatureStore';
import { UnansweredOrderError } from './signedErrors';
import type { SignRequest, SignedParams } from './signing';

export type SignedOperation<Answer> = {
  /** Can be a function that first fetches the transaction token; it gives nothing when there is none. */
  request: SignRequest | (() => Promise<SignRequest | undefined>);
  /** For operations whose customers are proposed to activate an authenticator if they have none. */
  enrolment?: Enrolment;
  /** The caller's own request, with all the signed fields. */
  send: (signed: SignedParams) => Promise<Either<Error, Answer>>;
  /**
   * Empties what the operation changes, whatever the bank has answered: it can have carried out a first copy and refused
   * the second. After a refusal an open form keeps what the customer has typed.
   */
  forgetChanged?: (isRefused: boolean) => void;
};

/** Steps whose signed request the bank has not answered yet. */
const sending = new Set<string | undefined>();

/**
 * The whole way of an operation: has it signed, sends it, and clears the approval's screen away. Gives the outcome of
 * the caller's own request, or nothing when there was none, or nobody to tell it: the customer then knows why, or has
 * gone.
 */
export const sendSigned = async <Answer>(
  store: SignatureStore,
  operation: SignedOperation<Answer>,
): Promise<Either<Error, Answer> | undefined> => {
  const { request, enrolment } = operation;
  const step = stepInFront();
  // Whoever presses again while the bank is slow must not do it twice.
  if (sending.has(step)) {
    return undefined;
  }
  const prepare = async (errand: Errand) => {
    const prepared = typeof request === 'function' ? await errand.wait(request()) : request;
    if (!prepared) {
      return undefined;
    }
    const { action_level } = prepared;
    const canSign = !enrolment || (await checkSignature(store, errand, { action_level }, enrolment));
    return canSign ? prepared : undefined;
  };
  try {
    const outcome = await store.begin(
      async (errand) => {
        const prepared = await prepare(errand);
        return prepared && sign(store, errand, prepared);
      },
      () => stepInFront() === step,
    );
    return outcome && Either.isRight(outcome) ? await sendOnce(step, outcome.right, operation) : undefined;
  } catch (error) {
    crashlytics.recordError(error as Error, 'sendSigned');
    return Either.left(new TechnicalError());
  }
};

const sendOnce = async <Answer>(
  step: string | undefined,
  signed: SignedParams,
  { send, forgetChanged }: Pick<SignedOperation<Answer>, 'send' | 'forgetChanged'>,
) => {
  sending.add(step);
  const isCustomerThere = rememberCustomer();
  try {
    const answer = await send(signed).catch(toUnanswered);
    if (!isCustomerThere(answer)) {
      return undefined;
    }
    if (Either.isRight(answer) || !isConsumedError(answer.left)) {
      // What has failed beside it would lie over its outcome.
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
  crashlytics.recordError(cause as Error, 'sendSigned');
  return Either.left(new UnansweredOrderError());
};
