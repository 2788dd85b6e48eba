/** Person or company in the phone's contacts. Numbers and addresses are as they were typed there. */
export type PhoneContact = {
  recordID: string;
  displayName: string;
  givenName: string;
  middleName: string;
  familyName: string;
  /** Name of a company. Empty for a person. */
  backTitle: string;
  thumbnailPath: string;
  phoneNumbers: readonly { label: string; number: string }[];
  emailAddresses: readonly { email: string }[];
};
