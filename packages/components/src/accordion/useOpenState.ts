import { useState } from 'react';

/** Returns `[isOpen, setIsOpen]` for a section. A change of `wanted` replaces the customer's choice. */
export const useOpenState = (wanted: boolean) => {
  const [isOpen, setIsOpen] = useState(wanted);
  const [lastWanted, setLastWanted] = useState(wanted);

  if (wanted !== lastWanted) {
    setLastWanted(wanted);
    setIsOpen(wanted);
  }
  return [isOpen, setIsOpen] as const;
};
