import { RemoteData, useLoadOnFocus } from '@zq/core';
import { useMemo } from 'react';
import { useStores } from '@/shared/store/access';
import type { ContactFile } from './contactFile';

/** What a screen shows of the contact file. Call it from an observer, with a function that stays the same. */
export const useContact = <Selection>(select: (file: ContactFile) => Selection): RemoteData<Selection> => {
  const { contactList, loadContact } = useStores().contactStore;
  useLoadOnFocus(contactList, loadContact);
  return useMemo(() => RemoteData.selectRemoteData(contactList, select), [contactList, select]);
};
