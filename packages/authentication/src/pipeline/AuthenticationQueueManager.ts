import { RequestServiceBase, UnavailablePhoneError, type StepUpDemand } from '@zq/core';
import { countAct } from './acts';
import { AuthenticationTaskManager } from './AuthenticationTaskManager';
import { AuthenticationTaskCancelResult, isSuccessfulAuthentication } from './task';

type Demand = {
  chgtnivauth?: StepUpDemand;
  chgtnivauthReason?: string | null;
  /**
   * True if the demand came in the answer to a sign-in request. Such a request belongs to the sign-in under
   * way, or to a web page.
   */
  isAuthResponse?: boolean;
  /** True if only a procedure with a screen can help. See `needsCustomer` in acts.ts. */
  needsCustomer?: boolean;
};

/**
 * Queue of the bank's demands for a sign-in. One sign-in runs for all of them. Its outcome decides whether
 * their requests are sent again.
 */
export class AuthenticationQueueManager {
  /** Sign-in that new demands wait for. */
  private static current: AbortController | null = null;
  /** All sign-ins under way: `current`, and those that the answer to a sign-in request has started. */
  private static runs: AbortController[] = [];
  private static waiting: ((mayBeSentAgain: boolean) => void)[] = [];
  /** True if the customer has given up a sign-in and has pressed nothing since. */
  private static isGivenUp = false;

  static async handleChgNivAuth({
    chgtnivauth,
    chgtnivauthReason,
    isAuthResponse = false,
    needsCustomer,
  }: Demand): Promise<boolean> {
    if (!chgtnivauth) {
      return false;
    }
    if (!isAuthResponse && AuthenticationQueueManager.current) {
      return new Promise((resolve) => {
        AuthenticationQueueManager.waiting.push(resolve);
      });
    }

    const run = new AbortController();
    const { signal } = run;
    // After the customer has given up a sign-in, a request of the application itself
    // must not open another one.
    const isUnasked = !isAuthResponse && AuthenticationQueueManager.isGivenUp;
    AuthenticationQueueManager.runs.push(run);
    if (!isAuthResponse) {
      AuthenticationQueueManager.current = run;
    }
    try {
      const result = await Promise.race([
        AuthenticationTaskManager.startAuthenticationProcess({
          chgtnivauth,
          chgtnivauthReason,
          signal,
          isUnasked,
          needsCustomer,
        }),
        untilAborted(signal),
      ]);
      if (result === undefined || signal.aborted) {
        return false;
      }
      // A customer whose phone can't receive a code is now on a page about it. Another sign-in would cover it.
      const isOnPhonePage = result instanceof UnavailablePhoneError && !isAuthResponse;
      if ((result === AuthenticationTaskCancelResult && !isUnasked) || isOnPhonePage) {
        // The customer gave up, so the waiting requests fail instead of asking them again. If they only left
        // a further step, the sign-in around it goes on.
        AuthenticationQueueManager.isGivenUp = !isAuthResponse;
        AuthenticationQueueManager.answerWaiting(false);
      }
      return isSuccessfulAuthentication(result);
    } finally {
      AuthenticationQueueManager.end(run);
    }
  }

  /**
   * Notes that the customer has pressed something. Requests can then open a sign-in again,
   * and show their failures.
   */
  static noteAct(this: void): void {
    AuthenticationQueueManager.isGivenUp = false;
    RequestServiceBase.noteAct();
    countAct();
  }

  /**
   * Gives up the sign-in under way, because the customer has left it. No other one opens until they press
   * something, unless only a web page had started this one.
   */
  static giveUp(): void {
    const isAsked = AuthenticationQueueManager.current !== null;
    AuthenticationQueueManager.clearRecovery();
    AuthenticationQueueManager.isGivenUp = isAsked;
  }

  /** Gives up all demands. Their requests fail, and the next demand starts a sign-in at once. */
  static clearRecovery(): void {
    const { runs } = AuthenticationQueueManager;
    AuthenticationQueueManager.isGivenUp = false;
    AuthenticationQueueManager.runs = [];
    AuthenticationQueueManager.current = null;
    runs.forEach((run) => run.abort());
    AuthenticationQueueManager.answerWaiting(false);
  }

  private static end(run: AbortController) {
    AuthenticationQueueManager.runs = AuthenticationQueueManager.runs.filter((other) => other !== run);
    // If this sign-in was given up, `current` may already be a newer one.
    if (AuthenticationQueueManager.current === run) {
      AuthenticationQueueManager.current = null;
      AuthenticationQueueManager.answerWaiting(true);
    }
  }

  private static answerWaiting(mayBeSentAgain: boolean) {
    const { waiting } = AuthenticationQueueManager;
    AuthenticationQueueManager.waiting = [];
    waiting.forEach((answer) => answer(mayBeSentAgain));
  }
}

const untilAborted = (signal: AbortSignal) =>
  new Promise<undefined>((resolve) => {
    signal.addEventListener('abort', () => resolve(undefined));
  });
