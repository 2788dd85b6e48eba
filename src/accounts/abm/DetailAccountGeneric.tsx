/*
 * Lays out an account as one scrolling list, with the balance, shortcuts and buttons as its header
 * and the operations in sections below. It holds no state and loads nothing itself: the caller
 * passes the sections, and reaching the end of the list calls `loadMore`. While `refreshing` is
 * true, a spinner stands under the last operation. `Summary` builds the header, which stays
 * visible when there are no operations and the empty text takes their place.
 */
import { Button, ButtonLabel, Paragraph, Spinner, StyledReverseSectionList, Wrapper } from '@zq/components';
import { StyleSheet } from 'react-native';
import { LargeAmount } from '@/accounts/LargeAmount';
import { amountOf } from '@/accounts/montant';
import { CardOperation } from '@/accounts/operations/CardOperation';
import type { OperationsSection } from '@/accounts/operations/models';
import type { Prestation } from '@/accounts/prestation';
import { AccountDetailAvancePatShortCuts } from '@/accounts/shortcuts/AccountDetailAvancePatShortCuts';
import { AccountDetailCompteEpargneShortCuts } from '@/accounts/shortcuts/AccountDetailCompteEpargneShortCuts';
import { shortcutsOf } from '@/accounts/shortcuts/shortcutsOf';
import type { ProductOperation } from './records';

/**
 * `id` is the React key, so it must differ between the buttons of one page. `label` is both the
 * visible text and what a screen reader says.
 */
export type ButtonEntry = { id: string; label: string; onPress: () => void };

type Props = {
  account: Prestation;
  buttons: readonly ButtonEntry[];
  /**
   * Positions count from 0 within a section, not over the whole list. In a section of three, row 0
   * is drawn as the first and row 2 as the last; a lone operation is both.
   */
  sections: OperationsSection<ProductOperation>[];
  /** Shown instead of an empty list. */
  emptyText?: string;
  /**
   * May be called when there is nothing more to read, so the caller has to decide whether a
   * request is needed.
   */
  loadMore: () => void;
  /**
   * Affects only the spinner at the bottom; the operations already listed stay in place.
   */
  refreshing: boolean;
};

/** Balance of an account, the buttons for it, and its operations by day. */
export const DetailAccountGeneric = ({
  account,
  buttons,
  sections,
  emptyText = "Aucune opération n'a été réalisée depuis 90 jours",
  loadMore,
  refreshing,
}: Props) => (
  <StyledReverseSectionList<ProductOperation, OperationsSection<ProductOperation>>
    sections={sections}
    keyExtractor={(_operation, index) => String(index)}
    stickySectionHeadersEnabled={false}
    contentContainerStyle={styles.content}
    ListHeaderComponent={<Summary account={account} buttons={buttons} />}
    renderSectionHeader={({ section }) => (
      <Wrapper marginHorizontal kind="tiny">
        <Paragraph kind="regularSmall" accessibilityRole="header" aria-level={3} style={styles.day}>
          {section.title}
        </Paragraph>
      </Wrapper>
    )}
    renderItem={({ item: { libelle, montant }, index, section }) => (
      <CardOperation
        idOpe={String(index)}
        label={libelle}
        amount={amountOf(montant)}
        currency={montant?.devise ?? 'EUR'}
        isFirstItem={index === 0}
        isLastItem={index === section.data.length - 1}
        isOperationCategorisable={false}
      />
    )}
    renderSectionFooter={() => <Wrapper kind="large" />}
    ListEmptyComponent={
      <Wrapper marginHorizontal={32} style={styles.empty}>
        <Paragraph centered>{emptyText}</Paragraph>
      </Wrapper>
    }
    ListFooterComponent={refreshing ? <Spinner size="large" /> : null}
    onEndReached={loadMore}
    // Loads more only at the very end. The value isn't 0, because positions are rounded to pixels.
    onEndReachedThreshold={0.01}
  />
);

/**
 * The balance is left out if the account has no `soldes`. The caller's buttons come last, in the
 * order given.
 */
const Summary = ({ account, buttons }: Pick<Props, 'account' | 'buttons'>) => {
  // One value decides the row, so an account gets the savings shortcuts, the advance shortcuts or
  // neither, but not both.
  const shortcuts = shortcutsOf(account);
  return (
    <Wrapper kind="large">
      {account.soldes && (
        <LargeAmount
          amount={account.soldes.soldeTotal}
          currency={account.soldes.devise}
          style={styles.balance}
        />
      )}
      {shortcuts === 'savings' && (
        <Wrapper kind="small">
          <AccountDetailCompteEpargneShortCuts account={account} />
        </Wrapper>
      )}
      {shortcuts === 'advance' && (
        <Wrapper kind="small">
          <AccountDetailAvancePatShortCuts account={account} />
        </Wrapper>
      )}
      {buttons.map(({ id, label, onPress }) => (
        <Wrapper key={id} kind="small" marginHorizontal centered>
          <Button accessibilityLabel={label} onPress={onPress}>
            <ButtonLabel>{label}</ButtonLabel>
          </Button>
        </Wrapper>
      ))}
    </Wrapper>
  );
};

/**
 * `flexGrow` on the content lets a short list fill the screen. Without it, `empty` would have no
 * spare height to centre its text in.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingVertical: 32 },
  balance: { marginBottom: 8 },
  // In a browser, the usual line height of `regularSmall` only suits a single line.
  day: { lineHeight: 18 },
  empty: { flex: 1, justifyContent: 'center' },
});
