/*
 * Declares the three steps of the activation, in the order entry, conditions, success, with a
 * shared red header and title. Each step loads lazily and names the next one's preload. The
 * success screen differs: its back button leaves the whole activation, and the swipe is off
 * because it would return to conditions that are already signed.
 */
import { getHeaderNavigationOptions } from '@/shared/navigation/header';
import { HOME } from '@/shared/navigation/inTab';
import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { BiometricRoutes } from '@/shared/navigation/packageRoutes';
import { group, redHeader, type StackRow } from '@/shared/navigation/stackScreens';
import { leaveActivation } from './leaveActivation';

/**
 * The steps are declared from last to first, because each refers to the `preload` of the one after
 * it and a `const` can't be read before its declaration.
 */
const Success = lazyScreen(() =>
  import('./BioActivationReussie').then((module) => module.BioActivationReussie),
);
const Conditions = lazyScreen(
  () => import('./BioConditionsUtilisation').then((module) => module.BioConditionsUtilisation),
  { next: Success.preload },
);
const Entry = lazyScreen(() => import('./BiometricEntry').then((module) => module.BiometricEntry), {
  next: Conditions.preload,
});

/** Screens on which a customer turns on sign-in by biometrics. */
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
      params: () => ({
        homeNavigationPayload: HOME,
      }),
    },
  ],
);
