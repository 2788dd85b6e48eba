/*
 * Lists the categories as tiles and hands the chosen one to the subcategory page. Nothing is sent
 * to the bank here: the choice only travels on in the route parameters. `useCategories` supplies
 * the list and the retry, and `ChoiceScreen` draws the loading and error states.
 */
import { customSlugify } from '@zq/analytics';
import { CategoryTile } from '@zq/components';
import { RemoteData, TechnicalError } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { Category } from '@/accounts/services';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { openInTab } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import { getCategoryId, getIconCategory } from '../categories';
import type { CategoryParameters, Given } from '../routeParameters';
import { ChoiceScreen } from './ChoiceScreen';
import { useCategories } from './useCategories';

/** Page on which the customer chooses a new category for an operation. */
export const OperationCategoriesScreen = observer(({ route }: Given<CategoryParameters>) => {
  // The parameters can be missing, so each of these values may be undefined.
  const { operation, operationType, typePrestation } = route.params ?? {};
  const [categories, retry] = useCategories(getCategoryId(operation));

  const choose = (categorySelected: Category) => {
    trackClickHere('OperationCategorySelect', {
      category: customSlugify(categorySelected.libelle),
      typeCompte: customSlugify(typePrestation),
    });
    // The operation and its type go along because the next page needs both. It prefers
    // `categorySelected` to the category that the operation already has.
    openInTab(Routes.Accueil, Routes.OperationSubCategory, {
      operation,
      operationType,
      typePrestation,
      categorySelected,
    });
  };

  // Loaded categories without an `operationType` become a failure, since the next page couldn't
  // show its choices without it. Categories that have no subcategories are left out, as they would
  // lead to an empty page.
  return (
    <ChoiceScreen
      step="category"
      choices={
        RemoteData.isSuccess(categories) && !operationType
          ? RemoteData.failure(new TechnicalError('operationType is nil'))
          : categories
      }
      retry={retry}
      typePrestation={typePrestation}
    >
      {({ categories }) =>
        categories
          .filter(({ sousCategories }) => sousCategories.length > 0)
          .map((category) => (
            <CategoryTile
              key={category.id}
              icon={getIconCategory(operationType, category.id)}
              label={category.libelle}
              actionIcon="ico_chevron_right"
              accessibilityLabel={category.libelle}
              onPress={() => choose(category)}
            />
          ))
      }
    </ChoiceScreen>
  );
});
