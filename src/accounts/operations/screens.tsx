/*
 * Ties the routes for an operation's details, an aggregate and the two category steps to their
 * screens, titles and headers. The screens are loaded lazily, and the two detail screens also wait
 * for their lazy headers. Opening an operation leads on to the category screens, which
 * `OperationDetail` names as the next ones to preload. The category rows differ only in title,
 * route, screen and click name, so `choice` builds both.
 */
import type { ClickKey } from '@/shared/analytics';
import { handleNavigationBackPress } from '@/shared/navigation/header';
import { lazyPiece, lazyScreen } from '@/shared/navigation/lazyScreen';
import { Routes } from '@/shared/navigation/routes';
import type { StackRow } from '@/shared/navigation/stackScreens';
import { HeaderLeft } from './recategorisation/HeaderLeft';
import type { AggregateParameters, CategoryParameters } from './routeParameters';

/**
 * Comes from the same module as `AggregateHeader`, so the import for one header also brings the
 * code of the other.
 */
const OperationHeader = lazyPiece(() =>
  import('./detail/OperationHeader').then((module) => module.OperationHeader),
);
const AggregateHeader = lazyPiece(() =>
  import('./detail/OperationHeader').then((module) => module.DetailAgregationOpeHeader),
);

// Loads the screen together with its header. Without the header, the screen would have no way back.
export const OperationDetail = lazyScreen(
  async () => {
    // Both imports run at the same time, and only the screen's module is used. The header's result
    // is dropped, since `preload` is called just to have it ready.
    const [module] = await Promise.all([import('./detail/OperationDetail'), OperationHeader.preload()]);
    return module.OperationDetail;
  },
  { next: () => Promise.all([OperationCategories.preload(), OperationSubCategories.preload()]) },
);
/**
 * `OperationDetail` refers to this constant before its declaration. That works because `next` is a
 * function, which reads it only when it runs.
 */
const OperationCategories = lazyScreen(() =>
  import('./recategorisation/OperationCategoriesScreen').then((module) => module.OperationCategoriesScreen),
);
const OperationSubCategories = lazyScreen(() =>
  import('./recategorisation/OperationSubCategoriesScreen').then(
    (module) => module.OperationSubCategoriesScreen,
  ),
);
/**
 * Waits for its header in the same way as `OperationDetail`.
 */
const DetailAgregationScreen = lazyScreen(async () => {
  const [{ DetailAgregationList }] = await Promise.all([
    import('./aggregate/DetailAgregationList'),
    AggregateHeader.preload(),
  ]);
  return DetailAgregationList;
});

/**
 * Builds the row of a category step. `goBack` is the click name that the back button reports.
 */
const choice = (title: string, goBack: ClickKey, row: Pick<StackRow, 'route' | 'screen'>): StackRow => ({
  ...row,
  options: ({ navigation, route }) => ({
    title,
    // The parameters are missing after a reload in a browser, so `typePrestation` can be undefined
    // here.
    headerLeft: () => (
      <HeaderLeft
        onPress={handleNavigationBackPress(navigation)}
        analyticClickName={goBack}
        typePrestation={(route.params as CategoryParameters | undefined)?.typePrestation}
      />
    ),
  }),
});

/** Screens for the details of an operation and for a new category. */
export const operationRows: StackRow[] = [
  {
    route: Routes.OneOperationDetail,
    screen: OperationDetail,
    options: ({ route }) => ({
      title: "Détail de l'opération",
      // `idOpe` is undefined after such a reload, and the header has to cope with that.
      header: ({ navigation }) => (
        <OperationHeader navigation={navigation} idOpe={route.params?.idOpe as string | undefined} />
      ),
    }),
  },
  {
    route: Routes.DetailAgregation,
    screen: DetailAgregationScreen,
    // An aggregate can contain another one, which gets a screen of its own.
    place: ({ operation }: AggregateParameters) => operation?.idOpe ?? '',
    options: ({ route }) => ({
      title: 'Détail',
      // `navigation` follows the spread, so a route parameter of the same name can't replace it.
      // Spreading missing parameters adds no props.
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
