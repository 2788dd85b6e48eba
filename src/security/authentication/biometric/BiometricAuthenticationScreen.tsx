/*
 * Carries one biometric sign-in from the prompt to its end. `useBioAuthentication` starts it when
 * the screen mounts and reports success, failure or cancellation. Each report ends in a call on
 * `procedure`, which the task behind the screen is waiting for, while `trace` measures the
 * duration and is dropped unless the sign-in succeeds. Going back is a separate way out, through
 * `procedure.leave`.
 */
import { Icon, Page, SharedStatusBar, Spinner, Title, Wrapper, showErrorModal } from '@zq/components';
import { isConsumedError, userFriendlyMessageOf, type ServerAnswer } from '@zq/core';
import { crashlytics } from '@zq/platform';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/shared/navigation/routes';
import { useHardwareBack } from '@/shared/navigation/useHardwareBack';
import { useStores } from '@/shared/store/access';
import { LightHeader } from '../headers/LightHeader';
import { keepConnection } from '../sign-in/keepConnection';
import { trackSignInFailure, trackSignInSuccess } from '../sign-in/trackSignIn';
import { useIsNotificationActivated } from '../sign-in/useIsNotificationActivated';
import { useSignInProcedure } from '../sign-in/useSignInProcedure';
import { useSignInTrace } from '../sign-in/useSignInTrace';
import { BiometricApi } from './BiometricApi';
import { useBioAuthentication } from './useBioAuthentication';

/** Screen behind the system's biometric prompt. It closes once the sign-in has succeeded or failed. */
export const BiometricAuthenticationScreen = ({
  route,
  navigation,
}: ScreenProps<'BiometricAuthentication'>) => {
  const { xtorStore } = useStores();
  const procedure = useSignInProcedure({ route, navigation });
  const trace = useSignInTrace({ id: 'auth_bio', screen: 'BiometricAuth' });
  const isNotificationActivated = useIsNotificationActivated();

  // Shared by three cases: a cancelled prompt, an error the customer has already read, and the
  // closing of the error message. After a failure `tellFailure` has already reset the store and
  // dropped the trace, so both calls must bear being repeated.
  const goOnWithNextProcedure = () => {
    trace.forget();
    xtorStore.reset();
    procedure.cancel();
  };

  const trackSuccess = async () => {
    // A sensor type that can't be read must not cost the tracking or the reset below, so a
    // rejection becomes null and the general label "Biométrie" is used.
    const type = await BiometricApi.getBiometricSupportedType().catch(() => null);
    trackSignInSuccess({
      modeAuthentification: type || 'Biométrie',
      isNotificationActivated: isNotificationActivated.current,
    });
    xtorStore.reset();
  };

  const handleAuthenticationEnd = (answer: ServerAnswer) =>
    procedure.succeed(answer, () => {
      // These steps are handed to `procedure.succeed` instead of being run directly, which leaves
      // it to the procedure when they happen.
      keepConnection(answer);
      // Not awaited, so the question about the sensor type delays neither the trace nor the end of
      // the sign-in.
      void trackSuccess();
      trace.putStep('step_2', 'Succes');
    });

  // Leaves the procedure open while the message shows: only its `onPress` goes on. That is why the
  // customer can read a refusal before the next procedure replaces the screen.
  const tellFailure = (error: Error) => {
    xtorStore.reset();
    trace.forget();
    trackSignInFailure(
      { modeAuthentification: 'biometrie', isNotificationActivated: isNotificationActivated.current },
      error,
    );
    crashlytics.recordError(error, '<BiometricAuthentication/>: handleBioError');
    if (isConsumedError(error)) {
      // The customer has already read the error. Without a message to close, they would stay on this screen.
      goOnWithNextProcedure();
      return;
    }
    showErrorModal({
      uniqueID: 'PRI_BiometricAuthentication',
      message: userFriendlyMessageOf(error) || "erreur d'authentification",
      onPress: goOnWithNextProcedure,
    });
  };

  useBioAuthentication({
    run: procedure.run,
    onSuccess: handleAuthenticationEnd,
    // A `CancelBiometricAuthError` doesn't get here, because `useBioAuthentication` sends it to
    // `onCancel`. A declined prompt is thus neither tracked as a failure nor recorded.
    onFailure: (error) => procedure.fail(error, () => tellFailure(error)),
    onCancel: goOnWithNextProcedure,
  });

  // Leaves the sign-in instead of calling `cancel`, which would move on to the next procedure. The
  // header's button and the phone's back button share it, so both behave alike.
  const goBack = () => {
    procedure.leave();
    trace.forget();
  };
  useHardwareBack(goBack);

  return (
    <Page kind="not-connected" forceInset={{ vertical: 'always' }}>
      <SharedStatusBar />
      <LightHeader displayBackButton onBackPress={goBack}>
        <Icon name="brand_mark" size={20} />
      </LightHeader>
      <View style={styles.content}>
        <Wrapper kind="regular" style={styles.spinner}>
          <Spinner size="large" />
        </Wrapper>
        <Title kind="secondary" centered>
          Authentification biométrique en cours...
        </Title>
      </View>
    </Page>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  spinner: { height: 36 },
});
