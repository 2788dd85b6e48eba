import { Deferred, Either, createSessionCheck, createTurns } from '@zq/core';
import {
  ZQDeviceInfo,
  crashlytics,
  oobSdk,
  type OOBSDKResponse,
  type OobProfile,
  type OobTransactionInfo,
} from '@zq/platform';
import {
  completeActivation,
  forgetActivation,
  getOwnerSeaID,
  getStoredSeaID,
  keepActivation,
} from './registration';
import { OobSdkReturnCode, OobSdkReturnLabel } from './returnCodes';
import { sequentializeMethodCalls } from './sequentializeMethodCalls';

const OobSDK = sequentializeMethodCalls(oobSdk);

/** Name and time limit of the SDK, for `inTime`. The first answer can need the network. */
export const oobModule = { name: 'The SDK of the Vigilo', limitInMs: 30_000 };

type Check = {
  /** In milliseconds. */
  timestamp: number;
  response: OOBSDKResponse;
};

type Cache = {
  getProfiles?: OOBSDKResponse;
  /**
   * Last list of profiles, for the time in which the SDK fails. `expireCache` passes this record on, so that an answer
   * under way still reaches it. `invalidateCache` begins a new one.
   */
  known: { profiles?: OOBSDKResponse };
};

/**
 * Only access to the SDK that makes this phone the customer's authenticator. If the SDK refuses, the call
 * returns its answer and doesn't throw.
 */
