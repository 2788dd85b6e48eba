/*
 * Runs the sign-in in which the customer enters their number and then asks for an approval. The
 * form's state lives in a reducer, `useSignInProcedure` supplies the frame for running, ending and
 * leaving the procedure, and `useOobAuthentication` does the sign-in itself. `Authentication`
 * reports the end of its animation, which sets `showStep2` for `OobStep2`. A press there goes
 * through `procedure.run` to `signIn`, whose two callbacks hand the outcome back to the procedure.
 */
import { isUserIdLengthValid } from '@zq/authentication';
import type { ServerAnswer } from '@zq/core';
import { useReducer } from 'react';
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
import type { OobAuthenticationParameters } from '../tasks/oobAuthenticationTask';
import { OobStep2 } from './OobStep2';
import { useOobAuthentication } from './useOobAuthentication';

/** Sign-in by customer number and an approval on this phone. */
export const OOBAuthenticationScreen = ({ route, navigation }: ScreenProps<'OOBAuthentication'>) => {
  // The route can come without parameters, and the device then doesn't count as new.
  const { isNewDevice = false } = (route.params ?? {}) as Partial<OobAuthenticationParameters>;
  const procedure = useSignInProcedure({ route, navigation });
  const [form, dispatch] = useReducer(authenticationFormReducer, initialAuthenticationFormState);
  const isNotificationActivated = useIsNotificationActivated();
  useInitializeAuthFormEffect(dispatch);

  // A function, so that `isNotificationActivated.current` is read when the sign-in ends and not
  // when the screen renders.
  const describeSignIn = () => ({
    modeAuthentification: 'code-secret',
    isNotificationActivated: isNotificationActivated.current,
  });

  // The first callback takes the bank's answer, the second the error. What this screen has to do
  // afterwards goes to the procedure as a function, so the procedure decides when it runs.
  const signIn = useOobAuthentication(
    (answer: ServerAnswer) =>
      procedure.succeed(answer, () => {
        keepConnection(answer);
        countSession();
        trackSignInSuccess(describeSignIn());
      }),
    (error: Error) => procedure.fail(error, () => trackSignInFailure(describeSignIn(), error)),
  );

  const handlePressOobProceedBtn = () =>
    procedure.run(async () => {
      dispatch({ type: 'setIsAuthenticationInProgress', isAuthenticationInProgress: true });
      try {
        await signIn({ userId: form.userId, rememberMe: form.rememberMe });
      } finally {
        // Runs after a failure too. Otherwise the button would keep its loading state and stay
        // disabled.
        dispatch({ type: 'setIsAuthenticationInProgress', isAuthenticationInProgress: false });
      }
    });

  // Disables the controls of `Authentication` and the button of the second step. That button is
  // also disabled while the sign-in runs.
  const isNumberIncomplete = !isUserIdLengthValid(form.userId);

  return (
    <Authentication
      mode="oob"
      userId={form.userId}
      isUserIdEtoile={form.isUserIdEtoile}
      rememberMe={form.rememberMe}
      showStep2={form.showStep2}
      controlsDisabled={isNumberIncomplete}
      onBackPress={procedure.goBack}
      onPressForgottenId={goToRestitutionId}
      onUserIdChange={(userId) => dispatch({ type: 'setUserId', userId })}
      onRememberMeChange={(rememberMe) => dispatch({ type: 'setRememberMe', rememberMe })}
      onStep1ToStep2AnimationEnd={() => dispatch({ type: 'setShowStep2', showStep2: true })}
      Step2Component={
        <OobStep2
          nextBtnDisabled={isNumberIncomplete || form.isAuthenticationInProgress}
          loading={form.isAuthenticationInProgress}
          onPressNext={handlePressOobProceedBtn}
          onPressForgottenID={goToRestitutionId}
          isNewDevice={isNewDevice}
        />
      }
    />
  );
};
