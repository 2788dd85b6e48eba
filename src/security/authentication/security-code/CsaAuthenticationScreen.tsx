import { CsaAuthenticationSteps, type CsaAuthenticationParameters } from '@zq/authentication-csa';
import { Page, SharedStatusBar, useModalContext } from '@zq/components';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { useHardwareBack } from '@/shared/navigation/useHardwareBack';
import { LightHeader } from '../headers/LightHeader';
import { useSignInProcedure } from '../sign-in/useSignInProcedure';

/** Sign-in by a code that the bank sends to the customer's security phone. */
export const CsaAuthenticationScreen = ({ route, navigation }: ScreenProps<'CsaAuthentication'>) => {
  const {
    telephoneSecu,
    authServicePrefix = '',
    signal,
    isNewDevice = false,
  } = (route.params ?? {}) as Partial<CsaAuthenticationParameters>;
  const { setModalSettings } = useModalContext();
  const procedure = useSignInProcedure({ route, navigation });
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
        // In this screen's place: nobody waits for the code any more.
        navigateToTelNonDeclare={() => navigation.replace(Routes.TelephoneSecuNonDeclare)}
        runSignIn={procedure.run}
        endAuthAndNavigateIfNeeded={(answer) => procedure.succeed(answer)}
        onFailure={procedure.fail}
      />
    </Page>
  );
};
