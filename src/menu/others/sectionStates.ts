/*
 * Keeps in the user's storage which sections are open, and reads them again when the screen comes
 * back to the front.
 */
import { storage, type OthersPageSectionId } from '@zq/core';
import { useReadOnFocus } from './useReadOnFocus';

type SectionStates = Partial<Record<OthersPageSectionId, boolean>>;

/** State of the sections until the customer first closes one. */
export const othersPageSectionsDefaultValues: SectionStates = {
  section1: true,
  section2: true,
  section3: true,
  section4: true,
  section5: true,
};

const readStates = (): SectionStates =>
  storage.User.getItem('othersPageSections', othersPageSectionsDefaultValues);

/** Returns which sections are open. */
export const useShowSavedUserAccordionConfig = () => useReadOnFocus(readStates);

/**
 * Spreads the stored states first, so the other sections keep theirs. If nothing is stored yet,
 * closing section2 saves the other four as true.
 */
export const saveAccordionState = ({
  itemId,
  isOpened,
}: {
  itemId: OthersPageSectionId;
  isOpened: boolean;
}): void => storage.User.setItem('othersPageSections', { ...readStates(), [itemId]: isOpened });
