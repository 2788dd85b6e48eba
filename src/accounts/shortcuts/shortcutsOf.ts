import { remoteConfig } from '@/shared/remote-config';
import type { Prestation } from '../prestation';
import {
  shouldDisplayAvancePatrimoineShortcuts,
  shouldDisplayCompteEpargneShortcuts,
} from '../prestationRules';

/** Returns which shortcuts replace the account menu, or undefined if the account keeps its menu. */
export const shortcutsOf = ({ typePrestation, produit }: Prestation): 'savings' | 'advance' | undefined => {
  if (shouldDisplayCompteEpargneShortcuts(typePrestation, produit)) {
    return 'savings';
  }
  return shouldDisplayAvancePatrimoineShortcuts(typePrestation, produit) &&
    remoteConfig.getBoolean('shortcuts_avances_pat_enabled')
    ? 'advance'
    : undefined;
};
