/*
 * Shows the accounts already set up for Wero under a step title, with an optional button below
 * them for setting up another. The list hands a pressed entry back to its caller and keeps no
 * selection itself. `AccountItem` draws one entry and is exported, so it can also stand outside
 * the list, with a pencil or without a press handler.
 */
import {
  AccountTile,
  BETWEEN_THE_BARS,
  Button,
  ButtonLabel,
  Page,
  StyledReverseFlatList,
  Title,
  Wrapper,
  getBankIcon,
} from '@zq/components';
import { StyleSheet, View } from 'react-native';
import type { WeroAccountEntry } from '../accountEntries';
import { TunnelHeader } from './TunnelHeader';

/**
 * Generic, so that `onAccountPress` returns the caller's own entry type, including fields that
 * `WeroAccountEntry` lacks.
 */
type Props<Entry> = {
  /**
   * Two entries may share a `numberAccount`. The list key adds the position, so a repeated "123"
   * gives "123 0" and "123 1".
   */
  data: readonly Entry[];
  headerTitle: string;
  /** True if the customer can set up more accounts for Wero. */
  hasOtherAccounts: boolean;
  /**
   * Used only when `hasOtherAccounts` is true, as is `onEnrollAccount`. Otherwise the list has no
   * footer.
   */
  footerButtonLabel: string;
  onEnrollAccount: () => void;
  onAccountPress: (entry: Entry) => void;
};

/** List of the customer's Wero accounts, from which they choose one. */
export const WeroAccountList = <Entry extends WeroAccountEntry>({
  data,
  headerTitle,
  hasOtherAccounts,
  footerButtonLabel,
  onEnrollAccount,
  onAccountPress,
}: Props<Entry>) => (
  <Page forceInset={BETWEEN_THE_BARS}>
    <StyledReverseFlatList<Entry>
      data={data}
      keyExtractor={({ numberAccount }, index) => `${numberAccount} ${index}`}
      renderItem={({ item }) => (
        <View style={styles.item}>
          <AccountItem item={item} onPress={onAccountPress} />
        </View>
      )}
      contentContainerStyle={styles.list}
      ListHeaderComponent={
        <>
          <TunnelHeader title={headerTitle} />
          <Title kind="semi">Comptes paramétrés pour Wero</Title>
        </>
      }
      ListFooterComponent={
        hasOtherAccounts ? (
          <Wrapper centered style={styles.button}>
            <Button kind="dark-outline" accessibilityLabel={footerButtonLabel} onPress={onEnrollAccount}>
              <ButtonLabel>{footerButtonLabel}</ButtonLabel>
            </Button>
          </Wrapper>
        ) : null
      }
    />
  </Page>
);

/**
 * Without `onPress` the tile gets no handler at all, rather than one that does nothing.
 * `isEditable` only adds the pencil and does not affect pressing.
 */
type ItemProps<Entry> = { item: Entry; onPress?: (item: Entry) => void; isEditable?: boolean };

/**
 * Longest part of `idPrestation` that the tile shows. A shorter value stays whole, and a missing
 * one leaves the number undefined.
 */
const NUMBER_LENGTH = 27;

/**
 * The balance is shown whenever it is neither null nor undefined, so an account with 0 still
 * displays its amount. A null label or currency is turned into undefined for the tile.
 */
export const AccountItem = <Entry extends WeroAccountEntry>({
  item,
  onPress,
  isEditable = false,
}: ItemProps<Entry>) => (
  <AccountTile
    label={item.label ?? undefined}
    numeroCompte={item.idPrestation?.slice(0, NUMBER_LENGTH)}
    numberPrefix="N°"
    isNumberFormatted
    iconLeft={getBankIcon('Quazco')}
    iconRight={isEditable ? 'ico_editer_informations_dark' : undefined}
    iconRightStyle={styles.pencil}
    displayAmount={item.accountBalance != null}
    soldeTotal={item.accountBalance}
    devise={item.currency ?? undefined}
    onPress={onPress && (() => onPress(item))}
  />
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: 24 },
  item: { marginTop: 16 },
  pencil: { marginLeft: 12 },
  button: { marginTop: 32 },
});
