import {
  AuthNavigationHelper,
  AuthenticationQueueManager,
  AuthenticationTaskCancelResult,
  SignInProgress,
  isSignInOver,
  useEndAuthenticationNavigation,
  type SignInScreenParameters,
  type SignInStep,
} from '@zq/authentication';
import { handleError } from '@zq/components';
import { RequestServiceBase, useIsMountedRef, type ServerAnswer } from '@zq/core';
import { useCallback, useEffect } from 'react';
import { isAtStart, leaveSignIn } from '@/links/leaveSignIn';
import { endClosedSecurityZone } from '@/links/securityZone';
import { startAnew } from '@/links/startAnew';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { isAtStep } from '@/shared/presence/useIsAtStep';
import { isSomebodyHere } from '@/shared/session/session';
import { useStores } from '@/shared/store/access';
import { askForAccountsAhead } from '../navigation/askForAccountsAhead';

type SignInScreen = { route: { params?: object }; navigation: Navigation };

/**
 * Procedure of a screen that a browser shows again after a reload. The browser keeps the parameters of the
 * screen without their functions.
 */
const LOST: SignInScreenParameters = {
  endAuthentication: () => {},
  hasNext: () => false,
  progress: new SignInProgress('over'),
};

const procedureOf = (params: Partial<SignInScreenParameters> = {}): SignInScreenParameters =>
  params.endAuthentication ? (params as SignInScreenParameters) : LOST;

/**
 * Returns the functions with which a screen reports what the customer did, or what the bank answered. They
 * decide how the sign-in goes on:
 *
 * - `goBack` leads to the next procedure that the bank offers, or to the start if there is none.
 * - `leave` gives the whole sign-in up and leads to the start.
 * - `run` sends what the customer has typed or approved. A security zone or a further step can
 *   open before it ends.
 * - `succeed` leads to the accounts, or to the page that asked.
 * - `fail` leads to the start if the session has ended. The customer stays on the screen
 *   after any other failure.
 *
 * Each way out also ends the procedure that opened the screen, because requests wait for it.
 */
export const useSignInProcedure = ({ route, navigation }: SignInScreen) => {
  const { endAuthentication: end, hasNext, progress } = procedureOf(route.params);
  const { authenticationNavigationStore, zoneSecuStore } = useStores();
  const endAuthenticationNavigation = useEndAuthenticationNavigation(authenticationNavigationStore);
  const isMounted = useIsMountedRef();

  const cancel = useCallback(() => {
    progress.moveTo('over');
    end(AuthenticationTaskCancelResult);
  }, [end, progress]);

  /** Stops the whole sign-in, so that it opens no other screen. Returns the step at which it was stopped. */
  const stop = useCallback((): SignInStep => {
    const { step } = progress;
    progress.moveTo('over');
    if (step === 'in' && authenticationNavigationStore.authenticationUnderWay) {
      RequestServiceBase.abortAll();
    }
    return step;
  }, [progress, authenticationNavigationStore]);

  /** Ends the procedure of a stopped sign-in, and the session that it may have opened. */
  const finish = useCallback(
    (stoppedAt: SignInStep) => {
      AuthenticationQueueManager.giveUp();
      end(AuthenticationTaskCancelResult);
      if (stoppedAt === 'sent') {
        // A security zone may hold back the answer to the sign-in. Lets it through, so that `sendSignIn` can end
        // the session that it opens.
        zoneSecuStore.reset();
      }
      leaveSignIn();
    },
    [end, zoneSecuStore],
  );

  useEffect(() => {
    if (!progress.isAt('open')) {
      navigation.replace(Routes.AppEntryLoading);
      return undefined;
    }
    /** True if the screen has closed because the customer pressed the browser's own back button. */
    const isLeft = (step: SignInStep): boolean => {
      switch (step) {
        case 'open':
          return true;
        case 'sent':
          // After a security zone or a further step, the customer is back on their page before the answer gets
          // here.
          return isAtStart() || !progress.hasGoneOn();
        case 'in':
          return isAtStart() && authenticationNavigationStore.authenticationUnderWay !== null;
        default:
          return false;
      }
    };
    const stopListening = navigation.addListener('focus', () => {
      endClosedSecurityZone();
      const { step } = progress;
      if (step === 'sent' && zoneSecuStore.visible.isHolding) {
        // The customer has left the security zone, and the code that they typed is used up.
        if (!isSomebodyHere() && isAtStep(Routes.HomeHub)) {
          // The home page below is empty, for example because the bank has named another customer than the one
          // whose pages were open. It would ask for another sign-in at once.
          startAnew();
        } else {
          navigation.goBack();
        }
      } else if (step === 'over') {
        // The next procedure was only a page, which the customer has closed.
        startAnew({ cleanUp: leaveSignIn });
      }
    });
    return () => {
      stopListening();
      const { step } = progress;
      if (!AuthNavigationHelper.isOpen()) {
        if (isLeft(step)) {
          finish(stop());
        }
      } else if (step === 'open') {
        // Another sign-in has replaced this screen. A further step of this one only opens in the state
        // "sent".
        cancel();
      }
    };
  }, [progress, navigation, cancel, stop, finish, authenticationNavigationStore, zoneSecuStore]);

  /** Leads to the start, and ends the procedure at once. */
  const endAndLeave = () => {
    const stoppedAt = stop();
    startAnew();
    finish(stoppedAt);
  };

  return {
    /** Goes on with the next procedure that the bank offers. */
    cancel,

    /** Goes on with the next procedure, or leads to the start if there is none. Returns which of the two. */
    goBack: (): 'next' | 'start' => {
      // If the procedure is already over, the next one has failed to open, for example because
      // its module didn't load.
      if (!progress.isAt('over') && hasNext()) {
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
      if (progress.isAt('over')) {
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
      if (!progress.isAt('open')) {
        return;
      }
      progress.noteSent(zoneSecuStore.visible.rememberPass());
      try {
        await signIn();
      } finally {
        if (progress.isAt('sent')) {
          progress.moveTo('open');
          // A further step has replaced this screen, and has failed.
          if (!isMounted.current) {
            cancel();
          }
        }
      }
    },

    /** Ends the procedure with the bank's answer. Resolves when the next screen has replaced this one. */
    succeed: (answer: ServerAnswer, onSuccess?: () => void): Promise<void> => {
      progress.noteAccepted();
      const navigationEnd = endAuthenticationNavigation(answer);
      askForAccountsAhead();
      onSuccess?.();
      return navigationEnd;
    },

    /**
     * Leads to the start, which ends the procedure once it shows. No other screen stays open: this one has
     * the customer's number, and those below may be the pages of a customer whose session has ended.
     */
    leave: () => {
      const stoppedAt = stop();
      startAnew({ cleanUp: () => finish(stoppedAt) });
    },
  };
};
