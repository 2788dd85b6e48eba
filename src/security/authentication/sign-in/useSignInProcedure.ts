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
import { useEffect, useRef } from 'react';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { askForAccountsAhead } from '../navigation/askForAccountsAhead';

type SignInScreen = {
  route: { params?: object };
  navigation: Navigation;
};

/** Procedures that know their outcome, or whose screen has gone. */
const formerProcedures = new WeakSet<object>();

/**
 * What every sign-in screen owes to the procedure that opened it: an end, whichever way the customer leaves. The
 * requests that wait for it must not wait for ever.
 */
export const useSignInProcedure = ({ route, navigation }: SignInScreen) => {
  const { endAuthentication } = (route.params ?? {}) as {
    endAuthentication?: (result: AuthenticationResult) => void;
  };
  const { authenticationNavigationStore } = useStores();
  const endAuthenticationNavigation = useEndAuthenticationNavigation(authenticationNavigationStore);
  const isMounted = useIsMountedRef();
  const isRunning = useRef(false);
  const hasGivenUp = useRef(false);
  const hasSucceeded = useRef(false);

  useEffect(() => {
    // A browser's "forward" brings the screen back, but nobody waits for this sign-in any more.
    if (!endAuthentication || formerProcedures.has(endAuthentication)) {
      navigation.replace(Routes.AppEntryLoading);
      return undefined;
    }
    return () => {
      const isOver = formerProcedures.has(endAuthentication) || hasGivenUp.current;
      formerProcedures.add(endAuthentication);
      if (isOver) {
        if (hasSucceeded.current && authenticationNavigationStore.authenticationUnderWay && isAtStart()) {
          giveUpSession();
        }
        return;
      }
      if (isAtStart() || !(isRunning.current || AuthNavigationHelper.isOpen())) {
        // Left by the browser's own back button: no other way to sign in may open, nor the accounts.
        hasGivenUp.current = true;
        abandon(endAuthentication);
      } else if (!isRunning.current) {
        endAuthentication(AuthenticationTaskCancelResult);
      }
    };
  }, [endAuthentication, navigation, authenticationNavigationStore]);

  const cancel = () => {
    if (endAuthentication) {
      formerProcedures.add(endAuthentication);
      endAuthentication(AuthenticationTaskCancelResult);
    }
  };

  return {
    /** Goes on with the next procedure that the bank offers. */
    cancel,

    hasGivenUp: () => hasGivenUp.current,

    /** Makes one sign-in at a time; a press in between does nothing. */
    run: async (signIn: () => Promise<void>): Promise<void> => {
      if (isRunning.current || hasGivenUp.current) {
        return;
      }
      isRunning.current = true;
      try {
        await signIn();
      } finally {
        isRunning.current = false;
        // A further step of the sign-in took this screen's place, and failed.
        if (!isMounted.current) {
          cancel();
        }
      }
    },

    /** Ends the procedure with the bank's answer. It resolves when the next screen has taken this one's place. */
    succeed: (answer: ServerAnswer, onSuccess?: () => void): Promise<void> => {
      const isLeft = endAuthentication && formerProcedures.has(endAuthentication) && !isRunning.current;
      if (hasGivenUp.current || isLeft) {
        // The bank was slower than the customer: no session may stay open behind the welcome screen.
        return clearSessionCookies(ENV.zqSiteBaseUrl);
      }
      if (endAuthentication) {
        formerProcedures.add(endAuthentication);
      }
      hasSucceeded.current = true;
      const navigationEnd = endAuthenticationNavigation(answer);
      askForAccountsAhead();
      onSuccess?.();
      return navigationEnd;
    },

    /**
     * Back to the start, which ends the procedure once it is shown. It takes this screen's place: beneath another one
     * the screen would keep the customer's number.
     */
    leave: () => {
      hasGivenUp.current = true;
      navigation.replace(Routes.AppEntryLoading, { cleanUp: () => abandon(endAuthentication) });
    },

    /** The same, with the procedure ended first. */
    endAndLeave: () => {
      hasGivenUp.current = true;
      abandon(endAuthentication);
      navigation.replace(Routes.AppEntryLoading);
    },
  };
};

/** Nobody waits for the customer any more, and the run opens no further sign-in screen. */
const abandon = (endAuthentication?: (result: AuthenticationResult) => void) => {
  AuthenticationQueueManager.giveUp();
  endAuthentication?.(AuthenticationTaskCancelResult);
};

/** Signed in, but gone before the wanted screen could open: it must not, and neither may the session stay open. */
const giveUpSession = () => {
  RequestServiceBase.abortAll();
  void clearSessionCookies(ENV.zqSiteBaseUrl);
};

const START: readonly (string | undefined)[] = [
  Routes.AppEntryLoading,
  Routes.FirstAccessSection,
  Routes.GaugeHome,
  // Where a place waits for the sign-in.
  Routes.SessionAwareRedirect,
];

const isAtStart = () => START.includes(ReactNavigationHelper.getCurrentRoute()?.name);
