/*
 * Connects the shared contact step to the payment side: the same question object feeds both the
 * contact list and the step that displays it.
 */
import { useQuestion } from '@/shared/presence/useQuestion';
import { ContactStep } from '../contacts/ContactStep';
import { payeeTunnel } from '../contacts/contactTunnels';
import { useContactList } from '../contacts/useContactList';

/** Step in which the customer chooses whom to pay. */
export const WeroContactScreen = () => {
  const question = useQuestion();
  const source = useContactList(payeeTunnel, question);
  return <ContactStep tunnel={payeeTunnel} question={question} source={source} />;
};
