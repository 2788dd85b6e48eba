import {
  AuthNavigationHelper,
  AuthenticationQueueManager,
  AuthenticationTaskCancelResult,
  isSignInOver,
  useEndAuthenticationNavigation,
  type AuthenticationResult,
  type SignInScreenParameters,
} from '@zq/authentication';
import { handleError } from '@zq/components';
import { RequestServiceBase, useIsMountedRef, type ServerAnswer } from '@zq/core';
import { useCallback, useEffect, useRef } from 'react';
import { startAnew } from '@/links/arrival';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { askForAccountsAhead } from '../navigation/askForAccountsAhead';
import { endGivenUpSession, isAtStart } from './endGivenUpSession';

type SignInScreen = { route: { params?: object }; navigation: Navigation };

/** State of a procedure. It decides what happens if the customer leaves the screen. */
type Step =
  /** The customer has sent nothing yet, or the bank has refused what they sent. */
  | 'open'
  /**
   * The bank checks what the customer sent. If they leave, `sendSignIn` ends the session
   * that the answer brings.
   */
  | 'sent'
  /**
   * The bank has accepted the customer, and the next screen opens soon. If they leave, it stays
   * closed and the session ends.
   */
  | 'in'
  /** No request waits for the procedure any more. */
  | 'over';

type End = (result: AuthenticationResult) => void;

/**
 * The state of each procedure, by the function that ends it. A browser's "forward" can
 * show an old screen again.
 */
const steps = new WeakMap<End, Step>();
const stepOf = (end: End): Step => steps.get(end) ?? 'open';

/** Replaces `endAuthentication` after a reload, because the browser keeps the screen but no functions. */
const lost: End = () => {};
steps.set(lost, 'over');

/** Number of steps that the bank has accepted since the start of the program. */
let acceptedSteps = 0;

/**
 * Returns the functions with which a screen reports what the customer did, or what the bank answered. They
 * decide how the sign-in goes on:
 *
 * - `goBack` leads to the next procedure that the bank offers, or to the start if there is none.
 * - `leave` gives the whole sign-in up and leads to the start.
 * - `run` sends what the customer has typed or approved. A check by the bank or a further step can
 *   open before it ends.
 * - `succeed` leads to the accounts, or to the page that asked.
 * - `fail` leads to the start if the session has ended. The customer stays on the screen
 *   after any other failure.
 *
 * Each way out also ends the procedure that opened the screen, because requests wait for it.
 */
export const useSignInProcedure = ({ route, navigation }: SignInScreen) => {
  const { endAuthentication: end = lost, hasNext } = (route.params ?? {}) as Partial<SignInScreenParameters>;
  const { authenticationNavigationStore, zoneSecuStore } = useStores();
  const endAuthenticationNavigation = useEndAuthenticationNavigation(authenticationNavigationStore);
  const isMounted = useIsMountedRef();
  /** True if the customer has passed a check or a further step since they sent this one. */
  const hasGoneOn = useRef<() => boolean>(() => false);

  const cancel = useCallback(() => {
    steps.set(end, 'over');
    end(AuthenticationTaskCancelResult);
  }, [end]);

  /** Gives up the whole sign-in. Returns a function that ends the procedure. */
  const giveUp = useCallback(() => {
    const step = stepOf(end);
    steps.set(end, 'over');
    if (step === 'in' && authenticationNavigationStore.authenticationUnderWay) {
      // Their page must not open any more.
      RequestServiceBase.abortAll();
    }
    return () => {
      AuthenticationQueueManager.giveUp();
      if (step === 'sent') {
        // A check by the bank may hold the answer back. It must arrive now, so that
        // `sendSignIn` ends its session.
        zoneSecuStore.reset();
      }
      end(AuthenticationTaskCancelResult);
      endGivenUpSession();
    };
  }, [end, authenticationNavigationStore, zoneSecuStore]);

  useEffect(() => {
    if (stepOf(end) !== 'open') {
      navigation.replace(Routes.AppEntryLoading);
      return undefined;
    }
    /**
     * For each state: true if the screen has closed because the customer pressed the
     * browser's own back button.
     */
    const isLeft = {
      open: () => true,
      // After a check or a further step, the customer is back on their page before the answer gets here.
      sent: () => isAtStart() || !hasGoneOn.current(),
      in: () => isAtStart() && authenticationNavigationStore.authenticationUnderWay !== null,
      over: () => false,
    };
    const stopListening = navigation.addListener('focus', () => {
      const step = stepOf(end);
      if (step === 'sent' && zoneSecuStore.visibleUrl) {
        // The customer has left the bank's check, and the sign-in would wait for it forever.
        navigation.goBack();
      } else if (step === 'over') {
        // The next procedure was only a page, which the customer has closed.
        startAnew({ cleanUp: endGivenUpSession });
      }
    });
    return () => {
      stopListening();
      const step = stepOf(end);
      if (!AuthNavigationHelper.isOpen()) {
        if (isLeft[step]()) {
          giveUp()();
        }
      } else if (step === 'open') {
        // Another sign-in has replaced this screen. A further step of this one only opens in the state
        // "sent".
        cancel();
      }
    };
  }, [end, navigation, cancel, giveUp, authenticationNavigationStore, zoneSecuStore]);

  /** Leads to the start, and ends the procedure at once. */
  const endAndLeave = () => {
    const endProcedure = giveUp();
    startAnew();
    endProcedure();
  };

  return {
    /** Goes on with the next procedure that the bank offers. */
    cancel,

    /** Goes on with the next procedure, or leads to the start if there is none. Returns which of the two. */
    goBack: (): 'next' | 'start' => {
      // If the procedure is already over, the next one has failed to open, for example because
      // its module didn't load.
      if (stepOf(end) !== 'over' && hasNext?.()) {
        cancel();
        return 'next';
      }
      endAndLeave();
      return 'start';
    },

    /**
     * Shows the error with `tell`, unless the customer has left the sign-in. If the session has ended, leads
     * to the start and shows the error there.
     */
    fail: (error: Error, tell: () => void): void => {
      if (stepOf(end) === 'over') {
        return;
      }
      if (isSignInOver(error)) {
        endAndLeave();
        handleError(error.cause as Error);
      } else {
        tell();
      }
    },

    /** Runs `signIn`, which sends a request to the bank. A second press does nothing until that has ended. */
    run: async (signIn: () => Promise<void>): Promise<void> => {
      if (stepOf(end) !== 'open') {
        return;
      }
      steps.set(end, 'sent');
      const hasPassedCheck = zoneSecuStore.rememberPass();
      const acceptedBefore = acceptedSteps;
      hasGoneOn.current = () => hasPassedCheck() || acceptedSteps > acceptedBefore;
      try {
        await signIn();
      } finally {
        if (stepOf(end) === 'sent') {
          steps.set(end, 'open');
          // A further step has replaced this screen, and has failed.
          if (!isMounted.current) {
            cancel();
          }
        }
      }
    },

    /** Ends the procedure with the bank's answer. Resolves when the next screen has replaced this one. */
    succeed: (answer: ServerAnswer, onSuccess?: () => void): Promise<void> => {
      steps.set(end, 'in');
      acceptedSteps += 1;
      const navigationEnd = endAuthenticationNavigation(answer);
      askForAccountsAhead();
      onSuccess?.();
      return navigationEnd;
    },

    /**
     * Leads to the start, which ends the procedure once it shows. No other screen stays open: this one has
     * the customer's number, and those below may be the pages of a customer whose session has ended.
     */
    leave: () => startAnew({ cleanUp: giveUp() }),
  };
};
