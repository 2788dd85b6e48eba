import { isZoneNotPassed } from '@zq/authentication';
import { Either, createSessionCheck, type ServerAnswer } from '@zq/core';
import { useEffect, useState } from 'react';
import { followOrder, type Order } from '@/payments/common/followOrder';
import { generateToken } from '@/payments/common/transactionToken';
import { GivenUpError } from '@/security/signature/CancellableTask';
import { ActionLevel } from '@/security/signature/signing';
import { Routes } from '@/shared/navigation/routes';
import { useIsAtStep } from '@/shared/presence/useIsAtStep';
import { useStores } from '@/shared/store/access';
import { showFailure } from '../components/showFailure';
import { weroCheckPaymentService, weroSavePaymentService } from '../services/services';
import { tunnelOrder } from '../tunnelOrder';
import { openTunnelSuccess, reloadOperations } from '../tunnelStack';
import { readCommonFields, toPaymentCheck, type Payment } from './paymentFields';

/**
 * Returns `[pay, isRunning]`. `pay` has the payment checked, signed and sent, and then opens the page for its
 * outcome.
 */
export const useWeroCheckPayment = () => {
  const {
    resetAfterSettingsWero,
    resetAfterTransfer,
    signatureStore,
    weroDecodeQrCodeDataStore,
    weroTransferStore: store,
  } = useStores();
  const isAtStep = useIsAtStep();
  const closing = useClosing();

  const pay = (payment: Payment) =>
    store.sending.run(async () => {
      const isCustomerThere = createSessionCheck();
      const isAsChosen = store.rememberChoices();
      const order: Order<string> = {
        ...tunnelOrder(store, 'paiement', Routes.WeroSummary),
        participle: 'envoyé',
        done: (reference) => openTunnelSuccess(Routes.WeroTransferSuccess, reference),
      };
      /**
       * Returns the data of an answer. Returns undefined if the request failed, or if the customer has left
       * the recap or changed it meanwhile. Shows the failure only to a customer who still waits.
       */
      const take = <A>(answer: Either<Error, ServerAnswer<A>>): A | undefined => {
        const isWanted = isAtStep() && isAsChosen();
        if (Either.isRight(answer)) {
          return isWanted ? answer.right.donnees : undefined;
        }
        if (isCustomerThere(answer) && isZoneNotPassed(answer.left)) {
          followOrder(Either.left(answer.left), order);
        } else if (isCustomerThere(answer) && !closing.aborted) {
          // The account may have been taken out of Wero on another phone.
          resetAfterSettingsWero();
          if (isWanted) {
            showFailure(answer.left);
          }
        }
        return undefined;
      };

      const fields = await readCommonFields(payment);
      const outcome = await signatureStore.sendSigned({
        request: async () => {
          const check = { ...toPaymentCheck(payment), ...fields };
          const checked = take(await weroCheckPaymentService(check, { signal: closing }));
          const token = checked && take(await generateToken({ b64e200_idVirement: checked.idVirement }));
          return (
            token &&
            Either.right({
              action_level: ActionLevel.TRES_SENSIBLE,
              b64_jeton_transaction: token.jeton,
              checked,
            })
          );
        },
        // The customer may have closed the recap or changed it since they approved the payment. The payment must not
        // be sent then, and they must learn that.
        send: async (signed, { b64_jeton_transaction, checked }) => {
          if (closing.aborted || !isAsChosen()) {
            return Either.left(new GivenUpError());
          }
          const answer = await weroSavePaymentService({
            b64e200_idVirement: checked.idVirement,
            cl1000_jtn: b64_jeton_transaction,
            ...fields,
            ...signed,
          });
          return Either.map(answer, () => checked.referencePaiementEncrypted);
        },
        forgetChanged: () => {
          resetAfterTransfer();
          reloadOperations();
          // A QR code that was paid must not ask for its money again.
          weroDecodeQrCodeDataStore.clear();
        },
      });
      followOrder(outcome, order);
    });

  return [pay, store.sending.isRunning] as const;
};

/** Returns a signal that aborts when the screen closes. */
const useClosing = (): AbortSignal => {
  const [controller] = useState(() => new AbortController());
  useEffect(() => () => controller.abort(), [controller]);
  return controller.signal;
};
