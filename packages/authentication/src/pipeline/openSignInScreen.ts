import { AuthNavigationHelper } from '../navigation/AuthNavigationHelper';
import { isBeingChecked } from '../services/sendSignIn';
import {
  AuthenticationTaskCancelResult,
  type AuthenticationResult,
  type AuthenticationTaskContext,
} from './task';

/**
 * - "open": the customer has sent nothing yet, or the bank has refused what they sent.
 * - "sent": the bank checks what the customer sent. If they leave, `sendSignIn` ends the session that the answer
 *   brings.
 * - "in": the bank has accepted the customer, and the next screen opens soon. If they leave, it stays closed and
 *   the session ends.
 * - "over": no request waits for the procedure any more.
 */
export type SignInStep = 'open' | 'sent' | 'in' | 'over';

/** How far the customer has got on a sign-in screen. It decides what happens if they leave the screen. */
export class SignInProgress {
  /** Number of steps that the bank has accepted since the start of the program, on all screens. */
  private static accepted = 0;

  /** True if the customer has passed a security zone or a further step since the last `noteSent`. */
  hasGoneOn = (): boolean => false;

  constructor(public step: SignInStep = 'open') {}

  isAt(step: SignInStep): boolean {
    return this.step === step;
  }

  moveTo(step: SignInStep): void {
    this.step = step;
  }

  /** `hasPassedZone` returns true if the customer has passed a security zone since this call. */
  noteSent(hasPassedZone: () => boolean): void {
    const { accepted } = SignInProgress;
    this.step = 'sent';
    this.hasGoneOn = () => hasPassedZone() || SignInProgress.accepted > accepted;
  }

  noteAccepted(): void {
    this.step = 'in';
    SignInProgress.accepted += 1;
  }
}

export type SignInScreenParameters = {
  /** Ends the procedure for which the screen was opened. */
  endAuthentication: (result: AuthenticationResult) => void;
  /**
   * Returns true if a customer who leaves this procedure goes on with the next one. While the bank
   * checks what they have sent, they can only leave the whole sign-in, because the session that the
   * answer brings must end.
   */
  hasNext: () => boolean;
  /** The screen changes it. A browser's "forward" can show the same screen again, with the same progress. */
  progress: SignInProgress;
};

/**
 * Opens a sign-in screen, and resolves with the result of its procedure. `prepare` returns the
 * parameters of the screen. Its signal aborts if the customer leaves the procedure, so pass it to all
 * requests of the screen.
 */
export const openSignInScreen = <Parameters extends object>(
  route: string,
  { hasNext = false }: Pick<AuthenticationTaskContext, 'hasNext'>,
  prepare: (signal: AbortSignal) => Omit<Parameters, keyof SignInScreenParameters>,
): Promise<AuthenticationResult> =>
  new Promise((resolve) => {
    const screen = new AbortController();
    const { signal } = screen;
    const endAuthentication = (result: AuthenticationResult) => {
      if (result === AuthenticationTaskCancelResult) {
        screen.abort();
      }
      resolve(result);
    };
    AuthNavigationHelper.navigate(route, {
      ...prepare(signal),
      endAuthentication,
      hasNext: () => hasNext && !isBeingChecked(signal),
      progress: new SignInProgress(),
    });
  });
