import type { ModalSettings } from '@zq/components';
import { getProfileLabelForAppType } from '@zq/multi-profile';

/** What a profile is called in the middle of a sentence. */
export const profileWord = (): string => getProfileLabelForAppType().toLowerCase();

/** Two profiles of the same name could not be told apart. */
export const takenLabel = (uniqueID: string, word: string): ModalSettings => ({
  uniqueID,
  modalProps: { isVisible: true },
  modalKind: 'error',
  modalChildren: `Ce nom est déjà utilisé. Veuillez donner un autre nom à cet ${word}`,
  contentProps: { primaryButton: { text: 'Fermer' }, isCloseIconHidden: true },
});
