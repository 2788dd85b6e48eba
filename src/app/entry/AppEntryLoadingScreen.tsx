import { useIsFocused } from '@react-navigation/native';
import { splashScreen } from '@zq/platform';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { CmpRoutes } from '@/shared/navigation/packageRoutes';
import { Routes, type RouteName, type ScreenProps } from '@/shared/navigation/routes';
import { useActivateFetchedRemoteConfig } from '@/shared/remote-config';
import { readAnalyticsConsent } from './AnalyticsSetup';
import { chooseDestination } from './chooseDestination';

type Props = ScreenProps<typeof Routes.AppEntryLoading>;

/**
 * First screen of the root stack. It is empty, and closes as soon as it is known where the customer lands. It
 * decides each time it comes to the front. This happens in a layout effect, so that the empty screen isn't
 * even drawn.
 */
export const AppEntryLoadingScreen = ({ route: { params }, navigation }: Props) => {
  const isFocused = useIsFocused();
  const cleanUp = params?.cleanUp;
  const endedFor = useRef<object>(undefined);
  useActivateFetchedRemoteConfig();

  useEffect(() => void readAnalyticsConsent(), []);

  useLayoutEffect(() => {
    // After a reload, a browser still has the route, but not its functions.
    if (typeof cleanUp === 'function') {
      cleanUp();
    }
  }, [cleanUp]);

  useLayoutEffect(() => {
    if (!isFocused) {
      return undefined;
    }
    let isShown = true;
    const { sessionExpired, debranchement, profile } = params ?? {};
    // A link may have covered this screen, and the customer may have signed in there. Their new session must
    // not end because of the old expiry.
    const isOver = sessionExpired && endedFor.current !== params;
    endedFor.current = params;
    void chooseDestination({
      sessionExpired: isOver,
      debranchement,
      profile,
      isShown: () => isShown,
    }).then((destination) => {
      splashScreen.hide();
      if (!destination) {
        return;
      }
      // The search for updates starts even if a link covers this screen.
      setTimeout(lookForUpdates, PAUSE_BEFORE_UPDATES_MS);
      if (isShown) {
        // `popTo` replaces this screen, or returns to the destination if it is already open below. The slides
        // and the question of consent return here afterwards, so they keep the place that the customer wants.
        navigation.popTo(destination, asking.has(destination) ? { debranchement, profile } : undefined);
      }
    });
    return () => {
      isShown = false;
    };
  }, [isFocused, params, navigation]);

  // The container behind this screen already has the page's colour.
  return <View style={{ flex: 1 }} />;
};

/**
 * Milliseconds before the search for updates. Its code brings most of the application with it, so the first
 * screen is drawn before.
 */
const PAUSE_BEFORE_UPDATES_MS = 300;

const lookForUpdates = () =>
  void import('@/welcome/updates/appUpdate').then(({ checkForUpdates }) => checkForUpdates()).catch(() => {});

/** Screens that return here once the customer has seen or answered them. */
const asking: ReadonlySet<RouteName> = new Set([Routes.OnboardingStack, CmpRoutes.MAIN]);
