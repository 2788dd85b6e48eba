import { CommonActions, type NavigationState } from '@react-navigation/native';
import {
  closeInTransfers,
  openInTransfers,
  screensInTransfers,
  type StackNavigation,
} from '@/payments/common/navigation';
import { Routes } from '@/shared/navigation/routes';
import { isAtStep } from '@/shared/presence/useIsAtStep';
import type { PersonalsInfo } from '../services/beneficiaries';

const STEPS: readonly string[] = [
  Routes.VupriAddBeneficiaryBankDetails,
  Routes.VupriAddBeneficiaryPersonalInfos,
  Routes.VupriAddBeneficiaryRecap,
];

const hasSteps = ({ routes }: NavigationState) => routes.some(({ name }) => STEPS.includes(name));

const { VupriManageBeneficiaries, VupriAddBeneficiarySuccess } = Routes;

/**
 * Closes the steps and opens the list of beneficiaries. Going back from the list then leads to none of the
 * steps that the customer gave up.
 */
export const leaveForBeneficiaries = (navigation: StackNavigation): void => {
  closeSteps(navigation);
  // An approval can cover the steps. This brings the list to the front.
  openInTransfers(VupriManageBeneficiaries);
};

/** Replaces the steps with the list of beneficiaries. Does nothing if no step is open. */
export const closeSteps = (navigation: StackNavigation): void =>
  navigation.dispatch((state) => {
    if (!hasSteps(state)) {
      return null;
    }
    const routes = state.routes.filter(({ name }) => !STEPS.includes(name));
    const isListThere = routes.some(({ name }) => name === VupriManageBeneficiaries);
    const left = isListThere ? routes : [...routes, { name: VupriManageBeneficiaries }];
    return CommonActions.reset({ ...state, routes: left, index: left.length - 1 });
  });

/**
 * Replaces the steps with the success page. Going back leads to the list of beneficiaries or, if that isn't
 * open, to the screen from which the customer came.
 */
export const openSuccess = (navigation: StackNavigation, dataPersonalsInfo: PersonalsInfo): void =>
  navigation.dispatch((state) => {
    if (!hasSteps(state)) {
      return null;
    }
    const place = state.routes.findIndex(({ name }) => name === VupriManageBeneficiaries);
    const beneath =
      place < 0 ? state.routes.filter(({ name }) => !STEPS.includes(name)) : state.routes.slice(0, place + 1);
    const routes = [...beneath, { name: VupriAddBeneficiarySuccess, params: { dataPersonalsInfo } }];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });

/**
 * Closes the steps, because they would add the same person a second time. A customer who is at one of them
 * comes to the list of beneficiaries, where that person is.
 */
export const forgetSteps = (navigation: StackNavigation): void => {
  const keys = screensInTransfers().flatMap(({ name, key }) => (key && STEPS.includes(name) ? key : []));
  if (keys.some(isAtStep)) {
    closeSteps(navigation);
  } else {
    closeInTransfers(...keys);
  }
};
