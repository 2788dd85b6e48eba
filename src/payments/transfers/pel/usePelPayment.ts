/*
 * Takes a payment into a plan through preparation, signature and confirmation, then replaces the
 * form with the next screen. Errors before the confirmation are shown only to a customer who is
 * still there; errors after it are shown in any case, because money may have moved. An unanswered
 * confirmation leads to the tracking screen instead of a second attempt.
 */
import { toDecimal } from '@zq/components';
import { Either, UnansweredError, useIsOnScreen, useSingleRun } from '@zq/core';
import { ActionLevel } from '@/security/signature/signing';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import {
  pelConfirmerVirementService,
  pelValiderVirementService,
  type PelPayment,
  type PreparedPelPayment,
} from './services';
import { showPelError, type ShownError } from './showPelError';
import { usePelInvalidateAllCache } from './usePelInvalidateAllCache';

/** Has a payment into a plan prepared, signed and made, and leads on to what became of it. */
export const usePelPayment = ({ replace }: Pick<Navigation, 'replace'>) => {
  const { signatureStore } = useStores();
  // The form still shows the list of accounts, so that store is cleared when the screen closes and
  // the others at once.
  const forgetChanged = usePelInvalidateAllCache('pelListeComptesDataStore');
  const isOnScreen = useIsOnScreen();

  /** Who has left meanwhile has given the payment up. */
  const showUnlessLeft = (error: ShownError) => {
    if (isOnScreen()) {
      showPelError('PelTransfer_OnError', error);
    }
  };

  return useSingleRun(async (payment: PelPayment) => {
    // Shared by the steps below: `request` fills it, then `send` takes the identifier from it and
    // the success screen the amount and the date.
    let prepared: PreparedPelPayment = {};
    const outcome = await signatureStore.sendSigned({
      request: async () => {
        const answer = await pelValiderVirementService(payment);
        if (Either.isLeft(answer)) {
          showUnlessLeft(answer.left);
          return undefined;
        }
        prepared = answer.right;
        // A refusal arrives as a successful answer with a message, so checking `isLeft` isn't
        // enough.
        if (prepared.messageErreur) {
          showUnlessLeft({ userFriendlyMessage: prepared.messageErreur });
          return undefined;
        }
        return prepared.idTransaction ? { action_level: ActionLevel.NORMAL } : undefined;
      },
      send: (signed) =>
        pelConfirmerVirementService({ b64E_idTransaction: prepared.idTransaction ?? '', ...signed }),
      forgetChanged,
    });
    if (!outcome) {
      return;
    }
    if (Either.isLeft(outcome)) {
      // The money may have left: to ask for it again would have it leave twice.
      const follow = () => {
        // Checked when `follow` runs, not when the error appears, because the customer can leave
        // in between. With other errors the form stays open.
        if (outcome.left instanceof UnansweredError && isOnScreen()) {
          replace(Routes.PelTransferTracking);
        }
      };
      showPelError('PelTransfer_OnError', outcome.left, follow);
    } else if (outcome.right?.messageErreur) {
      // The confirmation, too, can carry a refusal on the right side. Without this branch it would
      // lead to the success screen.
      showPelError('PelTransfer_OnError', { userFriendlyMessage: outcome.right.messageErreur });
    } else if (isOnScreen()) {
      const { montant, dateExecution } = prepared;
      replace(Routes.PelTransferSuccess, {
        montant: toDecimal(montant?.valeur, montant?.posDecimale),
        dateExecution,
      });
    }
  });
};
