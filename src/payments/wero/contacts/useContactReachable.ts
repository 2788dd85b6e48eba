import { useState } from 'react';
import type { Question } from '@/shared/presence/useQuestion';
import type { WeroContact } from './contact';
import { toContacts, type ContactTunnel } from './contactTunnels';
import { CONTACT_NOT_ATTAINABLE } from './messages';
import { showRefusal } from './useContactList';

/**
 * Returns `[search, found, forget]` for customers who give no access to their contacts. They can only search
 * in Wero.
 */
export const useContactReachable = (tunnel: ContactTunnel, question: Question) => {
  const [item, setItem] = useState<WeroContact>();

  const onSearchEPI = async (proxy: string) => {
    const answer = await question.ask(proxy, () => tunnel.check(proxy));
    if (answer) {
      setItem(toContacts(tunnel, answer)[0]);
      showRefusal({ refuse: (found) => tunnel.refuse(found) && CONTACT_NOT_ATTAINABLE }, answer);
    }
  };

  /** Removes the person found, because the customer is typing another text. */
  const forget = () => {
    question.drop();
    setItem(undefined);
  };

  return [onSearchEPI, item, forget] as const;
};
