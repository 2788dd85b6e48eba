import type { RemoteField } from '@zq/core';
import type { WeroContact } from '../contacts/contact';

export type ContactList = RemoteField<readonly WeroContact[]>;

/**
 * Contacts that the open steps show. The same step can be open below the recap and again above it, so each
 * has its own list.
 */
export class ContactsDataStore {
  private readonly lists = new Set<ContactList>();

  /** Adds a list to those that `reset` empties. Returns a function that removes it again. */
  keep = (list: ContactList): (() => void) => {
    this.lists.add(list);
    return () => void this.lists.delete(list);
  };

  reset(): void {
    this.lists.forEach((list) => list.reset());
  }
}
