import { useFocusEffect } from '@react-navigation/native';
import { showInfoModal } from '@zq/components';
import { Either, RemoteField } from '@zq/core';
import { permissions } from '@zq/platform';
import { useCallback, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import type { Question } from '@/shared/presence/useQuestion';
import { useStores } from '@/shared/store/access';
import { showFailure } from '../components/showFailure';
import type { ContactList } from '../stores/ContactsDataStore';
import type { WeroContact } from './contact';
import { toContacts, type ContactTunnel } from './contactTunnels';
import { UNDERSTOOD } from './messages';
import { getAllContacts, isAccessGiven, searchContactMatchingQuery } from './phoneBook';

export type ContactSource = {
  list: ContactList;
  onGetContacts: () => void;
  onSearchContact: (query: string) => void;
  onSearchContactByEpi: (proxy: string) => void;
};

/**
 * Returns the contacts of a step and the functions that search them. With access to the phone's contacts,
 * they load again whenever the application becomes active.
 */
export const useContactList = (tunnel: ContactTunnel, question: Question): ContactSource => {
  const { contactsDataStore } = useStores();
  const [list] = useState<ContactList>(() => new RemoteField<readonly WeroContact[]>());
  /** Loads the shown contacts again. Null if they come from a search in Wero. */
  const refresh = useRef<() => unknown>(null);

  const onGetContacts = useCallback(() => {
    refresh.current = () => list.reload(getAllContacts);
    void list.load(getAllContacts);
  }, [list]);

  const onSearchContact = useCallback(
    (query: string) => {
      question.drop();
      refresh.current = () =>
        list.reload(query.trim() ? () => searchContactMatchingQuery(query) : getAllContacts);
      refresh.current();
    },
    [list, question],
  );

  const onSearchContactByEpi = async (proxy: string) => {
    refresh.current = null;
    const check = tunnel.check(proxy);
    void list.load(async () => Either.right(toContacts(tunnel, await check)));
    const answer = await question.ask(proxy, () => check);
    if (answer) {
      showRefusal(tunnel, answer);
    }
  };

  useEffect(() => contactsDataStore.keep(list), [contactsDataStore, list]);

  useEffect(() => {
    onGetContacts();
    // The application becomes active again after the phone's settings, and after the system's question about
    // the access.
    const states = AppState.addEventListener('change', async (state) => {
      if (state === 'active' && (await isAccessGiven())) {
        refresh.current?.();
      }
    });
    return () => states.remove();
  }, [onGetContacts]);

  useFocusEffect(useCallback(() => void permissions.request('contacts'), []));

  return { list, onGetContacts, onSearchContact, onSearchContactByEpi };
};

/** Shows why a search in Wero has found nobody to choose. */
export const showRefusal = (
  { refuse }: Pick<ContactTunnel, 'refuse'>,
  answer: Awaited<ReturnType<ContactTunnel['check']>>,
): void => {
  if (Either.isLeft(answer)) {
    showFailure(answer.left);
    return;
  }
  const message = refuse(answer.right);
  if (message) {
    showInfoModal({ message, primaryButton: { text: UNDERSTOOD } });
  }
};
