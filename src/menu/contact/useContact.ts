import { RemoteData, useLoadOnFocus } from '@zq/core';
import { useMemo } from 'react';
import { useStores } from '@/shared/store/access';
import type { ContactFile } from './contactFile';

/**
 * Returns a part of the contact file. Loads the file if the focused screen finds none. Call this hook from an
 * observer, with a `select` that stays the same.
 */
export const useContact = <Selection>(select: (file: ContactFile) => Selection): RemoteData<Selection> => {
  const { contactList, loadContact } = useStores().contactStore;
  useLoadOnFocus(contactList, loadContact);
  return useMemo(() => RemoteData.selectRemoteData(contactList, select), [contactList, select]);
};
