import {
  AccountAmount,
  CurrencyType,
  Icon,
  OperationTile,
  Paragraph,
  StyledReverseSectionList,
  Tile,
  TitleWithLine,
  Wrapper,
} from '@zq/components';
import { formatDateFr } from '@zq/core';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getIconCategory } from '@/operations/categories';
import { EmptyListMessage } from '../../EmptyListMessage';
import { getSectionListDataGroupBy } from '../../getSectionListDataGroupBy';
import type { PrestationType } from '../../prestation';
import { ConsultMyAccount } from './ConsultMyAccount';
import type { DebitCarte, EncoursCarteAnswer, OperationCarte, ResumeCarte } from './records';

type Props = EncoursCarteAnswer['donnees'] & { typePrestation?: PrestationType; closeModal: () => void };

/** The card's coming debits, each with its purchases day by day. */
export const SuccessOperationList = ({
  operations,
  resumeCarte,
  modeDegrade,
  typePrestation,
  closeModal,
}: Props) => {
  const devise = resumeCarte?.devise || CurrencyType.EUR;
  return (
    <StyledReverseSectionList
      sections={(operations ?? []).flatMap(toSections)}
      keyExtractor={(_, index) => String(index)}
      initialNumToRender={30}
      bounces={false}
      showsVerticalScrollIndicator={false}
      stickySectionHeadersEnabled={false}
      contentContainerStyle={styles.content}
      renderSectionHeader={({ section: { debit, day } }) => (
        <>
          {debit && <SubHeader debit={debit} devise={devise} />}
          {day && <Day>{day}</Day>}
        </>
      )}
      renderItem={({ item, index, section }) => (
        <OperationListItem
          operation={item}
          source={resumeCarte?.operationType}
          devise={devise}
          isFirstItem={index === 0}
          isLastItem={index === section.data.length - 1}
        />
      )}
      renderSectionFooter={({ section }) => (section.isLastOfDebit ? <Wrapper kind="large" /> : null)}
      ListEmptyComponent={<NoDebit devise={devise} />}
      ListFooterComponentStyle={styles.footer}
      ListFooterComponent={
        resumeCarte && modeDegrade === false ? (
          <ConsultMyAccount
            account={{ idTechnique: resumeCarte.prestationIdTechniqueCompteAssocie, typePrestation }}
            label={resumeCarte.labelToDisplay}
            closeModal={closeModal}
          />
        ) : null
      }
    />
  );
};

type DaySection = {
  /** Above the first day of each debit. */
  debit?: DebitCarte;
  day?: string;
  data: OperationCarte[];
  isLastOfDebit: boolean;
};

/** A debit whose purchases the bank does not tell still has its day and its total. */
const toSections = (debit: DebitCarte): DaySection[] => {
  const days = getSectionListDataGroupBy(debit.operationsFilles ?? [], ({ dateEcheance }) => dateEcheance);
  return (days.length > 0 ? days : [{ key: '', data: [] }]).map(({ key, data }, index) => ({
    debit: index === 0 ? debit : undefined,
    day: key,
    data,
    isLastOfDebit: index >= days.length - 1,
  }));
};

const SubHeader = ({ debit, devise }: { debit: DebitCarte; devise: string }) => (
  <>
    <Total title={`Débité le ${formatDateFr(debit.dateEcheance)}`} devise={devise}>
      {Number.parseFloat(debit.montant.value)}
    </Total>
    {debit.misAJour && <UpdateInProgressNote />}
  </>
);

type TotalProps = { title: string; devise: string; children: number };

const Total = ({ title, devise, children }: TotalProps) => (
  <Wrapper marginHorizontal kind="small" style={styles.total}>
    <TitleWithLine kind="secondary">{title}</TitleWithLine>
    <AccountAmount amount={children} currency={devise} isBold style={styles.amount} />
  </Wrapper>
);

const UpdateInProgressNote = () => (
  <Wrapper marginHorizontal kind="small">
    <Tile innerStyle={styles.note}>
      <Icon name="picto_err" size={32} />
      <Paragraph style={styles.noteText}>Mise à jour en cours</Paragraph>
    </Tile>
  </Wrapper>
);

const Day = ({ children }: { children: string }) => (
  <Wrapper marginHorizontal style={styles.day}>
    <Paragraph kind="regularSmall" accessibilityRole="header" aria-level={3}>
      {formatDateFr(children)}
    </Paragraph>
  </Wrapper>
);

type ItemProps = {
  operation: OperationCarte;
  source?: ResumeCarte['operationType'];
  devise: string;
  isFirstItem: boolean;
  isLastItem: boolean;
};

const OperationListItem = ({ operation, source, devise, ...place }: ItemProps): ReactNode => (
  <Wrapper marginHorizontal>
    <OperationTile
      {...place}
      label={operation.libelle}
      amount={Number.parseFloat(operation.montant.value)}
      currency={devise}
      icon={getIconCategory(source, operation.cat?.id)}
    />
  </Wrapper>
);

const NoDebit = ({ devise }: { devise: string }) => (
  <View style={styles.empty}>
    <Total title="Encours" devise={devise}>
      {0}
    </Total>
    <View style={styles.message}>
      <EmptyListMessage paragraph="Vous n'avez aucune opération à venir sur cette carte." />
    </View>
  </View>
);

const styles = StyleSheet.create({
  content: { paddingTop: 24 },
  total: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
  amount: { fontSize: 16, lineHeight: 22, marginLeft: 'auto' },
  note: { alignItems: 'center' },
  noteText: { flexShrink: 1, marginLeft: 12 },
  day: { marginTop: 8, marginBottom: 4 },
  empty: { flexGrow: 1 },
  message: { flexGrow: 1, justifyContent: 'center' },
  footer: { marginTop: 'auto' },
});
