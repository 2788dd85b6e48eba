/*
 * Leads from a press on a contact to the next step of the tunnel. `pressContact` gets Wero's
 * answer about the contact if it is missing, then `selectContact` refuses, opens the panel or goes
 * on with the single number. A number that still needs a check goes through `check`, which ends in
 * `choose`, a refusal or an error modal. The checks and lookups started here share one question,
 * so a press during another one is ignored. The tunnel supplies the rules that differ between
 * sending and requesting money.
 */
import { useNavigation } from '@react-navigation/native';
import { showErrorModal } from '@zq/components';
import { Either, isSignInMissing, withoutBlanks } from '@zq/core';
import { useState } from 'react';
import { messageOf } from '@/payments/common/messageOf';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import type { Question } from '@/shared/presence/useQuestion';
import { useStores } from '@/shared/store/access';
import type { WeroPerson } from '../services/records';
import { getTypeContact, getTypeProxy } from '../tracking';
import { useScanQrCode } from '../useScanQrCode';
import { listProxies, titleOf, type ProxyEntry, type WeroContact } from './contact';
import type { ContactLookups } from './ContactLookups';
import type { ContactTunnel } from './contactTunnels';
import { CONTACT_EMPTY, CONTACT_NOT_ATTAINABLE, showInfoModalWithTracking } from './messages';
import type { ContactEvents } from './useContactEvents';

const NO_PERSON =
  "Ce QR code ne permet pas d'identifier votre destinataire. Demandez-lui d'afficher le QR code associé à son compte bancaire.";

/**
 * `isVisible` is separate from the content, so hiding the panel keeps its numbers and name. Before
 * the first opening there is no panel at all.
 */
type Panel = { proxies: ProxyEntry[]; displayName: string; isVisible: boolean };

/**
 * Returns the functions of the contact step. After a press on a contact, the customer may choose between
 * several numbers. Wero then checks the number, and the next step opens.
 */
export const useContactChoice = (
  tunnel: ContactTunnel,
  { ask, drop, isAsking }: Question,
  lookups: ContactLookups,
  events: ContactEvents,
) => {
  const stores = useStores();
  const { navigate } = useNavigation<Navigation>();
  const [openScanner] = useScanQrCode();
  const [panel, setPanel] = useState<Panel>();
  const hidePanel = () => setPanel((shown) => shown && { ...shown, isVisible: false });

  // Both ways to a chosen person end here. The entry is stored before the tunnel takes over and
  // navigates.
  const choose = (person: WeroPerson) => {
    stores.weroStore.setUseCaseEntryTracking(tunnel.entry);
    tunnel.choose(stores, person, navigate);
  };

  const refuse = (message: string) =>
    showInfoModalWithTracking({ message, onTrackEventShowModal: events.popin, ...events.way() });

  const showFailure = (error: Error) => {
    // The customer gave up a sign-in, so they know why nothing was checked.
    if (isSignInMissing(error)) {
      return;
    }
    // `events.popin` reads the store only when it is called, so the entry has to be set before the
    // modal opens.
    if (tunnel.isFullyTracked) {
      stores.weroStore.setUseCaseEntryTracking(tunnel.entry);
    }
    showErrorModal({
      message: messageOf(error),
      ...(tunnel.isFullyTracked && {
        onTrackEventShowModal: events.popin,
        onPress: () => events.click('contact-non-wero::clic-sur-fermer', 'ClickWeroPopin'),
      }),
    });
  };

  /** Checks a number or an address, and chooses its owner. Does nothing while another check is under way. */
  const check = async (proxy: string, subject: string) => {
    if (isAsking() || !proxy) {
      return;
    }
    // Blanks are removed before the check, so "06 12" is sent as "0612". Without an answer the
    // function stops before `hidePanel`, which leaves an open panel as it is.
    const answer = await ask(subject, () => tunnel.check(withoutBlanks(proxy)));
    if (!answer) {
      return;
    }
    hidePanel();
    if (Either.isLeft(answer)) {
      showFailure(answer.left);
      return;
    }
    // A successful answer can still be refused: the tunnel returns the text to show, or nothing if
    // the person may be chosen.
    const refusal = tunnel.refuse(answer.right);
    if (refusal) {
      refuse(refusal);
    } else {
      // For a request the flag is set to false whatever the answer contains. Otherwise the answer
      // is passed on unchanged.
      choose(tunnel.isRequest ? { ...answer.right, isContactFromWero: false } : answer.right);
    }
  };

  const selectContact = (reachable: ProxyEntry[], displayName: string) => {
    // Expects only attainable entries. None means a refusal, one is used directly, and two or more
    // open the panel.
    const [entry] = reachable;
    if (!entry) {
      refuse(CONTACT_NOT_ATTAINABLE);
      return;
    }
    if (reachable.length > 1) {
      setPanel({ proxies: reachable, displayName, isVisible: true });
      return;
    }
    const { recordID, proxy, contactNimbra, isContactFromWero } = entry;
    // If a check follows, this object only serves the click event, because `check` chooses the
    // person from Wero's answer instead.
    const person = {
      idTechniqueProxy: recordID,
      displayName,
      proxyValue: proxy,
      atteignableWero: true,
      contactNimbra,
      ...(!tunnel.isRequest && { isContactFromWero }),
    };
    events.click(`clic-sur-un-contact-${getTypeContact(person)}-${getTypeProxy(proxy)}`);
    if (isContactFromWero) {
      choose(person);
    } else {
      void check(proxy, recordID);
    }
  };

  /**
   * Asks Wero about the contact first, if it hasn't answered yet. Otherwise the contact would seem unknown to
   * Wero.
   */
  const pressContact = async (contact: WeroContact) => {
    // Tests the contact as the phone has it, before any lookup, so one without a number or address
    // costs no request.
    if (listProxies(contact, tunnel.isRequest).length === 0) {
      refuse(CONTACT_EMPTY);
      return;
    }
    if (!lookups.isAnswered(contact)) {
      if (isAsking()) {
        return;
      }
      const outcome = await ask(contact.recordID, () => lookups.lookUp([contact]));
      if (!outcome) {
        return;
      }
      if (Either.isLeft(outcome)) {
        showFailure(outcome.left);
        return;
      }
    }
    // Adds the answers of the lookup to the contact. With three numbers of which one is
    // attainable, the panel is skipped and that number is used.
    const known = lookups.complete(contact);
    selectContact(
      listProxies(known, tunnel.isRequest).filter(({ attainable }) => attainable),
      titleOf(known),
    );
  };

  const scan = () => {
    events.click('clic-sur-scan-qr-code');
    drop();
    openScanner({
      onSuccess: (data) => {
        if (data.shareUrlDecode.action === 'SHARE_CONTACT') {
          navigate(Routes.WeroScanQrCodeResult, { data, useCase: tunnel.useCase });
        } else {
          showErrorModal({ message: NO_PERSON });
        }
      },
    });
  };

  return { panel, hidePanel, check, pressContact, scan };
};
