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

/** Back from the list must not lead to what the customer has given up. */
export const leaveForBeneficiaries = (navigation: StackNavigation): void => {
  closeSteps(navigation);
  // An approval may cover the steps.
  openInTransfers(VupriManageBeneficiaries);
};

/** The list takes their place. */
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

/** Stands on the list of beneficiaries, or wherever else the steps began: the way back leads to none of them. */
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

/** They would add the same person once more. Whoever is at one of them stays there. */
export const forgetSteps = (): void => {
  const keys = screensInTransfers().flatMap(({ name, key }) => (key && STEPS.includes(name) ? key : []));
  if (!keys.some(isAtStep)) {
    closeInTransfers(...keys);
  }
};
