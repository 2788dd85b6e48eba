/*
 * Shows a fixed table of shortcuts as tiles and opens the route of the pressed one in the home
 * tab. Each row can turn the account into parameters for its route. After the navigation, the
 * press is reported with the type of the account and the number of operations.
 */
import { customSlugify } from '@zq/analytics';
import type { IconName } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import type { Prestation } from '@/accounts/prestation';
import { AccountDetailShortcutsTemplate } from '@/accounts/shortcuts/AccountDetailShortcutsTemplate';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { inHomeTab } from '@/shared/navigation/inTab';
import { Routes, type RouteName } from '@/shared/navigation/routes';

type Row = {
  label: string;
  icon: IconName;
  route: RouteName;
  params?: (account: Prestation) => object;
};

/**
 * A `\n` splits a label over two lines on its tile. Rows without `params` open their route without
 * any data of the account.
 */
const SHORTCUTS: readonly Row[] = [
  { label: 'Mon RIB', icon: 'rib', route: Routes.RIB, params: ({ idTechnique }) => ({ idTechnique }) },
  { label: 'Mes relevés', icon: 'releve_bancaire', route: Routes.Documents },
  { label: 'Gestion\nde budget', icon: 'camembert', route: Routes.BudgetManagement },
  {
    label: 'Découvert\nAutorisé',
    icon: 'decouvert',
    route: Routes.AccountCharacteristic,
    params: ({ idTechnique, typePrestation, produit }) => ({ idTechnique, typePrestation, produit }),
  },
];

/**
 * `nombreOperations` is only reported. It doesn't change which shortcuts appear.
 */
type Props = { account: Prestation; nombreOperations: number };

/** Shortcuts below the balance of a current account. */
export const AccountDetailShortCuts = ({ account, nombreOperations }: Props) => (
  <AccountDetailShortcutsTemplate
    shortcuts={SHORTCUTS.map(({ label, icon, route, params }) => ({
      label,
      icon,
      show: true,
      onPress: () => {
        const target = inHomeTab(route, params?.(account));
        ReactNavigationHelper.navigate(target.name, target.params);
        // Reports "Gestion\nde budget" as "Gestion de budget". `replace` with a text changes only
        // the first match, which is enough while a label has at most one line break.
        trackShortCutButton(label.replace('\n', ' '), account.typePrestation, nombreOperations);
      },
    }))}
  />
);

const trackShortCutButton = (label: string, typePrestation: string, nombreOperations: number) =>
  trackClickHere('AccountDetailShortCuts', {
    event_name: customSlugify(`raccourcis::clic-sur-${label}`),
    typeCompte: customSlugify(typePrestation),
    nombreOperations: customSlugify(String(nombreOperations)),
  });
