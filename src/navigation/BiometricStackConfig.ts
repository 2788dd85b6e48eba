import { CommonActions } from '@react-navigation/native';
import { ReactNavigationHelper } from '@zq/core';
import { getHeaderNavigationOptions } from './header';
import { BiometricRoutes } from './packageRoutes';
import { Routes } from './routes';
import { pending, type StackRow } from './stackScreens';

const TITLE = 'Biométrie';

const enrolmentRoutes: ReadonlySet<string> = new Set(Object.values(BiometricRoutes));

/** Back from the last screen leaves the whole enrolment: its earlier steps have nothing more to ask. */
const leaveEnrolment = () =>
  ReactNavigationHelper.dispatch((state) => {
    const routes = state.routes.filter(({ name }) => !enrolmentRoutes.has(name));
    return routes.length > 0
      ? CommonActions.reset({ ...state, routes, index: routes.length - 1 })
      : CommonActions.reset({ index: 0, routes: [{ name: Routes.AppEntryLoading }] });
  });

/** The screens through which a customer turns on sign-in by biometrics. */
export const BiometricStackConfig: StackRow[] = [
  pending(BiometricRoutes.BIOMETRIC_ENTRY, TITLE),
  pending(BiometricRoutes.BIOMETRIC_CONDITIONS_OF_USE, TITLE),
  {
    ...pending(
      BiometricRoutes.BIOMETRIC_ACTIVATION_SUCCESS,
      TITLE,
      getHeaderNavigationOptions({ onBackPress: leaveEnrolment }),
    ),
    params: () => ({
      homeNavigationPayload: { name: Routes.MainAppSection, params: { screen: Routes.Accueil } },
    }),
  },
];
