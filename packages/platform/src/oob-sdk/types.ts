/** A customer's profile on this device. */
export type OobProfile = {
  seaId: string;
  /** Only an "ACTIVATED" profile can approve operations; "WAITING_CA" waits for its activation code. */
  status: string;
  /** How many operations wait for it; nothing means none. */
  nbPendingTrs?: string | number;
};

/** A named text of an operation. */
export type OobMetaContext = { Key: string; Value: string };

/** An operation as a list shows it. */
export type OobTransactionInfo = {
  transactionId: string;
  transactionTitle: string;
  transactionType: string;
  transactionStatus: string;
  /** "2024-03-05T14:07Z" */
  transactionDate: string;
  sdkMetaContextList?: OobMetaContext[] | null;
};

/** All that the customer has to know before they approve an operation. */
export type OobContext = {
  /** Its description: HTML in UTF-8, as Base64. */
  context: string;
  /** What an approval, a refusal and the report of a fraud name. */
  contextId: string;
  transactionType: string;
  transactionDate: string;
  sdkMetaContextList?: OobMetaContext[] | null;
};

/** What the SDK says of its installation here. */
export type SeaTerminalInformation = {
  appName: string;
  /** "5.1" */
  sdkVersion: string;
  [name: string]: unknown;
};

/** How the SDK answers, whatever it was asked. */
export type OOBSDKResponse = {
  /** "00" when all went well. */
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

/** Makes the phone the customer's authenticator: enrols it, and answers operations that wait for approval. */
export type OobSdk = {
  /** Sent with everything that the SDK asks the out-of-band server. */
  setHeaders: Ask<[headers: OobData[]]>;
  /** Makes the SDK ready for what follows. */
  checkSDK: Ask;
  /** Begins an activation, with a profile of its own. */
  initActivation: Ask;
  /** Either the device's name, or the activation code with the bank's token. */
  pushActivationData: Ask<[data: OobData[]]>;
  activate: Ask;
  /** How far the activation is, in per cent. */
  getStatusActivation: Ask;
  cancelActivation: Ask;
  deactivate: Ask<[isForced: boolean]>;
  retrieveSSEInfo: Ask<[keys: string[]]>;
  /** Without a name, only makes the profile the current one. */
  updateSSEInfo: Ask<[terminalName: string | null, seaId: string]>;
  getProfiles: Ask;
  getTransactions: Ask<[statuses: string[]]>;
  /** What there is to approve in these transactions. */
  getContexts: Ask<[transactionIds: string[]]>;
  accept: Ask<[contextIds: string[]]>;
  refuse: Ask<[contextIds: string[]]>;
  /** Tells the server a new address for pushes, or a fraud. */
  notifyOOB: Ask<[type: string, value: string]>;
};
