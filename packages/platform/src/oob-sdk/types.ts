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
  /** Sent with everything that the SDK asks the out-of-band server. */
  setHeaders: (headers: { key: string; value: string }[]) => Promise<OobAnswer>;
  /** Makes the SDK ready for what follows. */
  checkSDK: () => Promise<OobAnswer>;
  /** Without a name, only makes the profile the current one. */
  updateSSEInfo: (terminalName: string | null, seaId: string) => Promise<OobAnswer>;
  getProfiles: () => Promise<OobAnswer>;
  /** What there is to approve in these transactions. */
  getContexts: (transactionIds: string[]) => Promise<OobAnswer>;
  accept: (contextIds: string[]) => Promise<OobAnswer>;
  refuse: (contextIds: string[]) => Promise<OobAnswer>;
};