export const OobSDKWrapper = {
  checkSDKExpirationTimeInMillis: 300_000,
  /** Result of the first check. Later checks don't replace it. Most other calls wait for it. */
  checkSDKDeferredData: new Deferred<Check>(),
  cache: { known: {} } as Cache,

  /** Sets the headers of the SDK's requests, then checks the SDK. Runs once, at the start. */
  init: async (userAgent: string, acceptLanguage: string): Promise<void> => {
    const headers = {
      Accept: '*/*',
      'User-Agent': userAgent,
      'Content-Type': 'application/x-www-form-urlencoded',
      'Accept-Language': acceptLanguage,
    };
    OobSDK.setHeaders(Object.entries(headers).map(([key, value]) => ({ key, value }))).catch((error: Error) =>
      crashlytics.recordError(error, 'OobSDKWrapper#init'),
    );
    await OobSDKWrapper.checkSDK();
  },

  /** Checks the SDK. A failed call counts as a refusal, because other calls would otherwise wait for ever. */
  checkSDK: async (): Promise<OOBSDKResponse> => {
    const check = () => {
      // A check starts the SDK again, perhaps with another profile.
      current = null;
      return OobSDK.checkSDK();
    };
    const response = await inTurn(check).catch(toRefusal('checkSDK'));
    OobSDKWrapper.checkSDKDeferredData.resolve({ timestamp: Date.now(), response });
    return response;
  },

  /** Returns the result of the first check, or null if it is too old. */
  getLastCheckSDKResponse: async (): Promise<OOBSDKResponse | null> => {
    const { timestamp, response } = await OobSDKWrapper.checkSDKDeferredData.promise;
    return timestamp + OobSDKWrapper.checkSDKExpirationTimeInMillis < Date.now() ? null : response;
  },

  /**
   * Runs a call once the SDK has been checked. If the SDK asks for a new check, runs the call again after it.
   */
  runSDKMethod: async (call: () => Promise<OOBSDKResponse>): Promise<OOBSDKResponse> => {
    await OobSDKWrapper.getLastCheckSDKResponse();
    const first = await call();
    const isRepeated = isCheckSDKRequired(first) && isCheckSDKResponseSuccess(await OobSDKWrapper.checkSDK());
    const answer = isRepeated ? await call() : first;
    if (answer.sdkReturnCode === OobSdkReturnCode.ERROR_REVOKED_STATUS) {
      // The cached profile still looks active, so the customer could not activate the phone again.
      OobSDKWrapper.invalidateCache();
    }
    return answer;
  },

  getStoredSeaID,

  /** Returns the identifier of the SDK's current profile. Only a call that has its turn may ask. */
  retrieveSeaID: async (): Promise<Either<OOBSDKResponse, string>> => {
    const answer = await OobSDK.retrieveSSEInfo(['seaId']);
    const found = isOK(answer) && answer.sdkDataResponseList?.find(({ key }) => key === 'seaId');
    return found ? Either.right(found.value) : Either.left(answer);
  },

  /**
   * Returns the profiles on this phone. While the SDK fails, returns its last answer. Otherwise, customers without
   * a network would read that their phone isn't active, and replace its activation.
   */
  getProfiles: async (): Promise<OOBSDKResponse> => orLastKnown(await readProfiles()),

  getProfileById: async (seaId: string): Promise<Either<OOBSDKResponse, OobProfile>> =>
    findProfile(await OobSDKWrapper.getProfiles(), seaId),

  getCurrentProfile: async (): Promise<Either<OOBSDKResponse | null, OobProfile>> => {
    const seaId = getStoredSeaID();
    return seaId ? OobSDKWrapper.getProfileById(seaId) : Either.left(null);
  },

  isCurrentProfileActivated: async (): Promise<boolean> => {
    const profile = await OobSDKWrapper.getCurrentProfile();
    return Either.isRight(profile) && isActivated(profile.right);
  },

  /**
   * True if a customer can approve their sign-in now. Unlike `isCurrentProfileActivated`, this is false while the
   * SDK fails, so that they can sign in another way.
   */
  canApproveSignIn: async (seaId: string | null): Promise<boolean> =>
    seaId !== null && isActiveIn(await readProfiles(), seaId),

  /**
   * Asks the SDK again whether this phone is active, because a new activation would replace the present one.
   * Returns the SDK's answer on the left if that can't be known now. Without a network, the last list of profiles
   * can be older than an activation, so it only counts if the phone was active.
   */
  confirmActivation: async (): Promise<Either<OOBSDKResponse, boolean>> => {
    OobSDKWrapper.expireCache();
    const seaId = getStoredSeaID();
    const answer = await readProfiles();
    const isActive = seaId !== null && isActiveIn(orLastKnown(answer), seaId);
    return !isActive && UNREACHABLE.includes(answer.sdkReturnCode)
      ? Either.left(answer)
      : Either.right(isActive);
  },

  initActivation: (): Promise<OOBSDKResponse> => {
    const isCustomerThere = createSessionCheck();
    const begin = async () => {
      current = null;
      const answer = await OobSDK.initActivation();
      if (isOK(answer)) {
        const seaId = await OobSDKWrapper.retrieveSeaID();
        current = Either.isRight(seaId) ? seaId.right : null;
        if (current && isCustomerThere()) {
          keepActivation(current);
        }
      }
      return answer;
    };
    return OobSDKWrapper.runSDKMethod(() => inTurn(begin));
  },

  pushTerminalNameActivationData: (name: string): Promise<OOBSDKResponse> =>
    runForCustomer(() =>
      OobSDK.pushActivationData([
        { key: 'type', value: 'SEND_DATA' },
        { key: 'DEVICE_NAME', value: name },
      ]),
    ),

  pushActivationDataForCodeActivation: (code: string, token: string): Promise<OOBSDKResponse> =>
    callFor(getStoredSeaID(), () =>
      OobSDK.pushActivationData([
        { key: 'type', value: 'CHECK_OTP' },
        { key: 'ACTIVATION_CODE', value: code },
        { key: 'JETON_CA', value: token },
      ]),
    ),

  activate: async (): Promise<OOBSDKResponse> => {
    OobSDKWrapper.invalidateCache();
    return runForCustomer(() => OobSDK.activate());
  },

  getStatusActivation: async (): Promise<OOBSDKResponse> => {
    const seaId = getStoredSeaID();
    const answer = await callFor(seaId, () => OobSDK.getStatusActivation());
    if (isOK(answer) && answer.sdkDataResponseList?.[0]?.value === '100') {
      completeActivation(seaId);
    }
    return answer;
  },

  cancelActivation: (): Promise<void> =>
    endActivation((seaId) => removeProfile(seaId, () => OobSDK.cancelActivation())),

  /**
   * Removes an activation that has failed. The SDK can only cancel it if it hasn't gone too far, and must
   * otherwise deactivate the phone.
   */
  abandonActivation: (): Promise<void> =>
    endActivation(async (seaId) => {
      await Promise.allSettled([removeProfile(seaId, () => OobSDK.cancelActivation())]);
      await Promise.allSettled([removeProfile(seaId, () => OobSDK.deactivate(true))]);
    }),

  deactivate: async (isForced: boolean): Promise<OOBSDKResponse> => {
    const seaId = getStoredSeaID();
    const answer = await removeProfile(seaId, () => OobSDK.deactivate(isForced));
    if (isOK(answer) || (seaId && (await isGone(seaId)))) {
      forgetActivation(seaId);
    }
    return answer;
  },

  setCurrentProfile: (seaId: string): Promise<OOBSDKResponse> => OobSDKWrapper.updateSSEInfo(null, seaId),

  updateSSEInfo: (terminalName: string | null, seaId: string): Promise<OOBSDKResponse> =>
    OobSDKWrapper.runSDKMethod(() =>
      inTurn(() =>
        terminalName === null ? requestProfile(seaId) : OobSDK.updateSSEInfo(terminalName, seaId),
      ),
    ),

  retrieveSSEInfo: (keys: string[]): Promise<OOBSDKResponse> =>
    runForCustomer(() => OobSDK.retrieveSSEInfo(keys)),

  /** Returns facts about the SDK's installation. They belong to no profile. */
  retrieveTerminalInformation: (): Promise<OOBSDKResponse> =>
    OobSDKWrapper.runSDKMethod(() => OobSDK.retrieveSSEInfo(['seaTerminalInformation'])),

  /** Returns the manufacturer and model, as a name for the device until the customer chooses one. */
  getNomTerminal: async (): Promise<string> => {
    const { DEVICE_BRAND: manufacturer, DEVICE_MODEL: model } = ZQDeviceInfo;
    const name = model.toUpperCase();
    return model.startsWith(manufacturer) ? name : `${manufacturer} ${name}`;
  },

  getTransactions: async (statuses: string[]): Promise<Either<OOBSDKResponse, OobTransactionInfo[]>> => {
    const answer = await runForOwner(() => OobSDK.getTransactions(statuses));
    return isOK(answer)
      ? Either.right((answer.sdkTransactionInfosList ?? []).filter(isTold))
      : Either.left(answer);
  },

  getContexts: (transactionIds: string[]): Promise<OOBSDKResponse> =>
    runForOwner(() => OobSDK.getContexts(transactionIds)),

  accept: (contextIds: string[]): Promise<OOBSDKResponse> => runForOwner(() => OobSDK.accept(contextIds)),

  refuse: (contextIds: string[]): Promise<OOBSDKResponse> => runForOwner(() => OobSDK.refuse(contextIds)),

  notifyOOB: (type: 'UPDATE_PUSH_ID' | 'FRAUD', value: string): Promise<OOBSDKResponse> =>
    runForOwner(() => OobSDK.notifyOOB(type, value)),

  /** Makes the next call ask the SDK again. Its last answer only counts if the SDK fails then. */
  expireCache: (): void => {
    OobSDKWrapper.cache = { known: OobSDKWrapper.cache.known };
  },

  /** Forgets the profiles. If the SDK then fails, the phone counts as not activated. */
  invalidateCache: (): void => {
    OobSDKWrapper.cache = { known: {} };
  },
};

