/*
 * Defines the rows for the list of beneficiaries, the detail of one and its editing. Each screen
 * preloads the next while it is shown, from list to detail to edit. The detail draws a header of
 * its own, loaded together with the screen and fed with the codeRib from the route.
 */
import { HeaderBackButton } from '@zq/components';
import { handleNavigationBackPress } from './header';
import { lazyPiece, lazyScreen } from './lazyScreen';
import { Routes } from './routes';
import type { StackRow } from './stackScreens';

const BeneficiaryHeader = lazyPiece(() =>
  import('@/transfers/beneficiaries/BeneficiaryHeader').then((module) => module.BeneficiaryHeader),
);

/**
 * DetailsBeneficiary is declared below, so its preload is reached through a function that runs
 * later.
 */
const ManageBeneficiaries = lazyScreen(
  () =>
    import('@/transfers/beneficiaries/ManageBeneficiariesScreen').then(
      (module) => module.ManageBeneficiariesScreen,
    ),
  { next: () => DetailsBeneficiary.preload() },
);
// A screen without its header would have no way back: the two arrive, or fail, together.
const DetailsBeneficiary = lazyScreen(
  async () => {
    // The header's preload yields no value, so only the screen's module is taken from the result.
    const [module] = await Promise.all([
      import('@/transfers/beneficiaries/DetailsBeneficiaryScreen'),
      BeneficiaryHeader.preload(),
    ]);
    return module.DetailsBeneficiaryScreen;
  },
  { next: () => EditBeneficiary.preload() },
);
const EditBeneficiary = lazyScreen(() =>
  import('@/transfers/beneficiaries/EditBeneficiaryScreen').then((module) => module.EditBeneficiaryScreen),
);

/** Whom the customer may pay. */
export const beneficiaryRows: StackRow[] = [
  {
    route: Routes.VupriManageBeneficiaries,
    screen: ManageBeneficiaries,
    options: { title: 'Mes bénéficiaires' },
  },
  {
    route: Routes.VupriDetailsBeneficiary,
    screen: DetailsBeneficiary,
    // The route comes from these options, while the navigation comes from the header's own props.
    options: ({ route }) => ({
      title: 'Détail du bénéficiaire',
      // This replaces the stack's header entirely, including its back arrow, which is why a back
      // button is passed in. Without a codeRib in the route the header gets an empty string, not
      // undefined.
      header: ({ navigation }) => (
        <BeneficiaryHeader
          navigation={navigation}
          headerLeft={() => <HeaderBackButton onPress={handleNavigationBackPress(navigation)} />}
          codeRib={(route.params as { codeRib?: string } | undefined)?.codeRib ?? ''}
        />
      ),
    }),
  },
  {
    route: Routes.VupriEditBeneficiary,
    screen: EditBeneficiary,
    options: { title: 'Modifier bénéficiaires' },
  },
];
