import type { Order } from '@/payments/common/followOrder';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { isAtStep } from '@/shared/presence/useIsAtStep';
import { showFailure } from './components/showFailure';
import type { Tunnel } from './stores/TunnelStore';
import { leaveTunnelFor } from './tunnelStack';

/**
 * Returns the part of an `Order` that payments and requests share. Call it before the order is sent, because
 * it remembers the choices. They identify the order.
 */
export const tunnelOrder = (
  tunnel: Tunnel,
  deed: 'paiement' | 'demande',
  recap: RouteName,
): Omit<Order<unknown>, 'participle' | 'done'> => {
  const { amount, person } = tunnel;
  const name = person?.displayName || (!person?.contactNimbra && person?.proxyValue) || 'votre destinataire';
  return {
    name: `Votre ${deed} de ${amount?.replace('.', ',') ?? ''} € à ${name}`,
    list: 'vos opérations Wero',
    isAtStep: () => isAtStep(recap),
    isHeld: tunnel.rememberChoices(),
    refused: showFailure,
    unanswered: (error) => {
      // The bank may have carried the order out. Closes the recap, so that the customer can't send the order
      // again, and opens the list that shows it.
      leaveTunnelFor(Routes.WeroOperations);
      tunnel.clear();
      showFailure(error);
    },
    forget: () => tunnel.clear(),
  };
};
