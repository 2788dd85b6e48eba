/*
 * Defines the rows for one operation, for an aggregate of operations, and for choosing a category
 * or subcategory. The first two replace the stack's header with lazy ones, so their load functions
 * wait for screen and header together. The two choices keep the usual header and change only its
 * title and left button.
 */
import type { ClickKey } from '@/analytics';
import { HeaderLeft } from '@/operations/recategorisation/HeaderLeft';
import type { AggregateParameters } from '@/operations/routeParameters';
import { handleNavigationBackPress } from './header';
import { lazyPiece, lazyScreen } from './lazyScreen';
import { Routes } from './routes';
import type { StackRow } from './stackScreens';

const OperationHeader = lazyPiece(() =>
  import('@/operations/detail/OperationHeader').then((module) => module.OperationHeader),
);
/**
 * Both headers live in the same module, so the second import finds it already fetched.
 */
const AggregateHeader = lazyPiece(() =>
  import('@/operations/detail/OperationHeader').then((module) => module.DetailAgregationOpeHeader),
);

// A screen without its header would have no way back: the two arrive, or fail, together.
export const OperationDetail = lazyScreen(
  async () => {
    // Preload resolves to nothing; only the first entry holds a module.
    const [module] = await Promise.all([
      import('@/operations/detail/OperationDetail'),
      OperationHeader.preload(),
    ]);
    return module.OperationDetail;
  },
  { next: () => Promise.all([OperationCategories.preload(), OperationSubCategories.preload()]) },
);
/**
 * Declared after OperationDetail, which is why that screen reaches it through a function.
 */
const OperationCategories = lazyScreen(() =>
  import('@/operations/recategorisation/OperationCategoriesScreen').then(
    (module) => module.OperationCategoriesScreen,
  ),
);
const OperationSubCategories = lazyScreen(() =>
  import('@/operations/recategorisation/OperationSubCategoriesScreen').then(
    (module) => module.OperationSubCategoriesScreen,
  ),
);
const DetailAgregationScreen = lazyScreen(async () => {
  const [{ DetailAgregationList }] = await Promise.all([
    import('@/operations/aggregate/DetailAgregationList'),
    AggregateHeader.preload(),
  ]);
  return DetailAgregationList;
});

/**
 * The row type allows only route and screen, so a caller can't pass options that would be
 * overwritten here.
 */
const choice = (title: string, goBack: ClickKey, row: Pick<StackRow, 'route' | 'screen'>): StackRow => ({
  ...row,
  options: ({ navigation }) => ({
    title,
    // Replaces the default arrow so that the press carries its own analytics name, different for
    // each of the two choices.
    headerLeft: () => (
      <HeaderLeft onPress={handleNavigationBackPress(navigation)} analyticClickName={goBack} />
    ),
  }),
});

/** What an operation is, and what it can become. */
export const operationRows: StackRow[] = [
  {
    route: Routes.OneOperationDetail,
    screen: OperationDetail,
    options: ({ route }) => ({
      title: "Détail de l'opération",
      // The params may be absent, in which case the header gets an undefined idOpe.
      header: ({ navigation }) => (
        <OperationHeader navigation={navigation} idOpe={route.params?.idOpe as string | undefined} />
      ),
    }),
  },
  {
    route: Routes.DetailAgregation,
    screen: DetailAgregationScreen,
    // An aggregate can hold another one.
    place: ({ operation }: AggregateParameters) => operation?.idOpe ?? '',
    options: ({ route }) => ({
      title: 'Détail',
      // Navigation comes after the spread, so a parameter of the same name can't replace it.
      // Spreading absent params adds nothing.
      header: ({ navigation }) => <AggregateHeader {...route.params} navigation={navigation} />,
    }),
  },
  choice('Choisir une catégorie', 'OperationCategoryGoBack', {
    route: Routes.OperationCategory,
    screen: OperationCategories,
  }),
  choice('Choisir une sous-catégorie', 'OperationSubCategoryGoBack', {
    route: Routes.OperationSubCategory,
    screen: OperationSubCategories,
  }),
];
