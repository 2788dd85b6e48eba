import { RequestServiceBase, type StepUpDemand } from '@zq/core';
import { countAct } from './acts';
import { AuthenticationTaskManager } from './AuthenticationTaskManager';
import { AuthenticationTaskCancelResult, isSuccessfulAuthentication } from './task';

type Demand = {
  chgtnivauth?: StepUpDemand;
  chgtnivauthReason?: string | null;
  /** The demand came in the answer to a sign-in request: from inside a run, or from a web page. */
  isAuthResponse?: boolean;
  /** Only a procedure with a screen can help: see `needsCustomer` in acts.ts. */
  needsCustomer?: boolean;
};

/** Lets one authentication run at a time, and tells each demand whether its request may be sent again. */
export class AuthenticationQueueManager {
  /** The run that new demands wait for. */
  private static current: AbortController | null = null;
  /** That run, and those that sign-in answers started beside or inside it. */
  private static runs: AbortController[] = [];
  private static waiting: ((mayBeSentAgain: boolean) => void)[] = [];
  /** A sign-in was given up, and the customer has asked for nothing since. */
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
    // What the application asks by itself after a sign-in that was given up opens no other one.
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
      if (result === AuthenticationTaskCancelResult && !isUnasked) {
        // The customer gave up: no other request may ask them again. A sign-in around this one goes on.
        AuthenticationQueueManager.isGivenUp = !isAuthResponse;
        AuthenticationQueueManager.answerWaiting(false);
      }
      return isSuccessfulAuthentication(result);
    } finally {
      AuthenticationQueueManager.end(run);
    }
  }

  /** The customer presses something. What they ask for may call for a sign-in, and they hear of its failure. */
  static noteAct(this: void): void {
    AuthenticationQueueManager.isGivenUp = false;
    RequestServiceBase.noteAct();
    countAct();
  }

  /** The customer leaves the sign-in under way. One that a web page has asked for is that page's own affair. */
  static giveUp(): void {
    const isAsked = AuthenticationQueueManager.current !== null;
    AuthenticationQueueManager.clearRecovery();
    AuthenticationQueueManager.isGivenUp = isAsked;
  }

  /** Gives up every demand, running or waiting: their requests fail, and the next demand starts at once. */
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
    // A run that was given up has no lock to give back: a newer one may hold it.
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
