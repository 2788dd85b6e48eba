/*
 * Shows the choices held in the transfer store and starts the payment from them. Each part can be
 * edited by going back to its step. The button first passes the Vigilo gate, then hands a copy of
 * the choices to the payment hook, whose running state locks the edit actions.
 */
import { observer } from 'mobx-react-lite';
import { SignatureModal } from '@/security/signature/SignatureModal';
import { Routes } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { toDebitEntry } from '../accountEntries';
import { AccountSummary } from '../components/AccountSummary';
import { MessageSummary } from '../components/MessageSummary';
import { ProxySummary } from '../components/ProxySummary';
import { RecapPage } from '../components/RecapPage';
import { useEditStep } from '../components/useEditStep';
import { useTunnelEvents } from '../components/useTunnelEvents';
import { useVigiloGate } from './useVigiloGate';
import { useWeroCheckPayment } from './useWeroCheckPayment';

/** Recap of a payment, before the customer signs it. */
export const WeroSummaryScreen = observer(() => {
  const { weroTransferStore: store } = useStores();
  const { transmitter, beneficiary, amount, weroMessage } = store;
  const { trackClick } = useTunnelEvents(store);
  const edit = useEditStep(store);
  const canApprove = useVigiloGate();
  const [pay, isLocked] = useWeroCheckPayment();

  // The gate comes first, so its dialog can appear even if a choice is missing. Account, payee and
  // amount are all required, and an empty amount stops the payment as well. The message may be
  // null.
  const goOn = () => {
    trackClick('ClickWeroSummary', 'clic-sur-continuer');
    if (canApprove() && transmitter && beneficiary && amount) {
      void pay({ transmitter, beneficiary, amount, weroMessage });
    }
  };

  // The account part needs only the account, while the payee part needs both payee and amount. The
  // message part is always rendered, and its event name depends on whether a message exists.
  return (
    <>
      <RecapPage tunnel={store} button="Continuer" labels={LABELS} onPress={goOn}>
        {transmitter && (
          <AccountSummary
            title="Depuis mon compte"
            account={toDebitEntry(transmitter)}
            isLocked={isLocked}
            onEditAccount={() => edit(Routes.WeroEmetteur, 'modifier-compte-emetteur')}
          />
        )}
        {beneficiary && amount && (
          <ProxySummary
            proxy={beneficiary}
            amount={amount}
            isLocked={isLocked}
            onEditAmount={() => edit(Routes.WeroAmount, 'modifier-montant')}
            onEditProxy={() => edit(Routes.WeroBeneficiaryContact, 'modifier-beneficiaire')}
          />
        )}
        <MessageSummary
          message={weroMessage}
          isLocked={isLocked}
          onEditMessage={() =>
            edit(Routes.WeroMessage, weroMessage ? 'modifier-message' : 'ajouter-un-message')
          }
        />
      </RecapPage>
      <SignatureModal />
    </>
  );
});

/**
 * Can stand below the component, because it is read only at render time.
 */
const LABELS = { button: 'Continuer', abandon: 'Abandonner' };
