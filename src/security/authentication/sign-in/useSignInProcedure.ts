import {
  AuthNavigationHelper,
  AuthenticationQueueManager,
  AuthenticationTaskCancelResult,
  useEndAuthenticationNavigation,
  type AuthenticationResult,
} from '@zq/authentication';
import {
  ENV,
  ReactNavigationHelper,
  RequestServiceBase,
  clearSessionCookies,
  useIsMountedRef,
  type ServerAnswer,
} from '@zq/core';
import { useCallback, useEffect, useRef } from 'react';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { askForAccountsAhead } from '../navigation/askForAccountsAhead';

type SignInScreen = {
  route: { params?: object };
  navigation: Navigation;
  /** The bank knows who is here already, and wants more of them. */
  isFurtherStep?: boolean;
};

/** Where a sign-in stands, which alone says what it means to leave it. */
type Step =
  /** Nothing was sent, and no other way to sign in opens. */
  | 'open'
  /** The bank checks the customer, and may hold its answer: `sendSignIn` sees to it that they are not in. */
  | 'sent'
  /** The customer is let in, and the place that they wanted is on its way: it stays closed, and the session ends. */
  | 'in'
  /** Nobody waits for it any more. */
  | 'over';

type End = (result: AuthenticationResult) => void;

/** By what ends each procedure: a browser's "forward" brings the screens of former ones back. */
const steps = new WeakMap<End, Step>();
const stepOf = (end: End): Step => steps.get(end) ?? 'open';

/** A reload of the page in a browser keeps the screen, but not its procedure. */
const lost: End = () => {};
steps.set(lost, 'over');

/**
 * What every sign-in screen owes to the procedure that opened it: an end, whichever way the customer leaves. The
 * requests that wait for it must not wait for ever.
 */
export const useSignInProcedure = ({ route, navigation, isFurtherStep = false }: SignInScreen) => {
  const { endAuthentication: end = lost } = (route.params ?? {}) as { endAuthentication?: End };
  const { authenticationNavigationStore, zoneSecuStore } = useStores();
  const endAuthenticationNavigation = useEndAuthenticationNavigation(authenticationNavigationStore);
  const isMounted = useIsMountedRef();
  const hasPassedCheck = useRef<() => boolean>(() => false);

  const cancel = useCallback(() => {
    steps.set(end, 'over');
    end(AuthenticationTaskCancelResult);
  }, [end]);

  /** Nobody signs in any more. Gives what ends the procedure. */
  const giveUp = useCallback(() => {
    const step = stepOf(end);
    steps.set(end, 'over');
    if (step === 'in' && authenticationNavigationStore.authenticationUnderWay) {
      RequestServiceBase.abortAll();
      void endSession();
    }
    return () => {
      AuthenticationQueueManager.giveUp();
      if (step === 'sent') {
        // The bank's check may hold the answer, and would bring its session later.
        zoneSecuStore.reset();
      }
      if (isFurtherStep && isAtStart()) {
        // Whoever comes next must be able to sign in as somebody else.
        void endSession();
      }
      end(AuthenticationTaskCancelResult);
    };
  }, [end, isFurtherStep, authenticationNavigationStore, zoneSecuStore]);

  useEffect(() => {
    if (stepOf(end) !== 'open') {
      navigation.replace(Routes.AppEntryLoading);
      return undefined;
    }
    /** By the browser's own back button. */
    const isLeft = {
      open: () => true,
      // The bank's check takes those who pass it back to their page, before the answer that it held gets here.
      sent: () => isAtStart() || !hasPassedCheck.current(),
      in: () => isAtStart() && authenticationNavigationStore.authenticationUnderWay !== null,
      over: () => false,
    };
    return () => {
      const step = stepOf(end);
      if (!AuthNavigationHelper.isOpen()) {
        if (isLeft[step]()) {
          giveUp()();
        }
      } else if (step === 'open') {
        // Another sign-in has taken the screen's place. Once the bank has the code, it is only a further step of this one.
        cancel();
      }
    };
  }, [end, navigation, cancel, giveUp, authenticationNavigationStore]);

  // Who goes back from the bank's check leaves the sign-in, too: it would wait for the check without end.
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (stepOf(end) === 'sent' && zoneSecuStore.visibleUrl) {
          navigation.goBack();
        }
      }),
    [end, navigation, zoneSecuStore],
  );

  return {
    /** Goes on with the next procedure that the bank offers. */
    cancel,

    /** Tells why the sign-in failed, but not to whoever has left it. */
    fail: (tell: () => void): void => {
      if (stepOf(end) !== 'over') {
        tell();
      }
    },

    /** Makes one sign-in at a time; a press in between does nothing. */
    run: async (signIn: () => Promise<void>): Promise<void> => {
      if (stepOf(end) !== 'open') {
        return;
      }
      steps.set(end, 'sent');
      hasPassedCheck.current = zoneSecuStore.rememberPass();
      try {
        await signIn();
      } finally {
        if (stepOf(end) === 'sent') {
          steps.set(end, 'open');
          // A further step of the sign-in took this screen's place, and failed.
          if (!isMounted.current) {
            cancel();
          }
        }
      }
    },

    /** Ends the procedure with the bank's answer. It resolves when the next screen has taken this one's place. */
    succeed: (answer: ServerAnswer, onSuccess?: () => void): Promise<void> => {
      steps.set(end, 'in');
      const navigationEnd = endAuthenticationNavigation(answer);
      askForAccountsAhead();
      onSuccess?.();
      return navigationEnd;
    },

    /**
     * Back to the start, which ends the procedure once it is shown. It takes this screen's place: beneath another one
     * the screen would keep the customer's number.
     */
    leave: () => navigation.replace(Routes.AppEntryLoading, { cleanUp: giveUp() }),

    /** The same, with the procedure ended at once. */
    endAndLeave: () => {
      const endProcedure = giveUp();
      navigation.replace(Routes.AppEntryLoading);
      endProcedure();
    },
  };
};

const endSession = () => clearSessionCookies(ENV.zqSiteBaseUrl);

const START: readonly (string | undefined)[] = [
  Routes.AppEntryLoading,
  Routes.FirstAccessSection,
  Routes.GaugeHome,
  // Where a place waits for the sign-in.
  Routes.SessionAwareRedirect,
];

const isAtStart = () => START.includes(ReactNavigationHelper.getCurrentRoute()?.name);
