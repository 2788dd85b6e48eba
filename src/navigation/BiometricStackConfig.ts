/*
 * Lists the screens for turning on biometrics, in the order entry, conditions, success, under a
 * shared red header and title. Each screen loads lazily and names the preload of the one after it
 * as `next`. The success screen replaces the back action by `leaveActivation` and turns the back
 * gesture off.
 */
import { leaveActivation } from '@/biometrics/leaveActivation';
import { getHeaderNavigationOptions } from './header';
import { lazyScreen } from './lazyScreen';
import { BiometricRoutes } from './packageRoutes';
import { Routes } from './routes';
import { group, redHeader, type StackRow } from './stackScreens';

/**
 * Declared from last to first, because each `next` needs the following screen to exist already.
 */
const Success = lazyScreen(() =>
  import('@/biometrics/BioActivationReussie').then((module) => module.BioActivationReussie),
);
const Conditions = lazyScreen(
  () => import('@/biometrics/BioConditionsUtilisation').then((module) => module.BioConditionsUtilisation),
  { next: Success.preload },
);
const Entry = lazyScreen(
  () => import('@/biometrics/BiometricEntry').then((module) => module.BiometricEntry),
  {
    next: Conditions.preload,
  },
);

/** The screens through which a customer turns on sign-in by biometrics. */
export const BiometricStackConfig: StackRow[] = group(
  (context) => ({ ...redHeader(context), title: 'Biométrie' }),
  [
    { route: BiometricRoutes.BIOMETRIC_ENTRY, screen: Entry },
    { route: BiometricRoutes.BIOMETRIC_CONDITIONS_OF_USE, screen: Conditions },
    {
      route: BiometricRoutes.BIOMETRIC_ACTIVATION_SUCCESS,
      screen: Success,
      options: {
        ...getHeaderNavigationOptions({ onBackPress: leaveActivation }),
        gestureEnabled: false,
      },
      // Tells the success screen where home is: the tab Accueil inside the main section.
      params: () => ({
        homeNavigationPayload: { name: Routes.MainAppSection, params: { screen: Routes.Accueil } },
      }),
    },
  ],
);
