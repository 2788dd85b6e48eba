/*
 * Calls `useContactList` outside the gate, so the hook runs even while `RequestGate` shows a
 * refusal or a failure. `ContactStep` then gets the same question and source once the gate renders
 * its child.
 */
import { useQuestion } from '@/shared/presence/useQuestion';
import { ContactStep } from '../contacts/ContactStep';
import { payerTunnel } from '../contacts/contactTunnels';
import { useContactList } from '../contacts/useContactList';
import { RequestGate } from './RequestGate';

/** Step in which the customer chooses whom to ask for money. */
export const WeroContactRequestScreen = () => {
  const question = useQuestion();
  const source = useContactList(payerTunnel, question);
  return (
    <RequestGate title={payerTunnel.title} retryLabel="J'ai compris">
      <ContactStep tunnel={payerTunnel} question={question} source={source} />
    </RequestGate>
  );
};
