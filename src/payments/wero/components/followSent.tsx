import { Paragraph, Wrapper, showErrorModal, showInfoModal } from '@zq/components';
import { Either, UnansweredError } from '@zq/core';
import { messageOf } from '@/payments/common/messageOf';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import type { Tunnel } from '../stores/TunnelStore';
import { leaveTunnelFor, openTunnelSuccess } from '../tunnelStack';
import { showFailure } from './showFailure';

type Sent = {
  tunnel: Tunnel;
  /** "Votre paiement de 12,5 € à ANNA K." */
  name: string;
  participle: 'envoyé' | 'envoyée';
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
  { tunnel, name, participle, isHeld, isAtStep, success }: Sent,
): void => {
  const isNextBegun = !isHeld() && (tunnel.person !== null || tunnel.amount !== null);
  if (Either.isRight(outcome)) {
    if (isNextBegun) {
      showInfoModal({ message: `${name} a été ${participle}.`, primaryButton: UNDERSTOOD });
    } else {
      openTunnelSuccess(success, outcome.right);
    }
    return;
  }
  const error = outcome.left;
  if (!(error instanceof UnansweredError)) {
    if (isHeld() && isAtStep()) {
      showFailure(error);
    } else {
      showErrorModal({
        message: (
          <>
            <Wrapper kind="small">
              <Paragraph centered>{`${name} n'a pas été ${participle}.`}</Paragraph>
            </Wrapper>
            {messageOf(error)}
          </>
        ),
      });
    }
  } else if (isNextBegun) {
    showInfoModal({
      message: `${name} a peut-être été ${participle}. Consultez vos opérations Wero avant tout nouvel envoi.`,
      primaryButton: UNDERSTOOD,
    });
  } else {
    // Only the list tells whether the bank has done it: there is no recap any more to send again.
    leaveTunnelFor(Routes.WeroOperations);
    tunnel.clear();
    showFailure(error);
  }
};

const UNDERSTOOD = { text: 'J’ai compris' };
