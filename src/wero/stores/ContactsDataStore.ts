import { RemoteData } from '@zq/core';
import { actionBound, makeObservable, observableRef } from 'mobx';

/** The contacts from whom the customer chooses, with what Wero knows of them. */
export class ContactsDataStore<Contact> {
  contactsData: RemoteData<readonly Contact[]> = RemoteData.initial();

  constructor() {
    makeObservable(this, {
      contactsData: observableRef,
      setContactsData: actionBound,
      reset: actionBound,
    });
  }

  setContactsData(contacts: RemoteData<readonly Contact[]>): void {
    this.contactsData = contacts;
  }

  reset(): void {
    this.contactsData = RemoteData.initial();
  }
}