/** Returns a function that records the failure of a call, and returns a refusal instead. */
const toRefusal =
  (call: string) =>
  (error: Error): OOBSDKResponse => {
    crashlytics.recordError(error, `OobSDKWrapper#${call}`);
    return {
      sdkReturnCode: OobSdkReturnCode.ERROR_TECHNICAL,
      sdkReturnLabel: OobSdkReturnLabel.ERROR_TECHNICAL,
    };
  };

const NO_PROFILE: OOBSDKResponse = {
  sdkReturnCode: OobSdkReturnCode.NO_PROFILES,
  sdkReturnLabel: OobSdkReturnLabel.NO_PROFILES,
};

/** Codes of the answers that are cached: a list of profiles, or the answer that there is none. */
const STABLE_PROFILE_LISTS: string[] = [
  OobSdkReturnCode.OK,
  OobSdkReturnCode.ACTIVATION_REQUIRED,
  OobSdkReturnCode.NO_PROFILES,
];

/** Codes with which the SDK says that it can't reach its server. */
const UNREACHABLE: string[] = [
  OobSdkReturnCode.ERROR_NETWORK,
  OobSdkReturnCode.ERROR_SERVER_MAINTENANCE,
  OobSdkReturnCode.ERROR_TIMEOUT,
];

/** Codes with which the SDK says nothing about the profiles. A technical error can also mean an unreadable one. */
const PASSING_FAILURES: string[] = [...UNREACHABLE, OobSdkReturnCode.ERROR_TECHNICAL];

