import type { ModalSettings } from '@zq/components';
import { getProfileLabelForAppType } from '@zq/multi-profile';

/** Returns the word for a profile, as it stands within a sentence. */
export const profileWord = (): string => getProfileLabelForAppType().toLowerCase();

/** Returns the message for a name that another profile already has. */
export const takenLabel = (uniqueID: string, word: string): ModalSettings => ({
  uniqueID,
  modalProps: { isVisible: true },
  modalKind: 'error',
  modalChildren: `Ce nom est déjà utilisé. Veuillez donner un autre nom à cet ${word}`,
  contentProps: { primaryButton: { text: 'Fermer' }, isCloseIconHidden: true },
});
