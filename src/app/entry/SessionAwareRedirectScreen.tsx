/*
 * Holds a link's destination back until an ending session is over, then opens it and removes
 * itself from the root stack. The effect picks one of four ways from the params: a link payload,
 * the start, a place that needs a sign-in, or a plain place. The route's key and params together
 * identify one wait, since a newer link can reuse the same screen with new params.
 */
import { useNavigateWithAuthentication } from '@zq/authentication';
import { Button, ButtonLabel, Page, Spinner } from '@zq/components';
import { ReactNavigationHelper, SessionManager } from '@zq/core';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { redirect } from '@/links/redirect';
import { isValidRedirectPayload } from '@/links/redirectPayload';
import { startAnew } from '@/links/startAnew';
import { authAndNavigationServiceConfigurer } from '@/security/authentication/navigation/navigateWithAuthenticationTo';
import { untilElsewhere } from '@/security/authentication/navigation/untilElsewhere';
import { trackDeeplink } from '@/shared/analytics';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { handleExpiredSession, untilSessionEnded } from '@/shared/session/session';

const PATIENCE_MS = 5_000;

/**
 * Screen on which customers wait until a place can open. An expired session must end first, or the customer
 * must sign in.
 */
export const SessionAwareRedirectScreen = ({
  route: { key, params },
  navigation,
}: ScreenProps<typeof Routes.SessionAwareRedirect>) => {
  const navigateWithAuthentication = useNavigateWithAuthentication(authAndNavigationServiceConfigurer);
  const [isStuck, setIsStuck] = useState(false);

  // Runs again when a newer link changes the params. The cleanup aborts the previous scope first,
  // so an `open` that is still pending can't lead to the old place.
  useEffect(() => {
    const { redirectPayload, isReported, redirectRoute, redirectParams, redirectWithAuth } = params ?? {};
    const scope = untilElsewhere(key);
    const open = () => {
      // The scope may have been aborted while the session was ending. `leave` then closes the
      // screen only if it still belongs to these params.
      if (scope.signal.aborted) {
        leave({ key, params });
      } else if (isValidRedirectPayload(redirectPayload)) {
        if (!isReported) {
          trackDeeplink(redirectPayload.DEB_url, redirectPayload.xtor);
        }
        redirect(redirectPayload, { replace: true });
        // Does nothing if `redirect` has already replaced this route, because its key is then
        // gone.
        leave({ key, params });
      } else if (!redirectRoute) {
        navigation.popTo(Routes.AppEntryLoading);
      } else if (redirectWithAuth) {
        // The result isn't looked at: the wait is over whether the place has opened or the
        // customer gave up the sign-in.
        void navigateWithAuthentication(redirectRoute, { ...redirectParams }, scope.signal).then(() =>
          leave({ key, params }),
        );
      } else {
        navigation.popTo(redirectRoute, redirectParams);
      }
    };
    // Comes before the wait below, so that `open` doesn't run ahead of the handling of an expired
    // session.
    if (SessionManager.hasLastBackgroundTimeExpired()) {
      handleExpiredSession();
    }
    void untilSessionEnded().then(open);
    return () => scope.abort();
  }, [key, params, navigation, navigateWithAuthentication]);

  // Offers a way out if the wait takes longer than five seconds. The button leads to the start,
  // which decides anew.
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

/** Closes the waiting screen once a place has opened, or if none will. The screen has nothing to show. */
const leave = (waiting: { key: string; params?: object }) => {
  const routes = ReactNavigationHelper.getRootRoutes();
  // A newer link gives this screen other parameters. It then waits for another sign-in, so it must stay.
  if (!routes.some(({ key, params }) => key === waiting.key && params === waiting.params)) {
    return;
  }
  // Removing the only route would leave the stack empty, so the application starts anew instead.
  // With GaugeHome below, for example, the filter leaves just GaugeHome.
  if (routes.length === 1) {
    startAnew();
  } else {
    ReactNavigationHelper.changeRootRoutes((all) => all.filter(({ key }) => key !== waiting.key));
  }
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32 },
});
