import { Either, RemoteField, rememberCustomer, type RemoteData } from '@zq/core';
import { fetchContact, type ContactFile } from './contactFile';

/** The contact file: fetched once in each run of the program, whoever signs in meanwhile. */
export class ContactStore {
  private readonly file = new RemoteField<ContactFile>();

  get contactList(): RemoteData<ContactFile> {
    return this.file.data;
  }

  loadContact = async (): Promise<void> => {
    const isCustomerThere = rememberCustomer();
    const outcome = await this.file.load(fetchContact);
    if (Either.isLeft(outcome) && !isCustomerThere()) {
      // Given up with all that was under way for a customer who left: the bank has refused nothing.
      this.file.reset();
    }
  };
}
