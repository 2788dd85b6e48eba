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
  recap: RouteName,
): Pick<Order<unknown>, 'list' | 'isAtStep' | 'refused' | 'unanswered' | 'forget'> => {
  const isAsSent = tunnel.rememberChoices();
  return {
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
