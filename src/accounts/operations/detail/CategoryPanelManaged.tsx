/*
 * Shows the category of an operation and, if it is categorised, its subcategory. The source of the
 * categorisation decides the form: tiles that can be pressed for one engine, plain paragraphs for
 * the others. A press goes through `edit`, which records the click, asks for the categories and
 * then opens the page for the chosen level. While a change is running, a spinner replaces the
 * whole panel, so no second change can be started from it.
 */
import { customSlugify } from '@zq/analytics';
import {
  CategoryTile,
  Icon,
  LineSeparator,
  Paragraph,
  RowWrapper,
  Title,
  Wrapper,
  type IconName,
} from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { StyleSheet } from 'react-native';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { Routes } from '@/shared/navigation/routes';
import { getIconCategory } from '../categories';
import type { OperationCourante } from '../models';
import { isOperationCategorisee } from '../operationRules';
import { askForCategories } from '../recategorisation/useCategories';
import { SourceOperation } from '../records';
import { ChangeUnderWay } from './ChangeUnderWay';

type Props = { operation: OperationCourante; operationType: SourceOperation; typePrestation: string };

/** Category of an operation, or a spinner while it changes. */
export const CategoryPanelManaged = ({ loading, ...props }: Props & { loading: boolean }) =>
  loading ? <ChangeUnderWay /> : <CategoryPanel {...props} />;

const CategoryPanel = (props: Props) => {
  const { operation, operationType } = props;
  const { cat } = operation;
  // An operation without a subcategory shows its category's label in the second tile too, rather
  // than an empty one.
  const ssCat = operation.ssCat ?? cat;
  // The icon depends on the category's id alone, so both tiles share it. The read-only subcategory
  // has none.
  const icon = getIconCategory(operationType, cat?.id);
  // Tallyon is the only categorisation engine whose categories customers can change.
  const isEditable = operationType === SourceOperation.Tallyon;

  return (
    <Wrapper kind="regular">
      <PanelTitle>Catégorie :</PanelTitle>
      {isEditable ? (
        <CategoryTile
          icon={icon}
          label={cat?.lib}
          actionIcon="ico_edit"
          accessibilityLabel={`modifier la catégorie ${cat?.lib ?? ''}`.trim()}
          onPress={() => edit('OperationCategoryToUpdate', Routes.OperationCategory, props)}
        />
      ) : (
        <CategoryParagraph icon={icon} label={cat?.lib} />
      )}
      {isOperationCategorisee(operation) && (
        <>
          <PanelTitle>Sous-catégorie :</PanelTitle>
          {isEditable ? (
            <CategoryTile
              icon={icon}
              label={ssCat?.lib}
              actionIcon="ico_edit"
              accessibilityLabel={`modifier la sous-catégorie ${ssCat?.lib ?? ''}`.trim()}
              onPress={() => edit('OperationSubCategoryToUpdate', Routes.OperationSubCategory, props)}
            />
          ) : (
            <CategoryParagraph label={ssCat?.lib} />
          )}
        </>
      )}
      <LineSeparator />
    </Wrapper>
  );
};

/**
 * Common path of both tiles. The click name and the route must belong to the same level, as
 * nothing here checks that they match.
 */
const edit = (
  click: 'OperationCategoryToUpdate' | 'OperationSubCategoryToUpdate',
  route: typeof Routes.OperationCategory | typeof Routes.OperationSubCategory,
  { operation, operationType, typePrestation }: Props,
) => {
  trackClickHere(click, { typeCompte: customSlugify(typePrestation) });
  // Asked for before the navigation, so that the request doesn't have to wait for the next page to
  // appear.
  askForCategories(operation);
  // Passes on the operation itself along with its source and account type, so the next page gets
  // them as route parameters.
  ReactNavigationHelper.navigate(route, { operation, operationType, typePrestation });
};

/**
 * Takes a plain string as its only child, so that spacing and weight are the same for both
 * headings.
 */
const PanelTitle = ({ children }: { children: string }) => (
  <Wrapper kind="small">
    <Title kind="semi">{children}</Title>
  </Wrapper>
);

/** A category that the customer can't change. */
const CategoryParagraph = ({ icon, label = '' }: { icon?: IconName; label?: string }) => (
  <RowWrapper kind="regular" style={styles.row}>
    {icon && <Icon name={icon} size={24} />}
    <Paragraph style={styles.label}>{label}</Paragraph>
  </RowWrapper>
);

/**
 * `flexShrink` lets a long label wrap beside the icon; by default, React Native wouldn't shrink it
 * to fit the row.
 */
const styles = StyleSheet.create({ row: { alignItems: 'center', gap: 8 }, label: { flexShrink: 1 } });
