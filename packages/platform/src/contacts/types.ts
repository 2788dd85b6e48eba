/** A person in the phone's contacts, with numbers and addresses as they were typed there. */
export type PhoneContact = {
  recordID: string;
  displayName: string;
  givenName: string;
  middleName: string;
  familyName: string;
  /** Stands before the name; for a company, which has no other name, it is all. */
  backTitle: string;
  thumbnailPath: string;
  phoneNumbers: readonly { label: string; number: string }[];
  emailAddresses: readonly { email: string }[];
};
