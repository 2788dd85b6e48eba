import { remoteConfig } from '@/shared/remote-config';
import type { Prestation } from '../prestation';
import {
  shouldDisplayAvancePatrimoineShortcuts,
  shouldDisplayCompteEpargneShortcuts,
} from '../prestationRules';

/** Which row of shortcuts stands under the balance, in the place of the account's menu. */
export const shortcutsOf = ({ typePrestation, produit }: Prestation): 'savings' | 'advance' | undefined => {
  if (shouldDisplayCompteEpargneShortcuts(typePrestation, produit)) {
    return 'savings';
  }
  return shouldDisplayAvancePatrimoineShortcuts(typePrestation, produit) &&
    remoteConfig.getBoolean('shortcuts_avances_pat_enabled')
    ? 'advance'
    : undefined;
};
