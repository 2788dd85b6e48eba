/*
 * Shows the steps of the sign-in by SMS code and leaves its course to `useSignInProcedure`.
 * `CsaAuthenticationSteps` runs the requests through `procedure.run` and reports the end to
 * `succeed` or `fail`, while this component adds the header, the route parameters and the way
 * back.
 */
import { CsaAuthenticationSteps, type CsaAuthenticationParameters } from '@zq/authentication-csa';
import { Page, SharedStatusBar, useModalContext } from '@zq/components';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { useHardwareBack } from '@/shared/navigation/useHardwareBack';
import { LightHeader } from '../headers/LightHeader';
import { useSignInProcedure } from '../sign-in/useSignInProcedure';

/** Screen for the sign-in by a code sent by SMS. */
export const CsaAuthenticationScreen = ({ route, navigation }: ScreenProps<'CsaAuthentication'>) => {
  // The screen can open without parameters. The prefix is then empty and the device counts as
  // known, while the phone number and the signal stay undefined.
  const {
    telephoneSecu,
    authServicePrefix = '',
    signal,
    isNewDevice = false,
  } = (route.params ?? {}) as Partial<CsaAuthenticationParameters>;
  const { setModalSettings } = useModalContext();
  const procedure = useSignInProcedure({ route, navigation });
  // The device's back button does the same as the one in the header, so both leave the procedure
  // in the same way.
  useHardwareBack(procedure.goBack);

  return (
    <Page kind="not-connected" forceInset={{ vertical: 'always' }}>
      <SharedStatusBar />
      <LightHeader displayBackButton onBackPress={procedure.goBack} />
      <CsaAuthenticationSteps
        serviceUrlPrefix={authServicePrefix}
        signal={signal}
        setModalSettings={setModalSettings}
        telephoneSecu={telephoneSecu}
        isNewDevice={isNewDevice}
        // `replace` removes this screen, because its sign-in has just been given up.
        navigateToTelNonDeclare={() => navigation.replace(Routes.TelephoneSecuNonDeclare)}
        runSignIn={procedure.run}
        endAuthAndNavigateIfNeeded={(answer) => procedure.succeed(answer)}
        onFailure={procedure.fail}
      />
    </Page>
  );
};
