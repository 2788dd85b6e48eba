/*
 * Builds the outermost stack, which leads from the loading screen through first access or sign-in
 * to the main app. Apart from the loading screen, the screens load their code when first needed,
 * so the tabs cost nothing before they are opened.
 */
import { useAppStateChangeScreenshotHandler } from '@/authentication/first-access/useAppStateChangeScreenshotHandler';
import { useSessionWatch } from '@/deep-links/useSessionWatch';
import { AppEntryLoadingScreen } from '@/entry/AppEntryLoadingScreen';
import { lazyScreen } from './lazyScreen';
import { Routes } from './routes';
import { makeStack } from './stackScreens';

/**
 * First access and the gauge home both draw this component, so they share a single load of its
 * code.
 */
export const FirstAccess = lazyScreen(() =>
  import('@/authentication/first-access/FirstAccess').then((module) => module.FirstAccess),
);

/**
 * The swipe back is off, so the keyboard can't be dragged away. The const assertion keeps the
 * animation's literal type; as a plain string it would not fit the options.
 */
const signIn = { animation: 'fade_from_bottom', gestureEnabled: false } as const;

const RootStack = makeStack(
  [
    { route: Routes.AppEntryLoading, screen: AppEntryLoadingScreen, options: { animation: 'none' } },
    { route: Routes.FirstAccessSection, screen: FirstAccess, options: { animation: 'fade' } },
    // Until the signed-out gauge is built, a known device starts like a new one.
    { route: Routes.GaugeHome, screen: FirstAccess, options: { animation: 'fade' } },
    {
      route: Routes.VKAuthentication,
      screen: lazyScreen(() =>
        import('@/authentication/virtual-keyboard/VKAuthenticationScreen').then(
          (module) => module.VKAuthenticationScreen,
        ),
      ),
      options: signIn,
    },
    {
      route: Routes.ZoneSecu,
      screen: lazyScreen(() =>
        import('@/authentication/first-access/BlockedUserWebView').then(
          (module) => module.BlockedUserWebView,
        ),
      ),
    },
    {
      route: Routes.MainAppSection,
      screen: lazyScreen(() => import('./BottomTabNav').then((module) => module.BottomTabNav)),
    },
  ],
  'root',
  Routes.AppEntryLoading,
);

/**
 * Both hooks run above the stack, so they stay active whichever section is shown.
 */
export const RootNavigator = () => {
  useAppStateChangeScreenshotHandler();
  useSessionWatch();
  return <RootStack />;
};
