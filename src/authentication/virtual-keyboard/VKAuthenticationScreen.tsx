import {
  AuthenticationQueueManager,
  AuthenticationTaskCancelResult,
  isUserIdLengthValid,
  useEndAuthenticationNavigation,
} from '@zq/authentication';
import {
  ExpiredPasswordError,
  useVkAuthentication,
  type VirtualKeyboardFormHandle,
} from '@zq/authentication-virtual-keyboard';
import {
  ENV,
  ReactNavigationHelper,
  clearSessionCookies,
  increaseConnexionCount,
  storage,
  useFocusTimeout,
  useIsMountedRef,
  type ServerAnswer,
} from '@zq/core';
import { useEffect, useReducer, useRef } from 'react';
import { AnalyticsService, Clicks } from '@/analytics';
import { Routes, type ScreenProps } from '@/navigation/routes';
import { useStores } from '@/store/access';
import { Authentication } from '../sign-in/Authentication';
import { authenticationFormReducer, initialAuthenticationFormState } from '../sign-in/authenticationForm';
import { goToRestitutionId } from '../sign-in/goToRestitutionId';
import { trackSignInFailure, trackSignInSuccess } from '../sign-in/trackSignIn';
import { useInitializeAuthFormEffect } from '../sign-in/useInitializeAuthFormEffect';
import type { VkAuthenticationParameters } from '../tasks/vkAuthenticationTask';
import { handleVkError } from './handleVkError';
import { useSignInTrace } from './useSignInTrace';
import { VkStep2 } from './VkStep2';

const ENTRY_LIMIT_MS = 300_000;

/** Procedures whose screen has gone. */
const formerProcedures = new WeakSet<object>();

/** Sign-in by customer number and secret code. */
export const VKAuthenticationScreen = ({ route, navigation }: ScreenProps<'VKAuthentication'>) => {
  const { endAuthentication, authServicePrefix } = (route.params ??
    {}) as Partial<VkAuthenticationParameters>;
  const { authenticationNavigationStore, lastCnxStore } = useStores();
  const endAuthenticationNavigation = useEndAuthenticationNavigation(authenticationNavigationStore);
  const [form, dispatch] = useReducer(authenticationFormReducer, initialAuthenticationFormState);
  const [hasEntryExpired, restartTimeout] = useFocusTimeout(ENTRY_LIMIT_MS);
  const keyboard = useRef<VirtualKeyboardFormHandle>(null);
  const trace = useSignInTrace();
  useInitializeAuthFormEffect(dispatch);

  const isMounted = useIsMountedRef();
  /** A sign-in runs, or the entry screen will end the procedure. */
  const isEnding = useRef(false);
  const hasGivenUp = useRef(false);
  const cancel = () => endAuthentication?.(AuthenticationTaskCancelResult);
  useEffect(() => {
    // A browser's "forward" brings the screen back, but nobody waits for this sign-in any more.
    if (!endAuthentication || formerProcedures.has(endAuthentication)) {
      navigation.replace(Routes.AppEntryLoading);
      return undefined;
    }
    return () => {
      formerProcedures.add(endAuthentication);
      // Left by the browser's own back button: the requests that wait for this sign-in must not wait for ever.
      if (!isEnding.current) {
        endAuthentication(AuthenticationTaskCancelResult);
      }
    };
  }, [endAuthentication, navigation]);

  const handleAuthenticationEnd = (answer: ServerAnswer) => {
    if (hasGivenUp.current) {
      // The bank was slower than the customer: no session may stay open behind the welcome screen.
      return clearSessionCookies(ENV.zqSiteBaseUrl);
    }
    const navigationEnd = endAuthenticationNavigation(answer);
    void increaseConnexionCount();
    lastCnxStore.setLastCnxDate((answer.donnees as { date_dern_con?: string } | null)?.date_dern_con);
    trace.putStep('step_3', 'success');
    trackSignInSuccess();
    // The keypad stays busy until the next screen takes its place.
    return navigationEnd;
  };

  const handleFailure = (error: Error) => {
    if (hasGivenUp.current) {
      return;
    }
    handleVkError(error, keyboard, restartTimeout);
    trace.forget();
    // The refusal may have cost the device its token, without which the masked number identifies nobody.
    if (form.isUserIdEtoile && !storage.User.getItem('authToken')) {
      dispatch({ type: 'setUserId', userId: '' });
    }
    trackSignInFailure(error);
  };

  const signIn = useVkAuthentication(handleAuthenticationEnd, handleFailure);

  const handleValidation = async (crypto: string, codsec: readonly string[]) => {
    if (isEnding.current) {
      return;
    }
    if (hasEntryExpired()) {
      handleVkError(new ExpiredPasswordError('expired session'), keyboard, restartTimeout);
      return;
    }
    isEnding.current = true;
    dispatch({ type: 'setIsAuthenticationInProgress', isAuthenticationInProgress: true });
    try {
      await signIn({ userId: form.userId, rememberMe: form.rememberMe, crypto, codsec });
    } finally {
      isEnding.current = false;
      dispatch({ type: 'setIsAuthenticationInProgress', isAuthenticationInProgress: false });
      trace.putStep('step_2', 'clickValider');
      // A further step of the sign-in took this screen's place, and failed.
      if (!isMounted.current) {
        cancel();
      }
    }
  };

  const goBack = () => {
    isEnding.current = true;
    hasGivenUp.current = true;
    // In this screen's place: beneath another one it would keep the customer's number.
    navigation.replace(Routes.AppEntryLoading, {
      cleanUp: () => {
        AuthenticationQueueManager.clearRecovery();
        cancel();
      },
    });
    trace.forget();
  };

  const goToForgottenId = () => {
    goToRestitutionId();
    trace.forget();
    void AnalyticsService.trackClick(Clicks.ForgottenIdPopin, ReactNavigationHelper.getCurrentRoute()?.name);
  };

  const isNumberIncomplete = !isUserIdLengthValid(form.userId);

  return (
    <Authentication
      mode="vk"
      userId={form.userId}
      isUserIdEtoile={form.isUserIdEtoile}
      rememberMe={form.rememberMe}
      showStep2={form.showStep2}
      controlsDisabled={isNumberIncomplete}
      onBackPress={goBack}
      onPressForgottenId={goToForgottenId}
      onUserIdChange={(userId) => {
        trace.forget();
        dispatch({ type: 'setUserId', userId });
      }}
      onRememberMeChange={(rememberMe) => {
        trace.forget();
        dispatch({ type: 'setRememberMe', rememberMe });
      }}
      onStep1ToStep2AnimationEnd={() => dispatch({ type: 'setShowStep2', showStep2: true })}
      Step2Component={
        <VkStep2
          ref={keyboard}
          validateBtnDisabled={isNumberIncomplete}
          onPressValidate={handleValidation}
          loading={form.isAuthenticationInProgress}
          authServicePrefix={authServicePrefix}
        />
      }
    />
  );
};
