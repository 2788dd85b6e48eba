/*
 * Lets the customer finish a recategorisation. `chosenFrom` joins the loaded categories with the
 * route parameters into one `Choice`, or into a failure that `ChoiceScreen` shows. A press on a
 * tile asks about similar operations, and the answer runs `apply`, which starts the change and
 * then opens the operation.
 */
import { customSlugify } from '@zq/analytics';
import { CategoryTile } from '@zq/components';
import { ReactNavigationHelper, RemoteData, TechnicalError } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { CategoriesAnswer, Category, SubCategory } from '@/accounts/services';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { getCategoryId, getIconCategory } from '../categories';
import type { OperationCourante } from '../models';
import { getSplitedOpeInfos } from '../operationRules';
import type { SourceOperation } from '../records';
import type { Given, SubCategoryParameters } from '../routeParameters';
import { askForSimilarOperations } from './askForSimilarOperations';
import { ChoiceScreen } from './ChoiceScreen';
import { useCategories } from './useCategories';
import { useCategoryModify } from './useCategoryModify';

/** Page on which the customer chooses a subcategory. It sends the change and opens the operation at once. */
export const OperationSubCategoriesScreen = observer(({ route }: Given<SubCategoryParameters>) => {
  const { typePrestation } = route.params ?? {};
  const [categories, retry] = useCategories(getCategoryId(route.params?.operation));
  const modifyCategory = useCategoryModify();
  const { operationsStore } = useStores();
  const typeCompte = customSlugify(typePrestation);

  // Runs once the customer has answered the question. `updateAll` is true for "Valider" and false
  // for "Refuser", and both answers change this operation.
  const apply = (
    { operation, operationType, category }: Choice,
    { id, libelle }: SubCategory,
    updateAll: boolean,
  ) => {
    trackClickHere('SimilarOperationRecategorizedModal', {
      libelleCta: customSlugify(updateAll ? 'Valider' : 'Refuser'),
      typeCompte,
    });
    const { idOpe } = operation;
    const { splittedIdOpe, dateOperation, prestationIdTechnique } = getSplitedOpeInfos(idOpe);
    // The request needs all three parts of the id. If one is missing, nothing is sent and the
    // customer stays on this page.
    if (!splittedIdOpe || !dateOperation || !prestationIdTechnique) {
      return;
    }
    // The same subcategory goes into the new category and is also passed on its own.
    const ssCat = { id, lib: libelle };
    // The promise isn't awaited, so the operation opens without waiting for the bank's answer.
    void modifyCategory(
      operation,
      {
        id: splittedIdOpe,
        operationDate: dateOperation,
        technicalPrestationId: prestationIdTechnique,
        newSubCategoryId: id,
        isCategorisable: true,
        splitId: '0',
        operationType,
      },
      { id: category.id, lib: category.libelle, ssCat },
      ssCat,
      idOpe,
      updateAll,
      typePrestation,
    );
    // This takes the whole `idOpe`, while the request above takes its parts.
    ReactNavigationHelper.navigate(Routes.OneOperationDetail, {
      idOpe,
      idPrestaTech: operationsStore.currentIdPrestationTechnique ?? '',
    });
  };

  return (
    <ChoiceScreen
      step="subCategory"
      choices={chosenFrom(categories, route.params)}
      retry={retry}
      typePrestation={typePrestation}
    >
      {(choice) =>
        choice.category.sousCategories.map((subCategory) => (
          <CategoryTile
            key={subCategory.id}
            icon={getIconCategory(choice.operationType, choice.category.id)}
            label={subCategory.libelle}
            accessibilityLabel={subCategory.libelle}
            onPress={() => {
              trackClickHere('OperationSubCategorySelect', {
                subCategory: customSlugify(subCategory.libelle),
                typeCompte,
              });
              // The tile's choice is kept in this callback until the customer answers. Closing the
              // question sends nothing and leaves the page as it is.
              askForSimilarOperations((updateAll) => apply(choice, subCategory, updateAll));
            }}
          />
        ))
      }
    </ChoiceScreen>
  );
});

/**
 * Everything that `apply` needs, with no optional field, so the tiles and `apply` need no further
 * checks of the route parameters.
 */
type Choice = { operation: OperationCourante; operationType: SourceOperation; category: Category };

/**
 * Returns the category chosen on the previous page. Without one, the operation keeps its category and only
 * the subcategory changes.
 */
const chosenFrom = (
  categories: RemoteData<CategoriesAnswer['donnees']>,
  { operation, operationType, categorySelected }: SubCategoryParameters = {},
): RemoteData<Choice> => {
  // A request that is loading or has failed passes through unchanged, so `ChoiceScreen` shows the
  // placeholder or the error.
  if (!RemoteData.isSuccess(categories)) {
    return categories;
  }
  // The category from the previous page wins. Otherwise the operation's own is looked up: if its
  // category id is "12", the loaded category with the id "12" supplies the subcategories.
  const category =
    categorySelected ?? categories.value.categories.find(({ id }) => id === getCategoryId(operation));
  // The check of `kind` narrows the operation to `OperationCourante`, the type that `apply` passes
  // on. If anything is missing, the page shows an error instead of tiles.
  return category && operationType && operation?.kind === 'OperationCourante'
    ? RemoteData.success({ operation, operationType, category })
    : RemoteData.failure(new TechnicalError('sub categories cannot be displayed'));
};
