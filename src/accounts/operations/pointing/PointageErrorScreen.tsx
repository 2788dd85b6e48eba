/*
 * Shows the outcome that the page gets as its route parameters, without asking the bank again. The
 * two lists of failures become titled sections, and each section draws its header with a count and
 * one tile per operation.
 */
import { OperationTile, Page, Paragraph, StyledReverseSectionList, Title, Wrapper } from '@zq/components';
import { EmptyListMessage } from '@/accounts/EmptyListMessage';
import type { ScreenProps } from '@/shared/navigation/routes';
import { getIconCategory } from '../categories';
import { toAmount } from '../toAmount';
import type { PointageFailure, PointageOutcome } from './services';

/** Page with the operations whose ticks the bank left unchanged. */
export const PointageErrorScreen = ({ route }: ScreenProps<'PointageRecapError'>) => {
  // The parameters are missing after a reload in a browser. The empty object then leaves both
  // lists undefined, and the page shows its empty message instead of crashing.
  const { operationsModifieesNonPointeesEnEchec, operationsModifieesPointeesEnEchec } = (route.params ??
    {}) as PointageOutcome;
  // Null and missing lists count as empty. Empty sections are dropped, because they would still
  // bring a header with "0 opération" and keep the list from counting as empty.
  const sections = [
    { title: 'Liste des opérations non pointées', data: operationsModifieesNonPointeesEnEchec ?? [] },
    { title: 'Liste des opérations non-dépointées', data: operationsModifieesPointeesEnEchec ?? [] },
  ].filter(({ data }) => data.length > 0);
  return (
    <Page>
      <StyledReverseSectionList
        sections={sections}
        stickySectionHeadersEnabled={false}
        keyExtractor={({ idOpe }) => idOpe}
        SectionSeparatorComponent={Gap}
        renderSectionHeader={({ section }) => <Header title={section.title} count={section.data.length} />}
        renderItem={({ item }) => <Failure operation={item} />}
        ListEmptyComponent={<EmptyListMessage paragraph="Vous n'avez aucune opération" />}
      />
    </Page>
  );
};

const Gap = () => <Wrapper kind="small" />;

/**
 * The plural starts at two: 1 gives "1 opération", 2 gives "2 opérations".
 */
const Header = ({ title, count }: { title: string; count: number }) => (
  <Wrapper kind="small" marginHorizontal marginVertical>
    <Title kind="secondary">{title}</Title>
    <Paragraph>{`${count} opération${count > 1 ? 's' : ''}`}</Paragraph>
  </Wrapper>
);

const Failure = ({ operation }: { operation: PointageFailure }) => (
  <Wrapper kind="medium" marginHorizontal>
    <OperationTile
      icon={getIconCategory('TALLYON', operation.codeCategorie)}
      label={operation.libOpe}
      amount={toAmount(operation.montantFormate)}
      isOperationCategorisable
      isShadowVisible
    />
  </Wrapper>
);
