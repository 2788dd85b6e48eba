import { storage, type OthersPageSectionId } from '@zq/core';
import { useReadOnFocus } from './useReadOnFocus';

type SectionStates = Partial<Record<OthersPageSectionId, boolean>>;

/** Every section is open until the customer closes it. */
export const othersPageSectionsDefaultValues: SectionStates = {
  section1: true,
  section2: true,
  section3: true,
  section4: true,
  section5: true,
};

const readStates = (): SectionStates =>
  storage.User.getItem('othersPageSections', othersPageSectionsDefaultValues);

/** Which sections the customer has left open. */
export const useShowSavedUserAccordionConfig = () => useReadOnFocus(readStates);

export const saveAccordionState = ({
  itemId,
  isOpened,
}: {
  itemId: OthersPageSectionId;
  isOpened: boolean;
}): void => storage.User.setItem('othersPageSections', { ...readStates(), [itemId]: isOpened });
