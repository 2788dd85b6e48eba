/*
 * Defines the tiles of two groups as constant lists, in which `entry` fills in the common parts
 * and a press hands the tile's route to `openInTransfers`.
 */
import type { GridLink } from '@zq/components';
import { openInTransfers } from '@/payments/common/navigation';
import { Routes, type RouteName } from '@/shared/navigation/routes';

export type HubEntry = GridLink & { id: string; onPress: () => void };

/**
 * Sets `show` to true for each tile, so the lists themselves know nothing of rights or settings.
 */
const entry = (id: string, icon: HubEntry['icon'], title: string, screen: RouteName): HubEntry => ({
  id,
  icon,
  texts: { title },
  show: true,
  // The arrow function delays the navigation until the press. A direct call would navigate while
  // the module loads.
  onPress: () => openInTransfers(screen),
});

export const SECTION_VIREMENTS: readonly HubEntry[] = [
  entry('vipon', 'ico_virements', 'Virements', Routes.SelectTransferSource),
  entry('wero', 'ico_wero_full', 'Paiement mobile', Routes.WeroHub),
  entry('viint', 'ico_virInt', 'Virement\nInternational', Routes.WebViewVirementInternational),
  entry('vipel', 'ico_pel', 'Virement\nPEL', Routes.PelTransfer),
];

export const SUIVI_BENEFICIAIRES: readonly HubEntry[] = [
  entry('suivi_vi', 'ico_follow', 'Suivi\nvirements', Routes.HubTransferTracking),
  entry('manage_benef', 'ico_userProfile', 'Gestion\nbénéficiaires', Routes.VupriManageBeneficiaries),
  entry('limit_increase', 'limit_increase', 'Gestion\ndes plafonds', Routes.VupriLimitIncrease),
];
