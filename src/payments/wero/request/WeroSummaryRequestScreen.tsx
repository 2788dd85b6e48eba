/*
 * Shows what `weroRequestStore` holds and finishes the request in one of two ways. With a payer,
 * the main button sends the request through `ask`; without one, it opens the QR code page with the
 * account's identifier and the amount. The blocks lead back to their steps through `edit`, and
 * since the component observes the store, the recap follows the changed values.
 */
import { observer } from 'mobx-react-lite';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { useStores } from '@/shared/store/access';
import { toRequestEntry } from '../accountEntries';
import { AccountSummary } from '../components/AccountSummary';
import { AmountTile } from '../components/AmountTile';
import { MessageSummary } from '../components/MessageSummary';
import { ProxySummary } from '../components/ProxySummary';
import { RecapBlock } from '../components/RecapBlock';
import { RecapPage } from '../components/RecapPage';
import { showFailure } from '../components/showFailure';
import { useEditStep } from '../components/useEditStep';
import { useTunnelEvents } from '../components/useTunnelEvents';
import { ErrWeroTech } from '../services/errors';
import { useWeroRequestPayment } from './useWeroRequestPayment';

/** Recap of a request, before it is sent to the payer or shown as a QR code. */
export const WeroSummaryRequestScreen = observer(({ navigation }: ScreenProps<'WeroSummaryRequest'>) => {
  const { weroRequestStore: store } = useStores();
  const { transmitter: payer, beneficiary: receiver, amount, weroMessage } = store;
  const { trackClick } = useTunnelEvents(store);
  const edit = useEditStep(store);
  // `isLocked` goes to the blocks for the payer, the account and the message. The amount tile of a
  // QR code request does without it, because `ask` is not called on that path.
  const [ask, isLocked] = useWeroRequestPayment();

  const send = () => {
    trackClick('ClickWeroSummary', 'clic-sur-valider-la-demande');
    // Narrows the optional store values to what `ask` takes. The message is not checked, as a
    // request may go without one.
    if (payer && receiver && amount) {
      void ask({ receiver, payer, amount, weroMessage });
    }
  };
  const showCode = () => {
    trackClick('ClickWeroSummary', 'clic-sur-un-generer-qr-code');
    // An account is not enough here, it must also carry `idEpiMoyenPaiement`. The amount is a
    // string, so '' ends in the failure below while '0' would pass.
    if (receiver?.idEpiMoyenPaiement && amount) {
      const { idEpiMoyenPaiement } = receiver;
      navigation.navigate(Routes.WeroGeneratedQrCode, { idEpiMoyenPaiement, amount });
    } else {
      showFailure(new ErrWeroTech());
    }
  };
  // Serves both layouts: the amount is part of `ProxySummary` when there is a payer and has its
  // own tile when there is none.
  const editAmount = () => edit(Routes.WeroAmountRequest, 'modifier-montant');

  return (
    <RecapPage tunnel={store} {...(payer ? TO_A_PAYER : AS_A_CODE)} onPress={payer ? send : showCode}>
      {payer && amount && (
        <ProxySummary
          isRequest
          proxy={payer}
          amount={amount}
          isLocked={isLocked}
          onEditAmount={editAmount}
          onEditProxy={() => edit(Routes.WeroTransmitterContact, 'modifier-destinataire')}
        />
      )}
      {!payer && amount && (
        <RecapBlock title="Je demande par QR code Wero">
          <AmountTile amount={amount} isIncoming onPress={editAmount} />
        </RecapBlock>
      )}
      {receiver && (
        <AccountSummary
          title="Vers mon compte"
          account={toRequestEntry(receiver)}
          isLocked={isLocked}
          onEditAccount={() => edit(Routes.WeroBeneficiaryAccount, 'modifier-compte-beneficiaire')}
        />
      )}
      {payer && (
        <MessageSummary
          message={weroMessage}
          isLocked={isLocked}
          onEditMessage={() =>
            edit(Routes.WeroMessageRequest, weroMessage ? 'modifier-message' : 'ajouter-un-message')
          }
        />
      )}
    </RecapPage>
  );
});

/**
 * Spread into `RecapPage`, so the keys must keep the names of its props. `AS_A_CODE` needs the
 * same keys.
 */
const TO_A_PAYER = {
  button: 'Valider la demande',
  labels: { button: 'valider la demande', abandon: 'abandonner' },
};
const AS_A_CODE = {
  button: 'Afficher le QR code Wero',
  labels: { button: 'Afficher le QR code Wero', abandon: 'abandonner' },
};
