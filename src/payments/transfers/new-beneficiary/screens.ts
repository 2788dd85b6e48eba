/*
 * Registers the screens for adding a beneficiary in the order of the steps. Each is loaded through
 * a dynamic import, and all but the last name the preload of the one that follows.
 */
import { lazyScreen } from '@/shared/navigation/lazyScreen';
import { Routes } from '@/shared/navigation/routes';
import type { StackRow } from '@/shared/navigation/stackScreens';

/**
 * The screens are declared from last to first, because each reads the preload of its successor as
 * soon as this module runs. In the other order, that constant would not be initialised yet and the
 * module would throw.
 */
const Success = lazyScreen(() =>
  import('./AddBeneficiarySuccessScreen').then((module) => module.AddBeneficiarySuccessScreen),
);

const Recap = lazyScreen(
  () => import('./AddBeneficiaryRecapScreen').then((module) => module.AddBeneficiaryRecapScreen),
  { next: Success.preload },
);

const PersonalInfos = lazyScreen(
  () =>
    import('./AddBeneficiaryPersonalInfosScreen').then((module) => module.AddBeneficiaryPersonalInfosScreen),
  { next: Recap.preload },
);

const BankDetails = lazyScreen(
  () => import('./AddBeneficiaryBankDetailsScreen').then((module) => module.AddBeneficiaryBankDetailsScreen),
  { next: PersonalInfos.preload },
);

const options = { title: 'Ajouter un bénéficiaire' };

/** Screens on which a customer adds a beneficiary. */
export const newBeneficiaryRows: StackRow[] = [
  { route: Routes.VupriAddBeneficiaryBankDetails, screen: BankDetails, options },
  { route: Routes.VupriAddBeneficiaryPersonalInfos, screen: PersonalInfos, options },
  { route: Routes.VupriAddBeneficiaryRecap, screen: Recap, options },
  { route: Routes.VupriAddBeneficiarySuccess, screen: Success, options },
];
