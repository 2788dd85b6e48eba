import { useCallback, useEffect, useRef, useState } from 'react';
import type { ContactSource } from './useContactList';

const PAUSE_MS = 500;

/**
 * Returns the functions that search for a contact. `search` looks in the phone once the customer stops
 * typing, and `searchInWero` looks in Wero at once.
 */
export const useContactSearch = ({
  onSearchContact,
  onSearchContactByEpi,
}: Pick<ContactSource, 'onSearchContact' | 'onSearchContactByEpi'>) => {
  const [searched, setSearched] = useState({ text: '', isInWero: false });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const search = useCallback(
    (text: string) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => {
        setSearched({ text, isInWero: false });
        onSearchContact(text);
      }, PAUSE_MS);
    },
    [onSearchContact],
  );

  const searchInWero = (text: string) => {
    // Stops the search in the phone that would start after the pause.
    clearTimeout(timer.current);
    setSearched({ text, isInWero: true });
    onSearchContactByEpi(text);
  };

  return { searchedContact: searched.text, isSearchedInWero: searched.isInWero, search, searchInWero };
};
