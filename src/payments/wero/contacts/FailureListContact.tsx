/*
 * Chooses what the customer sees when the contacts could not be read. Only a
 * `ContactFunctionalError` with the reason `blocked` leads to a search in Wero; other failures
 * show an error whose button calls `onRefreshContacts`. In the blocked case, the field feeds
 * `useContactReachable`, and the person found takes the place of the request for access. A tap on
 * that person goes to the same `onPressContact` as a row of the normal list.
 */
import { RemoteCommonError, StyledReverseScrollView } from '@zq/components';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Question } from '@/shared/presence/useQuestion';
import type { WeroContact } from './contact';
import { ContactAccessRequest } from './ContactHints';
import type { ContactLookups } from './ContactLookups';
import type { ContactTunnel } from './contactTunnels';
import { FOUND, HeaderListContact } from './HeaderListContact';
import { ContactFunctionalError } from './phoneBook';
import { useContactReachable } from './useContactReachable';
import { WeroContactSearch } from './WeroContactSearch';
import { WeroContactTile } from './WeroContactTile';

/**
 * Shared with `WeroListContacts`, which passes these props on unchanged when reading fails. A prop
 * added here must therefore be supplied by `ContactStep`.
 */
export type ContactStepProps = {
  tunnel: ContactTunnel;
  question: Question;
  lookups: ContactLookups;
  onPressContact: (contact: WeroContact) => void;
  onScanQrCode: () => void;
  /** Missing for a payment, which needs a named payee. */
  onCreateQrCode?: () => void;
  onSendTrackContactAccess: () => void;
};

type Props = ContactStepProps & { failure: Error; onRefreshContacts: () => void };

/** Content of a contact step if the contacts could not be read. */
export const FailureListContact = ({ failure, onRefreshContacts, ...step }: Props) =>
  failure instanceof ContactFunctionalError && failure.raison === 'blocked' ? (
    <BlockedContacts {...step} />
  ) : (
    <View style={styles.failure}>
      <RemoteCommonError onPress={onRefreshContacts} />
    </View>
  );

/** Search in Wero by phone number or address, for customers who give no access to their contacts. */
const BlockedContacts = ({
  tunnel,
  question,
  lookups,
  onPressContact,
  onScanQrCode,
  onCreateQrCode,
  onSendTrackContactAccess,
}: ContactStepProps) => {
  // Copy of the text for the header, which hides the QR code tile once something is typed. The
  // field keeps its own value in its form.
  const [typed, setTyped] = useState('');
  const [searchInWero, found, forget] = useContactReachable(tunnel, question);
  // Forgets the result on each change, so that a person found for the earlier text isn't shown
  // under the new one.
  const type = (text: string) => {
    setTyped(text);
    forget();
  };
  // The search button is offered without a condition, as there is no list that could match first.
  // It shows the loader for any open question, including one from a tap on the tile, because the
  // tile gets `isAwaited` false.
  return (
    <StyledReverseScrollView
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={styles.content}
    >
      <HeaderListContact
        title={tunnel.title}
        searchedContact={typed}
        onCreateQrCode={onCreateQrCode}
        heading={found && FOUND}
        search={
          <WeroContactSearch
            onSearch={type}
            onSearchEPI={searchInWero}
            isSearchEPIOffered
            isLoadingEPI={question.subject !== null}
            onPressQRCode={onScanQrCode}
          />
        }
      />
      {found ? (
        <WeroContactTile
          contact={found}
          lookups={lookups}
          isRequest={false}
          isAwaited={false}
          isDisabled={false}
          onPress={onPressContact}
        />
      ) : (
        <ContactAccessRequest onSendTrack={onSendTrackContactAccess} />
      )}
    </StyledReverseScrollView>
  );
};

const styles = StyleSheet.create({
  failure: { margin: 16 },
  content: { paddingHorizontal: 16, paddingBottom: 24 },
});
