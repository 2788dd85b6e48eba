import type { Order } from '@/payments/common/followOrder';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { isAtStep } from '@/shared/presence/useIsAtStep';
import { showFailure } from './components/showFailure';
import type { Tunnel } from './stores/TunnelStore';
import { leaveTunnelFor } from './tunnelStack';

/**
 * What a payment and a request do alike once the bank has answered; asked for before it is sent. Who leaves a slow recap
 * and opens it again has another screen before them, but the same order.
 */
export const tunnelOrder = (
  tunnel: Tunnel,
  deed: 'paiement' | 'demande',
  recap: RouteName,
): Omit<Order<unknown>, 'participle' | 'done'> => {
  const isAsSent = tunnel.rememberChoices();
  const { amount, person } = tunnel;
  const name = person?.displayName || (!person?.contactNimbra && person?.proxyValue) || 'votre destinataire';
  return {
    name: `Votre ${deed} de ${amount?.replace('.', ',') ?? ''} € à ${name}`,
    list: 'vos opérations Wero',
    isAtStep: () => isAtStep(recap) && isAsSent(),
    refused: showFailure,
    unanswered: (error) => {
      // Only the list tells whether the bank has done it: there is no recap any more to send again.
      leaveTunnelFor(Routes.WeroOperations);
      tunnel.clear();
      showFailure(error);
    },
    forget: () => {
      if (isAsSent()) {
        tunnel.clear();
      }
    },
  };
};
