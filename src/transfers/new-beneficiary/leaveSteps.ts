import { CommonActions } from '@react-navigation/native';
import { Routes } from '@/navigation/routes';
import { openInTransfers, type StackNavigation } from '../rules/navigation';
import type { PersonalsInfo } from '../services/beneficiaries';

const STEPS: readonly string[] = [
  Routes.VupriAddBeneficiaryBankDetails,
  Routes.VupriAddBeneficiaryPersonalInfos,
  Routes.VupriAddBeneficiaryRecap,
];

const { VupriManageBeneficiaries, VupriAddBeneficiarySuccess } = Routes;

/** Back from the list must not lead to what the customer has given up. */
export const leaveForBeneficiaries = (navigation: StackNavigation): void => {
  navigation.dispatch((state) => {
    const routes = state.routes.filter(({ name }) => !STEPS.includes(name));
    const isListThere = routes.some(({ name }) => name === VupriManageBeneficiaries);
    const left = isListThere ? routes : [...routes, { name: VupriManageBeneficiaries }];
    return CommonActions.reset({ ...state, routes: left, index: left.length - 1 });
  });
  // An approval may cover the steps.
  openInTransfers(VupriManageBeneficiaries);
};

/** Stands on the list of beneficiaries if the steps began there; whoever has moved on to another tab stays there. */
export const openSuccess = (navigation: StackNavigation, dataPersonalsInfo: PersonalsInfo): void =>
  navigation.dispatch((state) => {
    const place = state.routes.findIndex(({ name }) => name === VupriManageBeneficiaries);
    const beneath = place < 0 ? state.routes : state.routes.slice(0, place + 1);
    const routes = [...beneath, { name: VupriAddBeneficiarySuccess, params: { dataPersonalsInfo } }];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
