/*
 * Offers the statements and the characteristics of an advance on assets, and records the screen
 * whenever it gains the focus. Both shortcuts are shown whatever the account holds. A press opens
 * its target first and records the click afterwards.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { AnalyticsService } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { openCharacteristics, openStatements } from '../menu/accountActions';
import type { Prestation } from '../prestation';
import { AccountDetailShortcutsTemplate } from './AccountDetailShortcutsTemplate';

/** Shortcuts below the balance of an advance on assets. */
export const AccountDetailAvancePatShortCuts = ({ account }: { account: Prestation }) => {
  // The empty dependency list keeps the effect identical between renders; a new function each time
  // would record the screen again on every render in focus. `void` discards the result, because a
  // focus effect may return only a cleanup function or nothing.
  useFocusEffect(useCallback(() => void AnalyticsService.trackScreen('DetailAvancePatrimoniale'), []));
  return (
    <AccountDetailShortcutsTemplate
      shortcuts={[
        {
          label: 'Mes relevés',
          icon: 'releve_bancaire',
          show: true,
          onPress: () => {
            openStatements();
            trackClickHere('DetailAvancePatrimonialeCTA', { libelleCTA: 'mes-releves' });
          },
        },
        {
          label: 'Caractéristiques',
          icon: 'ico_account',
          show: true,
          onPress: () => {
            openCharacteristics(account);
            trackClickHere('DetailAvancePatrimonialeCTA', { libelleCTA: 'caracteristiques' });
          },
        },
      ]}
    />
  );
};
