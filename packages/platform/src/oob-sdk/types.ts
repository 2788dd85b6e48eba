/** Profile of a customer on this device. */
export type OobProfile = {
  seaId: string;
  /** "ACTIVATED": the profile can approve operations. "WAITING_CA": it still needs its activation code. */
  status: string;
  /** Number of operations that wait for approval. Missing if there are none. */
  nbPendingTrs?: string | number;
};

/** Named text about an operation, such as a line of its description. */
export type OobMetaContext = { Key: string; Value: string };

/** Operation as it appears in a list. */
export type OobTransactionInfo = {
  transactionId: string;
  transactionTitle: string;
  transactionType: string;
  transactionStatus: string;
  /** For example "2024-03-05T14:07Z". */
  transactionDate: string;
  sdkMetaContextList?: OobMetaContext[] | null;
};

/** Everything that the customer needs to know before approving an operation. */
export type OobContext = {
  /** Description of the operation: HTML in UTF-8, as Base64. */
  context: string;
  /** Identifies the operation when it is approved, refused or reported as a fraud. */
  contextId: string;
  transactionType: string;
  transactionDate: string;
  sdkMetaContextList?: OobMetaContext[] | null;
};

/** Facts about the SDK on this device. */
export type SeaTerminalInformation = {
  appName: string;
  /** For example "5.1". */
  sdkVersion: string;
  [name: string]: unknown;
};

/** Answer of the SDK, whatever the question. */
export type OOBSDKResponse = {
  /** "00" if the call succeeded. */
  sdkReturnCode: string;
  sdkReturnLabel: string;
  sdkDataResponseList?: OobData[];
  sdkProfileList?: OobProfile[];
  sdkTransactionInfosList?: OobTransactionInfo[];
  sdkContextList?: OobContext[];
  seaTerminalInformation?: SeaTerminalInformation;
};

export type OobData = { key: string; value: string };

type Ask<Values extends unknown[] = []> = (...values: Values) => Promise<OOBSDKResponse>;

/**
 * SDK that makes the phone the customer's authenticator. It enrols the phone and answers operations that wait
 * for approval.
 */
export type OobSdk = {
  /** Sets the headers of all requests to the out-of-band server. */
  setHeaders: Ask<[headers: OobData[]]>;
  /** Prepares the SDK for the other calls. */
  checkSDK: Ask;
  /** Starts an activation and creates a profile for it. */
  initActivation: Ask;
  /** Sends either the name of the device, or the activation code with the bank's token. */
  pushActivationData: Ask<[data: OobData[]]>;
  activate: Ask;
  /** Returns the progress of the activation, in per cent. */
  getStatusActivation: Ask;
  cancelActivation: Ask;
  deactivate: Ask<[isForced: boolean]>;
  retrieveSSEInfo: Ask<[keys: string[]]>;
  /** Renames a profile. If the name is null, makes the profile the current one instead. */
  updateSSEInfo: Ask<[terminalName: string | null, seaId: string]>;
  getProfiles: Ask;
  getTransactions: Ask<[statuses: string[]]>;
  /** Returns what there is to approve in these transactions. */
  getContexts: Ask<[transactionIds: string[]]>;
  accept: Ask<[contextIds: string[]]>;
  refuse: Ask<[contextIds: string[]]>;
  /** Reports a new push address or a fraud to the server. */
  notifyOOB: Ask<[type: string, value: string]>;
};
