import { Either, UnansweredError } from '@zq/core';
import { tellOutcome, type Deed } from '@/payments/common/tellOutcome';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import type { Tunnel } from '../stores/TunnelStore';
import { leaveTunnelFor, openTunnelSuccess } from '../tunnelStack';
import { showFailure } from './showFailure';

type Sent = Omit<Deed, 'list'> & {
  tunnel: Tunnel;
  /** Whether the tunnel still holds what was sent. */
  isHeld: () => boolean;
  /** Whether the customer is still at its recap. */
  isAtStep: () => boolean;
  success: RouteName;
};

/**
 * Leads on to what became of a payment or a request. A customer who prepares the next one by then keeps it, and reads
 * which one is meant.
 */
export const followSent = (
  outcome: Either<Error, string | number>,
  { tunnel, isHeld, isAtStep, success, ...sent }: Sent,
): void => {
  const isRefused = Either.isLeft(outcome) && !(outcome.left instanceof UnansweredError);
  const isNextBegun = !isHeld() && (tunnel.person !== null || tunnel.amount !== null);
  if (isRefused ? !(isHeld() && isAtStep()) : isNextBegun) {
    tellOutcome(outcome, { ...sent, list: 'vos opérations Wero' });
  } else if (Either.isRight(outcome)) {
    openTunnelSuccess(success, outcome.right);
  } else {
    if (!isRefused) {
      // Only the list tells whether the bank has done it: there is no recap any more to send again.
      leaveTunnelFor(Routes.WeroOperations);
      tunnel.clear();
    }
    showFailure(outcome.left);
  }
};
