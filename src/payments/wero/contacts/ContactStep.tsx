/*
 * Joins the contact list, the panel of numbers and the analytics events around one question and
 * one set of lookups. A tap on a row goes to `pressContact`, the `panel` value from the same hook
 * decides whether the modal is visible, and an entry picked there goes to `check`. Creating a QR
 * code and closing the panel both drop the question first, so that no check stays open for a
 * choice the customer has left.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { Navigation } from '@/shared/navigation/routes';
import type { Question } from '@/shared/presence/useQuestion';
import { useStores } from '@/shared/store/access';
import { getTypeProxy } from '../tracking';
import { ContactLookups } from './ContactLookups';
import type { ContactTunnel } from './contactTunnels';
import { ProxiesListModal } from './ProxiesListModal';
import { useContactChoice } from './useContactChoice';
import { useContactEvents } from './useContactEvents';
import type { ContactSource } from './useContactList';
import { WeroListContacts } from './WeroListContacts';

type Props = { tunnel: ContactTunnel; question: Question; source: ContactSource };

/** Step in which the customer chooses whom to pay, or whom to ask for money. */
export const ContactStep = observer(({ tunnel, question, source }: Props) => {
  const { weroRequestStore } = useStores();
  const { navigate } = useNavigation<Navigation>();
  // The initializer function creates the lookups once for the life of the step. A new instance on
  // each render would forget Wero's answers and the requests under way.
  const [lookups] = useState(() => new ContactLookups());
  const events = useContactEvents(source.list);
  const { panel, hidePanel, check, pressContact, scan } = useContactChoice(tunnel, question, lookups, events);
  // Without a panel, the modal still gets a complete set of props: hidden, no name, no entries.
  const { proxies = [], displayName = '', isVisible = false } = panel ?? {};

  const createQrCode = () => {
    events.click('clic-sur-creer-un-qr-code-a-presenter');
    question.drop();
    weroRequestStore.setItems({ generateQrCode: true }, navigate);
  };

  return (
    <>
      <WeroListContacts
        tunnel={tunnel}
        question={question}
        lookups={lookups}
        source={{
          ...source,
          // Replaces the function spread from `source`, so that the click is reported before the
          // search runs.
          onSearchContact: (query) => {
            events.click('clic-sur-saisie-recherche');
            source.onSearchContact(query);
          },
          onSearchContactByEpi: (proxy) => {
            events.click('clic-sur-rechercher-dans-wero');
            source.onSearchContactByEpi(proxy);
          },
        }}
        onPressContact={pressContact}
        onScanQrCode={scan}
        onCreateQrCode={tunnel.isRequest ? createQrCode : undefined}
        onSendTrackContactAccess={() => events.click('clic-sur-autoriser-access')}
      />
      <ProxiesListModal
        isVisible={isVisible}
        displayName={displayName}
        proxies={proxies}
        awaited={question.subject}
        onSelectedProxy={(entry, shown) => {
          events.panelClick(`clic-sur-un-contact-annuaire-${getTypeProxy(entry.proxy)}`, shown);
          // The panel compares `question.subject` with each entry's proxy to find the row that
          // loads.
          void check(entry.proxy, entry.proxy);
        }}
        onShowMore={(shown) => events.panelClick('clic-sur-afficher-plus', shown)}
        onTrackEventShowModal={() => events.panelShown(proxies.length)}
        onCloseModal={() => {
          // The customer no longer wants the number that is being checked.
          question.drop();
          hidePanel();
          events.panelClick('clic-sur-fermer', proxies.length);
        }}
      />
    </>
  );
});
