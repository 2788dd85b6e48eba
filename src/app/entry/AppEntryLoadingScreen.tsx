import { useIsFocused } from '@react-navigation/native';
import { splashScreen } from '@zq/platform';
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { CmpRoutes } from '@/shared/navigation/packageRoutes';
import { Routes, type RouteName, type ScreenProps } from '@/shared/navigation/routes';
import { useActivateFetchedRemoteConfig } from '@/shared/remote-config';
import { readAnalyticsConsent } from './AnalyticsSetup';
import { chooseDestination } from './chooseDestination';

type Props = ScreenProps<typeof Routes.AppEntryLoading>;

/**
 * The first screen of the root stack: empty, and gone as soon as the destination is known. It decides in layout
 * effects, and keeps the destination where React reads it at once, so that its empty picture is not even drawn.
 */
export const AppEntryLoadingScreen = observer(({ route, navigation }: Props) => {
  const { sessionExpired, cleanUp, debranchement, profile } = route.params ?? {};
  const isFocused = useIsFocused();
  const [decision] = useState(() => observable.box<RouteName>());
  const destination = decision.get();
  useActivateFetchedRemoteConfig();

  useEffect(() => void readAnalyticsConsent(), []);

  useLayoutEffect(() => {
    // A reload of the page in a browser keeps the route but not its functions.
    if (typeof cleanUp === 'function') {
      cleanUp();
    }
  }, [cleanUp]);

  useLayoutEffect(() => {
    let isShown = true;
    void chooseDestination({ sessionExpired, debranchement, profile, isShown: () => isShown }).then(
      (chosen) => {
        splashScreen.hide();
        if (isShown) {
          runInAction(() => decision.set(chosen));
          setTimeout(lookForUpdates, PAUSE_BEFORE_UPDATES_MS);
        }
      },
    );
    return () => {
      isShown = false;
    };
  }, [sessionExpired, debranchement, profile, decision]);

  useLayoutEffect(() => {
    if (isFocused && destination) {
      // Takes this screen's place, or returns to the destination where it already lies beneath.
      // What slides or a question to the customer hold up comes back here with them.
      navigation.popTo(destination, asking.has(destination) ? { debranchement, profile } : undefined);
    }
  }, [isFocused, destination, debranchement, profile, navigation]);

  // The container behind it has the page's colour.
  return <View style={{ flex: 1 }} />;
});

/** The first screen is drawn before this code is read, which brings most of the application along. */
const PAUSE_BEFORE_UPDATES_MS = 300;

const lookForUpdates = () =>
  void import('@/welcome/updates/appUpdate').then(({ checkForUpdates }) => checkForUpdates()).catch(() => {});

/** They lead back here once the customer has seen or answered them. */
const asking: ReadonlySet<RouteName> = new Set([Routes.OnboardingStack, CmpRoutes.MAIN]);
