import { useState } from 'react';

/** Whether a section is open: the customer opens and closes it, until its screen asks for something else. */
export const useOpenState = (wanted: boolean) => {
  const [isOpen, setIsOpen] = useState(wanted);
  const [lastWanted, setLastWanted] = useState(wanted);

  if (wanted !== lastWanted) {
    setLastWanted(wanted);
    setIsOpen(wanted);
  }
  return [isOpen, setIsOpen] as const;
};
