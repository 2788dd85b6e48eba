import { useCallback, useEffect, useRef, useState } from 'react';
import type { ContactSource } from './useContactList';

const PAUSE_MS = 500;

/** Searches the phone's contacts once the customer pauses, and Wero when they ask for it. */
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
    // What was typed last is now looked for there.
    clearTimeout(timer.current);
    setSearched({ text, isInWero: true });
    onSearchContactByEpi(text);
  };

  return { searchedContact: searched.text, isSearchedInWero: searched.isInWero, search, searchInWero };
};
