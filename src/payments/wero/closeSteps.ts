import { CommonActions } from '@react-navigation/native';
import type { StackNavigation } from '@/payments/common/navigation';
import { Routes, type RouteName } from '@/shared/navigation/routes';

export const SEND_STEPS: readonly RouteName[] = [
  Routes.WeroAmount,
  Routes.WeroEmetteur,
  Routes.WeroBeneficiaryContact,
  Routes.WeroSummary,
  Routes.WeroMessage,
];

export const REQUEST_STEPS: readonly RouteName[] = [
  Routes.WeroAmountRequest,
  Routes.WeroTransmitterContact,
  Routes.WeroBeneficiaryAccount,
  Routes.WeroSummaryRequest,
  Routes.WeroMessageRequest,
  Routes.WeroGeneratedQrCode,
];

/** Takes steps that lie open beneath this screen out of the stack: their fields still hold what was typed there. */
export const closeSteps = (navigation: StackNavigation, steps: readonly string[]): void =>
  navigation.dispatch((state) => {
    const routes = state.routes.filter(({ name }) => !steps.includes(name));
    return routes.length < state.routes.length
      ? CommonActions.reset({ ...state, routes, index: routes.length - 1 })
      : null;
  });
