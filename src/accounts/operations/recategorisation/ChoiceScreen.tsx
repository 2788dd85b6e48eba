/*
 * Turns the state of a request into a page: the choices, an error with a retry, or a placeholder.
 * Both steps to a new category share it, and `step` selects their texts and report names from
 * `steps`. The caller passes a function as children, which runs only once the choices are there,
 * so it never has to handle a missing value.
 */
import { useFocusEffect } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import { Page, StyledReverseScrollView, Wrapper } from '@zq/components';
import { RemoteData, isConsumedError } from '@zq/core';
import { useCallback, type ReactNode } from 'react';
import { AnalyticsService } from '@/shared/analytics';
import { Routes } from '@/shared/navigation/routes';
import { ScreenFailure } from '@/shared/navigation/ScreenFailure';
import { CategoriesLoading } from './CategoriesLoading';
import { CategoryInformationMessage } from './CategoryInformationMessage';

/** Routes, texts and reports of the two steps to a new category. */
const steps = {
  category: {
    route: Routes.OperationCategory,
    unavailable: CategoryInformationMessage.CATEGORIES_UNAVAILABLE,
    tryAgain: 'OperationCategoryKOTryAgain',
    shown: 'OperationCategoriesScreenSuccess',
    failed: 'OperationCategoriesScreenKO',
  },
  subCategory: {
    route: Routes.OperationSubCategory,
    unavailable: CategoryInformationMessage.SUB_CATEGORIES_UNAVAILABLE,
    tryAgain: 'OperationSubCategoryKOTryAgain',
    shown: 'OperationSubCategoriesScreenSuccess',
    failed: 'OperationSubCategoriesScreenKO',
  },
} as const;

type Props<Choices> = {
  step: keyof typeof steps;
  choices: RemoteData<Choices>;
  retry: () => void;
  typePrestation?: string;
  children: (choices: Choices) => ReactNode;
};

/** Page with the choices of one step. Shows a placeholder or an error while there are none. */
export const ChoiceScreen = <Choices,>({
  step,
  choices,
  retry,
  typePrestation,
  children,
}: Props<Choices>) => {
  const { route, unavailable, tryAgain, shown, failed } = steps[step];
  const typeCompte = customSlugify(typePrestation);
  const isShown = RemoteData.isSuccess(choices);
  // A consumed error gets no name and thus no failure report, but the page still shows the error
  // and the retry below.
  const errorName =
    RemoteData.isFailure(choices) && !isConsumedError(choices.error) ? choices.error.name : undefined;

  // Runs whenever the page gains focus, so a return from the next page is reported again. While
  // the choices are loading, neither branch applies. The dependencies are plain values, not
  // `choices` itself, so a new object with the same result doesn't cause a second report.
  useFocusEffect(
    useCallback(() => {
      if (isShown) {
        void AnalyticsService.trackScreen(shown, { typeCompte });
      } else if (errorName) {
        void AnalyticsService.trackScreen(failed, {
          page_error_code: 'erreur-technique',
          page_error_label: customSlugify(errorName),
          typeCompte,
        });
      }
    }, [isShown, errorName, shown, failed, typeCompte]),
  );

  // `isShown` is a constant made from the type guard, so TypeScript knows here that `choices` has
  // a value.
  if (isShown) {
    return (
      <Page>
        <StyledReverseScrollView>
          <Wrapper marginHorizontal marginVertical>
            {children(choices.value)}
          </Wrapper>
        </StyledReverseScrollView>
      </Page>
    );
  }
  if (RemoteData.isFailure(choices)) {
    const askAgain = () => {
      void AnalyticsService.trackClick(tryAgain, route, { typeCompte });
      retry();
    };
    return <ScreenFailure message={unavailable} onRetry={askAgain} />;
  }
  return (
    <Page>
      <CategoriesLoading />
    </Page>
  );
};
