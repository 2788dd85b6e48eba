import { Either, RemoteField, createSessionCheck, type RemoteData } from '@zq/core';
import { fetchContact, type ContactFile } from './contactFile';

/**
 * Contact file of the bank. It is loaded once while the program runs. The file that was loaded first stays, even
 * if the next customer belongs to the tier with the other file.
 */
export class ContactStore {
  private readonly file = new RemoteField<ContactFile>();

  get contactList(): RemoteData<ContactFile> {
    return this.file.data;
  }

  loadContact = async (): Promise<void> => {
    const isCustomerThere = createSessionCheck();
    const outcome = await this.file.load(fetchContact);
    if (Either.isLeft(outcome) && !isCustomerThere()) {
      // The end of the session has cancelled the request. This is no failure, so the next customer can load
      // the file.
      this.file.reset();
    }
  };
}
