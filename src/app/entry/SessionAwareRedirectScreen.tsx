import { useNavigateWithAuthentication } from '@zq/authentication';
import { Button, ButtonLabel, Page, Spinner } from '@zq/components';
import { SessionManager } from '@zq/core';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { leaveAskingScreen } from '@/links/leaveAskingScreen';
import { redirect } from '@/links/redirect';
import { isValidRedirectPayload } from '@/links/redirectPayload';
import { authAndNavigationServiceConfigurer } from '@/security/authentication/navigation/navigateWithAuthenticationTo';
import { trackDeeplink } from '@/shared/analytics';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { handleExpiredSession, untilSessionEnded } from '@/shared/session/handleExpiredSession';

const PATIENCE_MS = 5_000;

/** Where links and notifications land: an expired session ends here, before the place that they name opens. */
export const SessionAwareRedirectScreen = ({
  route: { key, params },
  navigation,
}: ScreenProps<typeof Routes.SessionAwareRedirect>) => {
  const navigateWithAuthentication = useNavigateWithAuthentication(authAndNavigationServiceConfigurer);
  const [isStuck, setIsStuck] = useState(false);

  useEffect(() => {
    const { redirectPayload, redirectRoute, redirectParams, redirectWithAuth } = params ?? {};
    let isWanted = true;
    const open = () => {
      if (!isWanted) {
        return;
      }
      if (isValidRedirectPayload(redirectPayload)) {
        trackDeeplink(redirectPayload.DEB_url, redirectPayload.xtor);
        redirect(redirectPayload, { replace: true });
      } else if (!redirectRoute) {
        navigation.navigate(Routes.AppEntryLoading);
      } else if (redirectWithAuth) {
        void navigateWithAuthentication(redirectRoute, { ...redirectParams }).then(() =>
          leaveAskingScreen({ key, params }),
        );
      } else {
        navigation.popTo(redirectRoute, redirectParams);
      }
    };
    if (SessionManager.hasLastBackgroundTimeExpired()) {
      handleExpiredSession();
    }
    void untilSessionEnded().then(open);
    return () => {
      isWanted = false;
    };
  }, [key, params, navigation, navigateWithAuthentication]);

  useEffect(() => {
    const timer = setTimeout(() => setIsStuck(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Page kind="not-connected" forceInset={{ vertical: 'always' }} style={styles.page}>
      {isStuck ? (
        <Button accessibilityLabel="Continuer" onPress={() => navigation.navigate(Routes.AppEntryLoading)}>
          <ButtonLabel>Continuer</ButtonLabel>
        </Button>
      ) : (
        <Spinner size="large" />
      )}
    </Page>
  );
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32 },
});
