import type { RemoteField } from '@zq/core';
import type { WeroContact } from '../contacts/contact';

export type ContactList = RemoteField<readonly WeroContact[]>;

/**
 * The people among whom the customer chooses: the phone's contacts, or whom a search has found. A step can be open
 * below the recap and once more above it, so each has a list of its own.
 */
export class ContactsDataStore {
  private readonly lists = new Set<ContactList>();

  /** Empties the list with the others, until the function that this gives is called. */
  keep = (list: ContactList): (() => void) => {
    this.lists.add(list);
    return () => void this.lists.delete(list);
  };

  reset(): void {
    this.lists.forEach((list) => list.reset());
  }
}
