import { RequestServiceBase, UnavailablePhoneError, type StepUpDemand } from '@zq/core';
import { countAct } from './acts';
import { AuthenticationTaskManager } from './AuthenticationTaskManager';
import {
  AuthenticationTaskCancelResult,
  isSuccessfulAuthentication,
  type AuthenticationResult,
} from './task';

type Demand = {
  chgtnivauth?: StepUpDemand;
  chgtnivauthReason?: string | null;
  /**
   * True if the sign-in under way can only go on after this one. If this one waited for it, both would wait
   * forever.
   */
  isAuthResponse?: boolean;
  /** True if a page of the bank asks for the sign-in. It must hear whether somebody has signed in. */
  isOfPage?: boolean;
  /** False if the customer hasn't asked for the request. */
  mayOpenScreen?: boolean;
  /** True if only a procedure with a screen can help. See `isRepeatedInVain` in acts.ts. */
  needsCustomer?: boolean;
};

type Run = {
  controller: AbortController;
  /** False if the sign-in is a part of another one. */
  isShared: boolean;
  /** False if the customer hasn't asked for the request, or has pressed nothing since they gave up a sign-in. */
  mayOpenScreen: boolean;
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
  /** All sign-ins under way, in the order in which they began. */
  private static runs: Run[] = [];
  private static waiting: ((end: End) => void)[] = [];
  /** True if the customer has given up a sign-in and has pressed nothing since. */
  private static isGivenUp = false;

  /** Sign-in that new demands wait for. */
  private static get current(): Run | undefined {
    return AuthenticationQueueManager.runs.find(({ isShared }) => isShared);
  }

  /**
   * Waits for the sign-in under way if it helps, or else runs another one. Returns true if the request that met
   * the demand can be sent again. A page only gets true if the customer has signed in.
   */
  static handleChgNivAuth(demand: Demand): Promise<boolean> {
    const { chgtnivauth, isAuthResponse, isOfPage = false } = demand;
    if (!chgtnivauth) {
      return Promise.resolve(false);
    }
    const { current } = AuthenticationQueueManager;
    // A sign-in to a lower level doesn't help a page. Requests can wait for it, because they are sent again and
    // then demand their own.
    const isHelpful = current && (!isOfPage || reaches(current, chgtnivauth));
    return isHelpful && !isAuthResponse
      ? AuthenticationQueueManager.waitForSignIn(isOfPage)
      : AuthenticationQueueManager.signIn(chgtnivauth, demand);
  }

  /**
   * Notes that the customer has pressed something. Requests can then open a sign-in again,
   * and show their failures.
   */
  static noteAct(this: void): void {
    AuthenticationQueueManager.noteCallOfPage();
    countAct();
  }

  /**
   * Notes that a page asks for something that only the customer can do. They have probably pressed something
   * there. But the page can also ask by itself, so `isRepeatedInVain` in acts.ts doesn't count this as an act.
   */
  static noteCallOfPage(): void {
    AuthenticationQueueManager.isGivenUp = false;
    RequestServiceBase.noteAct();
  }

  /**
   * Gives up the sign-in under way, because the customer has left it. No other one opens until they press
   * something.
   */
  static giveUp(): void {
    const isAsked = AuthenticationQueueManager.current !== undefined;
    AuthenticationQueueManager.clearRecovery();
    AuthenticationQueueManager.isGivenUp = isAsked;
  }

  /** Gives up all demands. Their requests fail, and the next demand starts a sign-in at once. */
  static clearRecovery(): void {
    const { runs } = AuthenticationQueueManager;
    AuthenticationQueueManager.isGivenUp = false;
    AuthenticationQueueManager.runs = [];
    runs.forEach(({ controller }) => controller.abort());
    AuthenticationQueueManager.answerWaiting('givenUp');
  }

  private static async waitForSignIn(isOfPage: boolean): Promise<boolean> {
    const end = await new Promise<End>((resolve) => {
      AuthenticationQueueManager.waiting.push(resolve);
    });
    return isOfPage ? end === 'signedIn' : end !== 'givenUp';
  }

  private static async signIn(
    chgtnivauth: StepUpDemand,
    { chgtnivauthReason, isAuthResponse = false, mayOpenScreen = true, needsCustomer }: Demand,
  ): Promise<boolean> {
    const run = AuthenticationQueueManager.begin(chgtnivauth, !isAuthResponse, mayOpenScreen);
    const { signal } = run.controller;
    try {
      const process = {
        chgtnivauth,
        chgtnivauthReason,
        signal,
        mayOpenScreen: run.mayOpenScreen,
        needsCustomer,
      };
      const result = await Promise.race([
        AuthenticationTaskManager.startAuthenticationProcess(process),
        untilAborted(signal),
      ]);
      if (result === undefined || signal.aborted) {
        // `clearRecovery` has already ended this sign-in.
        return false;
      }
      const end = findEnd(run, result);
      AuthenticationQueueManager.end(run, end);
      return end === 'signedIn';
    } catch (error) {
      AuthenticationQueueManager.end(run, 'failed');
      throw error;
    }
  }

  private static begin({ cible }: StepUpDemand, isShared: boolean, mayOpenScreen: boolean): Run {
    const run: Run = {
      controller: new AbortController(),
      isShared,
      mayOpenScreen: mayOpenScreen && !(isShared && AuthenticationQueueManager.isGivenUp),
      level: Number(cible),
    };
    AuthenticationQueueManager.runs.push(run);
    return run;
  }

  private static end(run: Run, end: End) {
    const isCurrent = AuthenticationQueueManager.current === run;
    AuthenticationQueueManager.runs = AuthenticationQueueManager.runs.filter((other) => other !== run);
    if (end === 'givenUp') {
      // If the customer only left a further step, the sign-in around it goes on.
      AuthenticationQueueManager.isGivenUp = run.isShared;
    }
    // Requests wait only for the current sign-in. `run` can be another one: a further step of it, or a page's own.
    // But if the customer has left `run`, all waiting requests fail, so that they don't ask again.
    if (isCurrent || end === 'givenUp') {
      AuthenticationQueueManager.answerWaiting(end);
    }
  }

  private static answerWaiting(end: End) {
    const { waiting } = AuthenticationQueueManager;
    AuthenticationQueueManager.waiting = [];
    waiting.forEach((answer) => answer(end));
  }
}

/** True if a sign-in can reach the level of a demand. */
const reaches = ({ mayOpenScreen, level }: Run, { cible }: StepUpDemand) =>
  mayOpenScreen && level >= Number(cible);

const findEnd = ({ isShared, mayOpenScreen }: Run, result: AuthenticationResult): End => {
  if (isSuccessfulAuthentication(result)) {
    return 'signedIn';
  }
  const isLeft = result === AuthenticationTaskCancelResult && mayOpenScreen;
  // A customer whose phone can't receive a code is now on a page about it. Another sign-in would cover it.
  const isOnPhonePage = result instanceof UnavailablePhoneError && isShared;
  return isLeft || isOnPhonePage ? 'givenUp' : 'failed';
};

const untilAborted = (signal: AbortSignal) =>
  new Promise<undefined>((resolve) => {
    signal.addEventListener('abort', () => resolve(undefined));
  });
