import { useState } from 'react';
import type { Question } from '@/shared/presence/useQuestion';
import type { WeroContact } from './contact';
import { toContacts, type ContactTunnel } from './contactTunnels';
import { CONTACT_NOT_ATTAINABLE } from './messages';
import { showRefusal } from './useContactList';

/** A search in Wero alone, for customers who keep their contacts to themselves: [search, whom it has found, forget]. */
export const useContactReachable = (tunnel: ContactTunnel, question: Question) => {
  const [item, setItem] = useState<WeroContact>();

  const onSearchEPI = async (proxy: string) => {
    const answer = await question.ask(proxy, () => tunnel.check(proxy));
    if (answer) {
      setItem(toContacts(tunnel, answer)[0]);
      showRefusal({ refuse: (found) => tunnel.refuse(found) && CONTACT_NOT_ATTAINABLE }, answer);
    }
  };

  /** What was found for one text must not stand under the next. */
  const forget = () => {
    question.drop();
    setItem(undefined);
  };

  return [onSearchEPI, item, forget] as const;
};
