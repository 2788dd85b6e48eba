/*
 * Defines the four steps for adding a beneficiary: bank details, personal information, recap and
 * success. The screens are declared in reverse, because each passes the preload of its successor,
 * which must already exist when the module runs.
 */
import { lazyScreen } from './lazyScreen';
import { Routes } from './routes';
import type { StackRow } from './stackScreens';

/**
 * The last step, so it has nothing to preload.
 */
const Success = lazyScreen(() =>
  import('@/transfers/new-beneficiary/AddBeneficiarySuccessScreen').then(
    (module) => module.AddBeneficiarySuccessScreen,
  ),
);

const Recap = lazyScreen(
  () =>
    import('@/transfers/new-beneficiary/AddBeneficiaryRecapScreen').then(
      (module) => module.AddBeneficiaryRecapScreen,
    ),
  { next: Success.preload },
);

const PersonalInfos = lazyScreen(
  () =>
    import('@/transfers/new-beneficiary/AddBeneficiaryPersonalInfosScreen').then(
      (module) => module.AddBeneficiaryPersonalInfosScreen,
    ),
  { next: Recap.preload },
);

/**
 * Opening this first step fetches the code of PersonalInfos only; the recap follows once that step
 * is shown.
 */
const BankDetails = lazyScreen(
  () =>
    import('@/transfers/new-beneficiary/AddBeneficiaryBankDetailsScreen').then(
      (module) => module.AddBeneficiaryBankDetailsScreen,
    ),
  { next: PersonalInfos.preload },
);

/**
 * One object serves all four rows, so the title stays the same throughout the steps.
 */
const options = { title: 'Ajouter un bénéficiaire' };

/** The steps in which a customer adds somebody whom they may pay. */
export const newBeneficiaryRows: StackRow[] = [
  { route: Routes.VupriAddBeneficiaryBankDetails, screen: BankDetails, options },
  { route: Routes.VupriAddBeneficiaryPersonalInfos, screen: PersonalInfos, options },
  { route: Routes.VupriAddBeneficiaryRecap, screen: Recap, options },
  { route: Routes.VupriAddBeneficiarySuccess, screen: Success, options },
];