const SUCCESSFUL_CHECKS: string[] = [
  OobSdkReturnCode.OK,
  OobSdkReturnCode.ACTIVATION_REQUIRED,
  OobSdkReturnCode.ERROR_REVOKED_STATUS,
];

/** False for an empty entry, which the list can contain. */
const isTold = (transaction: OobTransactionInfo | null): boolean => transaction !== null;

const isActivated = ({ status }: OobProfile): boolean => status === 'ACTIVATED';

const isOK = ({ sdkReturnCode }: OOBSDKResponse) => sdkReturnCode === OobSdkReturnCode.OK;

const isCheckSDKRequired = ({ sdkReturnCode, sdkReturnLabel }: OOBSDKResponse) =>
  sdkReturnCode === OobSdkReturnCode.ERROR_TECHNICAL && sdkReturnLabel === OobSdkReturnLabel.SDK_INIT_FAILED;

const isCheckSDKResponseSuccess = ({ sdkReturnCode }: OOBSDKResponse) =>
  SUCCESSFUL_CHECKS.includes(sdkReturnCode);

/**
 * Returns the cached profiles, or else asks the SDK. If the customer has begun to activate the phone, and their
 * profile is active now, they become its owner in the storage.
 */
const readProfiles = (): Promise<OOBSDKResponse> =>
  OobSDKWrapper.runSDKMethod(async () => {
    // `expireCache` and `invalidateCache` create a new cache. An answer that was requested before only fills the
    // old one.
    const { cache } = OobSDKWrapper;
    if (cache.getProfiles) {
      return cache.getProfiles;
    }
    const answer = await inTurn(() => OobSDK.getProfiles());
    if (STABLE_PROFILE_LISTS.includes(answer.sdkReturnCode)) {
      cache.getProfiles = answer;
      cache.known.profiles = answer;
    }
    // The program may have ended just before it could read that an activation was complete.
    answer.sdkProfileList?.filter(isActivated).forEach(({ seaId }) => completeActivation(seaId));
    return answer;
  }).catch(toRefusal('readProfiles'));

/** Returns the last list of profiles in place of an answer that says nothing about them. */
const orLastKnown = (answer: OOBSDKResponse): OOBSDKResponse =>
  (PASSING_FAILURES.includes(answer.sdkReturnCode) && OobSDKWrapper.cache.known.profiles) || answer;

const findProfile = (answer: OOBSDKResponse, seaId: string): Either<OOBSDKResponse, OobProfile> => {
  const profile = isOK(answer) && answer.sdkProfileList?.find((known) => known.seaId === seaId);
  return profile ? Either.right(profile) : Either.left(answer);
};

/** True if a list of profiles names this one as active. */
const isActiveIn = (answer: OOBSDKResponse, seaId: string): boolean => {
  const profile = findProfile(answer, seaId);
  return Either.isRight(profile) && isActivated(profile.right);
};

/** Ends an activation with `remove`. If another customer approves with this phone, they still can. */
const endActivation = async (remove: (seaId: string | null) => Promise<unknown>): Promise<void> => {
  const seaId = getStoredSeaID();
  await remove(seaId);
  forgetActivation(seaId);
};

