/*
 * Draws the list of contacts with the search as its header, and hands over to `FailureListContact`
 * if reading failed. `useContactSearch` turns what is typed into calls on `source`, whose
 * `list.data` comes back as the rows. `useVisibleContacts` links the rows in view to `lookups`,
 * from which each tile reads its answer. The subject of `question` marks the row that waits and
 * disables the others.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useListColumn } from '@zq/components';
import { RemoteData } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { TransfersSkeletonLoader } from '@/payments/common/skeletons';
import { KEYBOARD_DISMISS_MODE } from '@/shared/scroll/keyboardDismissMode';
import { useRowOrder } from '@/shared/scroll/useRowOrder';
import type { WeroContact } from './contact';
import { NoContact, OtherWays } from './ContactHints';
import { ContactPage } from './ContactPage';
import { FailureListContact, type ContactStepProps } from './FailureListContact';
import { FOUND, HeaderListContact } from './HeaderListContact';
import type { ContactSource } from './useContactList';
import { useContactSearch } from './useContactSearch';
import { useVisibleContacts } from './useVisibleContacts';
import { WeroContactSearch } from './WeroContactSearch';
import { WeroContactTile } from './WeroContactTile';

type Props = ContactStepProps & { source: ContactSource };

/** Contacts from the phone or from Wero, below the search. */
export const WeroListContacts = observer(({ source, ...step }: Props) => {
  // `step` also stays whole, because the failure content needs the same props.
  const { tunnel, question, lookups, onPressContact, onScanQrCode, onCreateQrCode } = step;
  const { subject } = question;
  const { data } = source.list;
  const { searchedContact, isSearchedInWero, search, searchInWero } = useContactSearch(source);
  // Without a value, the shared constant is used. A new `[]` here would be a different array on
  // each render, for the list and for `useVisibleContacts`.
  const contacts = RemoteData.getValue(data) ?? NOBODY;
  const column = useListColumn();
  const list = useRef<FlashListRef<WeroContact>>(null);
  const rowOrder = useRowOrder(list);
  const viewability = useVisibleContacts(lookups, contacts);
  const type = (text: string) => {
    // The customer types another text, so drop the check that they asked for before.
    question.drop();
    search(text);
  };

  // This return must stay below the hooks, since React needs the same hooks in the same order on
  // every render.
  if (RemoteData.isFailure(data)) {
    return (
      <ContactPage>
        <FailureListContact {...step} failure={data.error} onRefreshContacts={source.onGetContacts} />
      </ContactPage>
    );
  }
  // Success is required because `contacts` is also empty while loading. The skeleton then shows
  // instead of `NoContact`, and the search in Wero isn't offered yet.
  const isEmpty = RemoteData.isSuccess(data) && contacts.length === 0;
  // `extraData` makes the list draw its rows again when the subject changes; with the same `data`,
  // they would keep their old state. If the subject is the `recordID` of one row, that row loads
  // and the rest are disabled. If it is a number being checked from the panel, it matches no
  // `recordID`, so the whole list is disabled.
  return (
    <ContactPage>
      <FlashList
        {...viewability}
        {...rowOrder}
        ref={list}
        data={contacts}
        extraData={subject}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <WeroContactTile
              contact={item}
              lookups={lookups}
              isRequest={tunnel.isRequest}
              isAwaited={subject === item.recordID}
              isDisabled={subject !== null && subject !== item.recordID}
              onPress={onPressContact}
            />
          </View>
        )}
        // Without this, the list keeps its place, and the results of a search don't start at the top.
        maintainVisibleContentPosition={FREE}
        overrideProps={FIRST_DRAWING}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={KEYBOARD_DISMISS_MODE}
        automaticallyAdjustKeyboardInsets
        style={column.outside}
        contentContainerStyle={{ paddingHorizontal: 16 + column.gutter, paddingBottom: 24 }}
        ListHeaderComponent={
          <HeaderListContact
            title={tunnel.title}
            searchedContact={searchedContact}
            onCreateQrCode={onCreateQrCode}
            heading={searchedContact ? FOUND : 'Vos contacts'}
            search={
              <WeroContactSearch
                onSearch={type}
                onSearchEPI={searchInWero}
                isSearchEPIOffered={isEmpty}
                onPressQRCode={onScanQrCode}
              />
            }
          />
        }
        ListEmptyComponent={
          isEmpty ? (
            <NoContact onPressQRCode={onScanQrCode} />
          ) : (
            <View style={styles.loading}>
              <TransfersSkeletonLoader />
            </View>
          )
        }
        ListFooterComponent={
          searchedContact && contacts.length > 0 && !isSearchedInWero ? (
            <OtherWays onPressQRCode={onScanQrCode} />
          ) : null
        }
        ListFooterComponentStyle={styles.footer}
      />
    </ContactPage>
  );
});

/**
 * Uses the id alone, unlike the key in `ContactLookups`, so that a row keeps its identity when the
 * contact's numbers change. Two contacts in the list must not share an id.
 */
const keyOf = ({ recordID }: WeroContact) => recordID;

const NOBODY: readonly WeroContact[] = [];
/**
 * Defined outside the component, so that the list gets the same object on each render.
 */
const FREE = { disabled: true };
/** Renders enough rows for a screen at once, instead of two at a time. */
const FIRST_DRAWING = { initialDrawBatchSize: 12 };

/**
 * The margin of -16 in `loading` cancels the fixed part of the list's padding; `column.gutter`
 * remains.
 */
const styles = StyleSheet.create({
  row: { paddingBottom: 4 },
  // The skeleton is as wide as the window.
  loading: { marginHorizontal: -16 },
  footer: { marginTop: 16 },
});
