/*
 * Shows accounts in titled groups, with a search field once the list is long enough. The accounts
 * and the search term give the sections, and the caller decides how a row looks and what an empty
 * list says. The term belongs to one particular array, so callers must pass the same array as long
 * as its content is unchanged. A new array on each render would erase what the customer types.
 */
import { SearchInput, StyledReverseSectionList, Title, TitleWithLine, Wrapper } from '@zq/components';
import { useMemo, useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyListMessage } from '@/accounts/EmptyListMessage';
import { getSectionListDataGroupBy, type Section } from '@/accounts/getSectionListDataGroupBy';
import { TransferSkeletonLoader } from '@/payments/common/skeletons';
import { KEYBOARD_DISMISS_MODE } from '@/shared/scroll/keyboardDismissMode';
import { SEARCHABLE_LENGTH, searchAccounts, type ListedAccount } from './accountSearch';
import { AwaitedAccounts } from './AwaitedAccounts';

type Props<Account> = {
  title: string;
  /** Null until they are loaded. */
  accounts: readonly Account[] | null;
  renderAccount: (account: Account) => ReactElement;
  /** Shown if there are no accounts. */
  whenEmpty: ReactElement;
  /**
   * Shown if there are accounts but the search matches none of them.
   */
  nothingFound: string;
  /** Shown between the title and the search field. */
  children?: ReactNode;
};

/** List from which the customer chooses an account. The accounts are grouped under the bank's titles. */
export const AccountChoice = <Account extends ListedAccount>({
  title,
  accounts,
  renderAccount,
  whenEmpty,
  nothingFound,
  children,
}: Props<Account>) => {
  const [term, setTerm] = useTermFor(accounts);
  // Accounts that aren't loaded count as an empty list here. The empty component below tells the
  // two cases apart.
  const sections = useMemo(() => toSections(searchAccounts(accounts ?? [], term)), [accounts, term]);
  // Counts all accounts and not the matches. Otherwise the field would disappear as soon as a
  // search left few results.
  const isSearchable = accounts !== null && accounts.length >= SEARCHABLE_LENGTH;
  // The index is part of each key, because identifiers can be missing or repeated. Without
  // sections, the list shows the skeleton for null, `whenEmpty` for no accounts, and
  // `nothingFound` for a search without a match.
  return (
    <StyledReverseSectionList<Account, Section<Account>>
      sections={sections}
      keyExtractor={({ id }, index) => `${id} ${index}`}
      renderItem={({ item }) => renderAccount(item)}
      renderSectionHeader={({ section }) => <GroupTitle>{section.key}</GroupTitle>}
      stickySectionHeadersEnabled={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={KEYBOARD_DISMISS_MODE}
      style={styles.list}
      contentContainerStyle={styles.content}
      ListHeaderComponent={
        <View style={styles.header}>
          <TitleWithLine>{title}</TitleWithLine>
          {children}
          {isSearchable && (
            <SearchInput
              value={term}
              onChangeText={setTerm}
              placeHolder="Nom / Raison sociale / N° du compte"
              innerIconSource="ico_loupe_recherche"
              returnKeyType="search"
              height={44}
            />
          )}
        </View>
      }
      ListEmptyComponent={
        accounts === null ? (
          <AwaitedAccounts>
            <TransferSkeletonLoader />
          </AwaitedAccounts>
        ) : accounts.length === 0 ? (
          whenEmpty
        ) : (
          <EmptyListMessage icon="picto-recherche-loupe" paragraph={nothingFound} />
        )
      }
    />
  );
};

const toSections = <Account extends ListedAccount>(accounts: readonly Account[]) =>
  getSectionListDataGroupBy(accounts, ({ groupeRoleToDisplay }) => groupeRoleToDisplay);

/** Returns the search term with its setter. A new list clears the term. */
const useTermFor = (list: unknown) => {
  // The term is stored with its list. If "dup" was typed for one array and another arrives, the
  // comparison below fails and gives an empty term in the same render, without an effect.
  const [search, setSearch] = useState({ list, term: '' });
  const setTerm = (term: string) => setSearch({ list, term });
  return [search.list === list ? search.term : '', setTerm] as const;
};

/**
 * Accounts without a group title get no header, so no empty space appears above them.
 */
const GroupTitle = ({ children }: { children: string }) =>
  children ? (
    <Wrapper marginHorizontal style={styles.group}>
      <Title kind="semi">{children}</Title>
    </Wrapper>
  ) : null;

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingBottom: 24 },
  header: { marginHorizontal: 16, marginBottom: 8, gap: 16 },
  group: { marginTop: 16, marginBottom: 4 },
});
