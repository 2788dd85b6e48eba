import { RequestServiceBase, UnavailablePhoneError, type StepUpDemand } from '@zq/core';
import { countAct } from './acts';
import { AuthenticationTaskManager } from './AuthenticationTaskManager';
import { AuthenticationTaskCancelResult, isSuccessfulAuthentication } from './task';

type Demand = {
  chgtnivauth?: StepUpDemand;
  chgtnivauthReason?: string | null;
  /**
   * True if the demand came in the answer to a sign-in request, or from the page of a check. Both belong to the
   * sign-in under way, which would wait for them forever if they waited for it.
   */
  isAuthResponse?: boolean;
  /** True if a page of the bank asks for the sign-in. It must hear whether somebody has signed in. */
  isOfPage?: boolean;
  /** True if only a procedure with a screen can help. See `needsCustomer` in acts.ts. */
  needsCustomer?: boolean;
};

type Run = {
  controller: AbortController;
  /** False if the sign-in is a part of another one. */
  isShared: boolean;
  /** Level that the sign-in can reach. It is 0 if no screen may open. */
  level: number;
};

/**
 * End of a sign-in for those that wait for it. After "failed", their requests are sent again, and can start
 * another one.
 */
type End = 'signedIn' | 'failed' | 'givenUp';

/**
 * Queue of the bank's demands for a sign-in. One sign-in runs for all of them. Its outcome decides whether
 * their requests are sent again.
 */
export class AuthenticationQueueManager {
  /** Sign-in that new demands wait for. */
  private static current: Run | null = null;
  /** All sign-ins under way: `current`, and those that the answer to a sign-in request has started. */
  private static runs: Run[] = [];
  private static waiting: ((end: End) => void)[] = [];
  /** True if the customer has given up a sign-in and has pressed nothing since. */
  private static isGivenUp = false;

  static async handleChgNivAuth({
    chgtnivauth,
    chgtnivauthReason,
    isAuthResponse = false,
    isOfPage = false,
    needsCustomer,
  }: Demand): Promise<boolean> {
    if (!chgtnivauth) {
      return false;
    }
    const { current } = AuthenticationQueueManager;
    // A sign-in to a lower level doesn't help a page. Requests can wait for it, because they are sent again and
    // then demand their own.
    const isEnough = !isOfPage || !current || current.level >= Number(chgtnivauth.cible);
    if (current && isEnough && !isAuthResponse) {
      const end = await new Promise<End>((resolve) => {
        AuthenticationQueueManager.waiting.push(resolve);
      });
      return isOfPage ? end === 'signedIn' : end !== 'givenUp';
    }

    // After the customer has given up a sign-in, a request of the application itself
    // must not open another one.
    const isUnasked = !isAuthResponse && AuthenticationQueueManager.isGivenUp;
    const run: Run = {
      controller: new AbortController(),
      isShared: !isAuthResponse,
      level: isUnasked ? 0 : Number(chgtnivauth.cible),
    };
    const { signal } = run.controller;
    let isSignedIn = false;
    AuthenticationQueueManager.runs.push(run);
    if (!isAuthResponse) {
      AuthenticationQueueManager.current ??= run;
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
        AuthenticationQueueManager.answerWaiting('givenUp');
      }
      isSignedIn = isSuccessfulAuthentication(result);
      return isSignedIn;
    } finally {
      AuthenticationQueueManager.end(run, isSignedIn ? 'signedIn' : 'failed');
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
   * something.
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
    runs.forEach(({ controller }) => controller.abort());
    AuthenticationQueueManager.answerWaiting('givenUp');
  }

  private static end(run: Run, end: End) {
    AuthenticationQueueManager.runs = AuthenticationQueueManager.runs.filter((other) => other !== run);
    // If this sign-in was given up, `current` may already be a newer one.
    if (AuthenticationQueueManager.current === run) {
      // A page may have started its own meanwhile, which another one would replace.
      AuthenticationQueueManager.current =
        AuthenticationQueueManager.runs.find(({ isShared }) => isShared) ?? null;
      AuthenticationQueueManager.answerWaiting(end);
    }
  }

  private static answerWaiting(end: End) {
    const { waiting } = AuthenticationQueueManager;
    AuthenticationQueueManager.waiting = [];
    waiting.forEach((answer) => answer(end));
  }
}

const untilAborted = (signal: AbortSignal) =>
  new Promise<undefined>((resolve) => {
    signal.addEventListener('abort', () => resolve(undefined));
  });
