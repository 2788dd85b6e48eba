import { useFocusEffect } from '@react-navigation/native';
import {
  AuthenticationQueueManager,
  AuthenticationTaskCancelResult,
  isUserIdLengthValid,
  useEndAuthenticationNavigation,
  type AuthenticationResult,
} from '@zq/authentication';
import {
  ExpiredPasswordError,
  useVkAuthentication,
  type VirtualKeyboardFormHandle,
} from '@zq/authentication-virtual-keyboard';
import {
  ReactNavigationHelper,
  increaseConnexionCount,
  storage,
  useFocusTimeout,
  type ServerAnswer,
} from '@zq/core';
import { useCallback, useReducer, useRef } from 'react';
import { AnalyticsService, Clicks } from '@/analytics';
import { Routes, type ScreenProps } from '@/navigation/routes';
import { useStores } from '@/store/access';
import { Authentication } from '../sign-in/Authentication';
import { authenticationFormReducer, initialAuthenticationFormState } from '../sign-in/authenticationForm';
import { goToRestitutionId } from '../sign-in/goToRestitutionId';
import { useInitializeAuthFormEffect } from '../sign-in/useInitializeAuthFormEffect';
import { handleVkError } from './handleVkError';
import { VkStep2 } from './VkStep2';

const ENTRY_LIMIT_MS = 300_000;

type VKAuthenticationParameters = {
  endAuthentication?: (result: AuthenticationResult) => void;
  authServicePrefix?: string;
};

/** Sign-in by customer number and secret code. */
export const VKAuthenticationScreen = ({ route, navigation }: ScreenProps<'VKAuthentication'>) => {
  const { endAuthentication, authServicePrefix } = (route.params ?? {}) as VKAuthenticationParameters;
  const { authenticationNavigationStore, lastCnxStore, performanceStore } = useStores();
  const endAuthenticationNavigation = useEndAuthenticationNavigation(authenticationNavigationStore);
  const [form, dispatch] = useReducer(authenticationFormReducer, initialAuthenticationFormState);
  const [hasEntryExpired, restartTimeout] = useFocusTimeout(ENTRY_LIMIT_MS);
  const keyboard = useRef<VirtualKeyboardFormHandle>(null);
  const isSigningIn = useRef(false);
  useInitializeAuthFormEffect(dispatch);

  const forgetTrace = () => performanceStore.deleteTrace({ id: 'auth_vk' });
  const putStep = (attr: string, value: string) => performanceStore.putStep({ id: 'auth_vk', attr, value });

  useFocusEffect(
    useCallback(() => {
      const startTrace = async () => {
        performanceStore.putStep({ id: 'auth_main', attr: 'step_2', value: 'to VKAuth' });
        await performanceStore.stop({ id: 'auth_main' });
        await performanceStore.start({ id: 'auth_vk' });
        performanceStore.putStep({ id: 'auth_vk', attr: 'step_1', value: 'start VKAuth' });
      };
      void startTrace();
    }, [performanceStore]),
  );

  const handleAuthenticationEnd = (answer: ServerAnswer) => {
    const navigationEnd = endAuthenticationNavigation(answer);
    void increaseConnexionCount();
    lastCnxStore.setLastCnxDate((answer.donnees as { date_dern_con?: string } | null)?.date_dern_con);
    putStep('step_3', 'success');
    trackStatus({ status: 'success', type: 'succes', pageErrorCode: '_', pageErrorLabel: '_' });
    // The keypad stays busy until the next screen takes its place.
    return navigationEnd;
  };

  const handleFailure = (error: Error) => {
    handleVkError(error, keyboard, restartTimeout);
    forgetTrace();
    // The refusal may have cost the device its token, without which the masked number identifies nobody.
    if (form.isUserIdEtoile && !storage.User.getItem('authToken')) {
      dispatch({ type: 'setUserId', userId: '' });
    }
    trackStatus({
      status: 'fail',
      type: 'erreur',
      pageErrorCode: 'erreur',
      pageErrorLabel: (error as { raison?: string }).raison ?? error.name,
    });
  };

  const signIn = useVkAuthentication(handleAuthenticationEnd, handleFailure);

  const handleValidation = async (crypto: string, codsec: readonly string[]) => {
    if (isSigningIn.current) {
      return;
    }
    if (hasEntryExpired()) {
      handleVkError(new ExpiredPasswordError('expired session'), keyboard, restartTimeout);
      return;
    }
    isSigningIn.current = true;
    dispatch({ type: 'setIsAuthenticationInProgress', isAuthenticationInProgress: true });
    try {
      await signIn({ userId: form.userId, rememberMe: form.rememberMe, crypto, codsec });
    } finally {
      isSigningIn.current = false;
      dispatch({ type: 'setIsAuthenticationInProgress', isAuthenticationInProgress: false });
      putStep('step_2', 'clickValider');
    }
  };

  const goBack = () => {
    navigation.navigate(Routes.AppEntryLoading, {
      cleanUp: () => {
        AuthenticationQueueManager.clearRecovery();
        endAuthentication?.(AuthenticationTaskCancelResult);
      },
    });
    forgetTrace();
  };

  const controlsDisabled = !isUserIdLengthValid(form.userId);

  return (
    <Authentication
      mode="vk"
      userId={form.userId}
      isUserIdEtoile={form.isUserIdEtoile}
      rememberMe={form.rememberMe}
      showStep2={form.showStep2}
      controlsDisabled={controlsDisabled}
      onBackPress={goBack}
      onPressForgottenId={() => {
        goToRestitutionId();
        forgetTrace();
        void AnalyticsService.trackClick(
          Clicks.ForgottenIdPopin,
          ReactNavigationHelper.getCurrentRoute()?.name,
        );
      }}
      onUserIdChange={(userId) => {
        forgetTrace();
        dispatch({ type: 'setUserId', userId });
      }}
      onRememberMeChange={(rememberMe) => {
        forgetTrace();
        dispatch({ type: 'setRememberMe', rememberMe });
      }}
      onStep1ToStep2AnimationEnd={() => dispatch({ type: 'setShowStep2', showStep2: true })}
      Step2Component={
        <VkStep2
          ref={keyboard}
          validateBtnDisabled={controlsDisabled}
          onPressValidate={handleValidation}
          loading={form.isAuthenticationInProgress}
          authServicePrefix={authServicePrefix}
        />
      }
    />
  );
};

const trackStatus = (status: {
  status: string;
  type: string;
  pageErrorCode: string;
  pageErrorLabel: string;
}) =>
  void AnalyticsService.trackClick(
    Clicks.AuthentificationStatus,
    ReactNavigationHelper.getCurrentRoute()?.name,
    // The application does not ask for notifications yet, so nobody has allowed them.
    { modeAuthentification: 'code-secret', optinNotifications: 'false', ...status },
  );
