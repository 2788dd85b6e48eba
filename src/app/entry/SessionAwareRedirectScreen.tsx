import { useNavigateWithAuthentication } from '@zq/authentication';
import { Button, ButtonLabel, Page, Spinner } from '@zq/components';
import { ReactNavigationHelper, SessionManager } from '@zq/core';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { startAnew } from '@/links/arrival';
import { redirect } from '@/links/redirect';
import { isValidRedirectPayload } from '@/links/redirectPayload';
import { authAndNavigationServiceConfigurer } from '@/security/authentication/navigation/navigateWithAuthenticationTo';
import { untilElsewhere } from '@/security/authentication/navigation/untilElsewhere';
import { trackDeeplink } from '@/shared/analytics';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { handleExpiredSession, untilSessionEnded } from '@/shared/session/handleExpiredSession';

const PATIENCE_MS = 5_000;

/** Where customers wait until a place may open: for the end of an expired session, or until they have signed in. */
export const SessionAwareRedirectScreen = ({
  route: { key, params },
  navigation,
}: ScreenProps<typeof Routes.SessionAwareRedirect>) => {
  const navigateWithAuthentication = useNavigateWithAuthentication(authAndNavigationServiceConfigurer);
  const [isStuck, setIsStuck] = useState(false);

  useEffect(() => {
    const { redirectPayload, isReported, redirectRoute, redirectParams, redirectWithAuth } = params ?? {};
    const scope = untilElsewhere(key);
    const open = () => {
      if (scope.signal.aborted) {
        leave({ key, params });
      } else if (isValidRedirectPayload(redirectPayload)) {
        if (!isReported) {
          trackDeeplink(redirectPayload.DEB_url, redirectPayload.xtor);
        }
        redirect(redirectPayload, { replace: true });
        leave({ key, params });
      } else if (!redirectRoute) {
        navigation.popTo(Routes.AppEntryLoading);
      } else if (redirectWithAuth) {
        void navigateWithAuthentication(redirectRoute, { ...redirectParams }, scope.signal).then(() =>
          leave({ key, params }),
        );
      } else {
        navigation.popTo(redirectRoute, redirectParams);
      }
    };
    if (SessionManager.hasLastBackgroundTimeExpired()) {
      handleExpiredSession();
    }
    void untilSessionEnded().then(open);
    return () => scope.abort();
  }, [key, params, navigation, navigateWithAuthentication]);

  useEffect(() => {
    const timer = setTimeout(() => setIsStuck(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Page kind="not-connected" forceInset={{ vertical: 'always' }} style={styles.page}>
      {isStuck ? (
        <Button accessibilityLabel="Continuer" onPress={() => navigation.popTo(Routes.AppEntryLoading)}>
          <ButtonLabel>Continuer</ButtonLabel>
        </Button>
      ) : (
        <Spinner size="large" />
      )}
    </Page>
  );
};

/** Once a place has opened, or none will, nobody may stay here, nor come back: there is nothing to see. */
const leave = (waiting: { key: string; params?: object }) => {
  const { routes = [] } = ReactNavigationHelper.navigationRef.getRootState() ?? {};
  // A newer link gives the same screen other parameters, and waits for a sign-in of its own.
  if (!routes.some(({ key, params }) => key === waiting.key && params === waiting.params)) {
    return;
  }
  if (routes.length === 1) {
    startAnew();
  } else {
    ReactNavigationHelper.changeRootRoutes((all) => all.filter(({ key }) => key !== waiting.key));
  }
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32 },
});
