/*
 * Describes the stack screens for listing, viewing and editing beneficiaries, whose code is loaded
 * on demand. The `next` options form a chain: the list preloads the details, and the details
 * preload the edit screen.
 */
import { HeaderBackButton } from '@zq/components';
import { handleNavigationBackPress } from '@/shared/navigation/header';
import { lazyPiece, lazyScreen } from '@/shared/navigation/lazyScreen';
import { Routes } from '@/shared/navigation/routes';
import type { StackRow } from '@/shared/navigation/stackScreens';

const BeneficiaryHeader = lazyPiece(() =>
  import('./BeneficiaryHeader').then((module) => module.BeneficiaryHeader),
);

/**
 * `next` has to be a function, because `DetailsBeneficiary` is declared further down and can't be
 * read yet when this line runs.
 */
const ManageBeneficiaries = lazyScreen(
  () => import('./ManageBeneficiariesScreen').then((module) => module.ManageBeneficiariesScreen),
  { next: () => DetailsBeneficiary.preload() },
);
// Loads the screen together with its header. Without the header, the customer would have no back button.
const DetailsBeneficiary = lazyScreen(
  async () => {
    // Both loads start together, but only the screen's module is used. The header is just waited
    // for, and if it fails to load, the screen fails, too.
    const [module] = await Promise.all([import('./DetailsBeneficiaryScreen'), BeneficiaryHeader.preload()]);
    return module.DetailsBeneficiaryScreen;
  },
  { next: () => EditBeneficiary.preload() },
);
const EditBeneficiary = lazyScreen(() =>
  import('./EditBeneficiaryScreen').then((module) => module.EditBeneficiaryScreen),
);

/** Screens on which customers manage their beneficiaries. */
export const beneficiaryRows: StackRow[] = [
  {
    route: Routes.VupriManageBeneficiaries,
    screen: ManageBeneficiaries,
    options: { title: 'Mes bénéficiaires' },
  },
  {
    route: Routes.VupriDetailsBeneficiary,
    screen: DetailsBeneficiary,
    options: ({ route }) => ({
      title: 'Détail du bénéficiaire',
      // Route parameters have no type here, hence the cast. Without parameters or without a
      // `codeRib`, the header gets an empty text.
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
