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
 * The first screen of the root stack: empty, and gone as soon as it knows where the customer lands. It decides whenever it
 * comes in front, in a layout effect, so that its empty picture is not even drawn.
 */
export const AppEntryLoadingScreen = ({ route: { params }, navigation }: Props) => {
  const isFocused = useIsFocused();
  const cleanUp = params?.cleanUp;
  const endedFor = useRef<object>(undefined);
  useActivateFetchedRemoteConfig();

  useEffect(() => void readAnalyticsConsent(), []);

  useLayoutEffect(() => {
    // A reload of the page in a browser keeps the route but not its functions.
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
    // Who comes back from a link that has covered this screen may have signed in there.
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
      // A link that covers this screen must not lead past them.
      setTimeout(lookForUpdates, PAUSE_BEFORE_UPDATES_MS);
      if (isShown) {
        // Takes this screen's place, or returns to the destination where it already lies beneath.
        // What slides or a question to the customer hold up comes back here with them.
        navigation.popTo(destination, asking.has(destination) ? { debranchement, profile } : undefined);
      }
    });
    return () => {
      isShown = false;
    };
  }, [isFocused, params, navigation]);

  // The container behind it has the page's colour.
  return <View style={{ flex: 1 }} />;
};

/** The first screen is drawn before this code is read, which brings most of the application along. */
const PAUSE_BEFORE_UPDATES_MS = 300;

const lookForUpdates = () =>
  void import('@/welcome/updates/appUpdate').then(({ checkForUpdates }) => checkForUpdates()).catch(() => {});

/** They lead back here once the customer has seen or answered them. */
const asking: ReadonlySet<RouteName> = new Set([Routes.OnboardingStack, CmpRoutes.MAIN]);
