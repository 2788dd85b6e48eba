export type OobProfile = {
  seaId: string;
  /** Only an "ACTIVATED" profile can approve operations. */
  status: string;
};

export type OobAnswer = {
  /** "00" when all went well. */
  sdkReturnCode: string;
  sdkReturnLabel: string;
  sdkProfileList?: OobProfile[];
  sdkContextList?: { contextId: string }[];
};

/** Makes the phone the customer's authenticator: lists its profiles, and answers operations that wait for approval. */
export type OobSdk = {
  getProfiles: () => Promise<OobAnswer>;
  /** What there is to approve in these transactions. */
  getContexts: (transactionIds: string[]) => Promise<OobAnswer>;
  accept: (contextIds: string[]) => Promise<OobAnswer>;
  refuse: (contextIds: string[]) => Promise<OobAnswer>;
};
