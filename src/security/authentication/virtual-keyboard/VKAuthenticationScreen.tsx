import { isUserIdLengthValid } from '@zq/authentication';
import {
  ExpiredPasswordError,
  useVkAuthentication,
  type VirtualKeyboardFormHandle,
} from '@zq/authentication-virtual-keyboard';
import { storage, useFocusTimeout, type ServerAnswer } from '@zq/core';
import { useReducer, useRef } from 'react';
import { Clicks } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { countSession } from '@/shared/assistant/bannerRules';
import type { ScreenProps } from '@/shared/navigation/routes';
import { Authentication } from '../sign-in/Authentication';
import { authenticationFormReducer, initialAuthenticationFormState } from '../sign-in/authenticationForm';
import { goToRestitutionId } from '../sign-in/goToRestitutionId';
import { keepConnection } from '../sign-in/keepConnection';
import { trackSignInFailure, trackSignInSuccess } from '../sign-in/trackSignIn';
import { useInitializeAuthFormEffect } from '../sign-in/useInitializeAuthFormEffect';
import { useIsNotificationActivated } from '../sign-in/useIsNotificationActivated';
import { useSignInProcedure } from '../sign-in/useSignInProcedure';
import { useSignInTrace } from '../sign-in/useSignInTrace';
import type { VkAuthenticationParameters } from '../tasks/vkAuthenticationTask';
import { handleVkError } from './handleVkError';
import { VkStep2 } from './VkStep2';

const ENTRY_LIMIT_MS = 300_000;

/** Sign-in by customer number and secret code. */
export const VKAuthenticationScreen = ({ route, navigation }: ScreenProps<'VKAuthentication'>) => {
  const { authServicePrefix } = (route.params ?? {}) as Partial<VkAuthenticationParameters>;
  const procedure = useSignInProcedure({ route, navigation });
  const [form, dispatch] = useReducer(authenticationFormReducer, initialAuthenticationFormState);
  const [hasEntryExpired, restartTimeout] = useFocusTimeout(ENTRY_LIMIT_MS);
  const keyboard = useRef<VirtualKeyboardFormHandle>(null);
  const trace = useSignInTrace({ id: 'auth_vk', screen: 'VKAuth' });
  const isNotificationActivated = useIsNotificationActivated();
  useInitializeAuthFormEffect(dispatch);

  const describeSignIn = () => ({
    modeAuthentification: 'code-secret',
    isNotificationActivated: isNotificationActivated.current,
  });

  const handleAuthenticationEnd = (answer: ServerAnswer) =>
    procedure.succeed(answer, () => {
      keepConnection(answer);
      countSession();
      trace.putStep('step_3', 'success');
      trackSignInSuccess(describeSignIn());
    });

  const tellFailure = (error: Error) => {
    handleVkError(error, keyboard, restartTimeout);
    trace.forget();
    // The refusal may have deleted the device token. Without it, the bank can't recognise the customer
    // by their masked number.
    if (form.isUserIdEtoile && !storage.User.getItem('authToken')) {
      dispatch({ type: 'setUserId', userId: '' });
    }
    trackSignInFailure(describeSignIn(), error);
  };

  const signIn = useVkAuthentication(handleAuthenticationEnd, (error) =>
    procedure.fail(error, () => tellFailure(error)),
  );

  const handleValidation = (crypto: string, codsec: readonly string[]) =>
    procedure.run(async () => {
      if (hasEntryExpired()) {
        handleVkError(new ExpiredPasswordError('expired session'), keyboard, restartTimeout);
        return;
      }
      dispatch({ type: 'setIsAuthenticationInProgress', isAuthenticationInProgress: true });
      try {
        await signIn({ userId: form.userId, rememberMe: form.rememberMe, crypto, codsec });
      } finally {
        dispatch({ type: 'setIsAuthenticationInProgress', isAuthenticationInProgress: false });
        trace.putStep('step_2', 'clickValider');
      }
    });

  const goBack = () => {
    procedure.leave();
    trace.forget();
  };

  const goToForgottenId = () => {
    goToRestitutionId();
    trace.forget();
    trackClickHere(Clicks.ForgottenIdPopin);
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