/** Removes a profile from the phone with `remove`, which cancels its activation or deactivates it. */
const removeProfile = async (
  seaId: string | null,
  remove: () => Promise<OOBSDKResponse>,
): Promise<OOBSDKResponse> => {
  const answer = await runFor(seaId, async () => {
    try {
      return await remove();
    } finally {
      // The SDK may go on with another customer's profile.
      current = null;
    }
  });
  if (isOK(answer)) {
    OobSDKWrapper.invalidateCache();
  } else {
    // Without a network, the profile stays, and the phone must not count as deactivated.
    OobSDKWrapper.expireCache();
  }
  return answer;
};

/** True if the SDK lists its profiles, and this one isn't among them. The bank may have deleted it. */
const isGone = async (seaId: string): Promise<boolean> => {
  const profile = await OobSDKWrapper.getProfileById(seaId);
  return Either.isLeft(profile) && STABLE_PROFILE_LISTS.includes(profile.left.sdkReturnCode);
};

/**
 * Runs one piece of work with the SDK after the other. Another profile could otherwise become the current one
 * between the calls of a piece.
 */
const inTurn = createTurns();

/** Profile that the SDK has named as its current one, or null if the SDK may have changed it since. */
let current: string | null = null;

/**
 * Calls the SDK for one profile. The SDK applies each call to its current profile, which can be another
 * customer's. Returns a refusal if that can't be ruled out.
 */
const callFor = (seaId: string | null, call: () => Promise<OOBSDKResponse>): Promise<OOBSDKResponse> =>
  inTurn(async () => {
    const refusal = seaId ? await choose(seaId) : NO_PROFILE;
    return refusal ?? call();
  });

/** Makes a profile the SDK's current one. Returns a refusal if the SDK may still use another customer's. */
const choose = async (seaId: string): Promise<OOBSDKResponse | undefined> => {
  if (current !== seaId) {
    await askForCurrent();
  }
  if (current === seaId) {
    return undefined;
  }
  await requestProfile(seaId).catch(toRefusal('choose'));
  const named = await askForCurrent();
  if (Either.isRight(named)) {
    return named.right === seaId ? undefined : NO_PROFILE;
  }
  if (await isOnlyProfile(seaId)) {
    return undefined;
  }
  return MISLEADING_CODES.includes(named.left.sdkReturnCode) ? NO_PROFILE : named.left;
};

/** Asks the SDK to change its profile. An answer of the SDK doesn't prove the change. */
const requestProfile = (seaId: string): Promise<OOBSDKResponse> => {
  current = null;
  return OobSDK.updateSSEInfo(null, seaId);
};

/** Asks the SDK for its current profile, and remembers it in `current`. */
const askForCurrent = async (): Promise<Either<OOBSDKResponse, string>> => {
  const named = await OobSDKWrapper.retrieveSeaID().catch((error: Error) =>
    Either.left(toRefusal('askForCurrent')(error)),
  );
  current = Either.isRight(named) ? named.right : null;
  return named;
};

/**
 * Codes that must not reach the customer if the SDK returns them instead of its profile. A success would count
 * as the answer to the customer's own call. A revocation may concern another customer's profile.
 */
const MISLEADING_CODES: string[] = [OobSdkReturnCode.OK, OobSdkReturnCode.ERROR_REVOKED_STATUS];

/** True if the SDK lists this profile and no other. */
const isOnlyProfile = async (seaId: string): Promise<boolean> => {
  const { sdkReturnCode, sdkProfileList = [] } = await OobSDK.getProfiles();
  return (
    STABLE_PROFILE_LISTS.includes(sdkReturnCode) &&
    sdkProfileList.length > 0 &&
    sdkProfileList.every((known) => known.seaId === seaId)
  );
};

/** Calls the SDK for one profile, as `callFor`, once the SDK has been checked. */
const runFor: typeof callFor = (seaId, call) => OobSDKWrapper.runSDKMethod(() => callFor(seaId, call));

/** Runs a call for the customer who signed in last, such as a step of their activation. */
const runForCustomer = (call: () => Promise<OOBSDKResponse>): Promise<OOBSDKResponse> =>
  runFor(getStoredSeaID(), call);

/** Runs a call for the customer who approves with this phone, even if another one signed in last. */
const runForOwner = (call: () => Promise<OOBSDKResponse>): Promise<OOBSDKResponse> =>
  runFor(getOwnerSeaID(), call);
