import { Either, RemoteField, createSessionCheck, type RemoteData } from '@zq/core';
import { fetchContact, getContactFileName, type ContactFile, type ContactFileName } from './contactFile';

/**
 * Contact files of the bank. Each is loaded once while the program runs, even if the customer changes. The
 * next customer can have another file.
 */
export class ContactStore {
  private readonly files: Record<ContactFileName, RemoteField<ContactFile>> = {
    APPV3_Nouscontacter_Horaires: new RemoteField(),
    APPV3_Nouscontacter_Horaires_pad: new RemoteField(),
  };

  /** File for the present customer. */
  get contactList(): RemoteData<ContactFile> {
    return this.files[getContactFileName()].data;
  }

  loadContact = async (): Promise<void> => {
    const isCustomerThere = createSessionCheck();
    const name = getContactFileName();
    const file = this.files[name];
    const outcome = await file.load(() => fetchContact(name));
    if (Either.isLeft(outcome) && !isCustomerThere()) {
      // The end of the session has cancelled the request. This is no failure, so the next customer can load
      // the file.
      file.reset();
    }
  };
}
