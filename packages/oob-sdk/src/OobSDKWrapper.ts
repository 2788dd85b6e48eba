import { Deferred, Either, createSessionCheck, storage } from '@zq/core';
import {
  ZQDeviceInfo,
  crashlytics,
  oobSdk,
  type OOBSDKResponse,
  type OobProfile,
  type OobTransactionInfo,
} from '@zq/platform';
import { OobSdkReturnCode, OobSdkReturnLabel } from './returnCodes';
import { sequentializeMethodCalls } from './sequentializeMethodCalls';

const OobSDK = sequentializeMethodCalls(oobSdk);

type Check = {
  /** In milliseconds. */
  timestamp: number;
  response: OOBSDKResponse;
};

/**
 * Only access to the SDK that makes this phone the customer's authenticator. If the SDK refuses, the call
 * returns its answer and doesn't throw.
 */
export const OobSDKWrapper = {
  checkSDKExpirationTimeInMillis: 300_000,
  /** Result of the first check. Later checks don't replace it. Most other calls wait for it. */
  checkSDKDeferredData: new Deferred<Check>(),
  cache: new Map<'getProfiles', OOBSDKResponse>(),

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
    const response = await OobSDK.checkSDK().catch((error: Error) => {
      crashlytics.recordError(error, 'OobSDKWrapper#checkSDK');
      return FAILED_CHECK;
    });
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

  /** Returns the identifier of the customer's profile on this phone, or null without one. */
  getStoredSeaID: (): string | null => {
    // The identifier may belong to a customer who signed in here before. It stays stored for them, but nobody
    // else may see their operations.
    const owner = storage.User.getItem('seaIdOwner');
    return owner && owner !== storage.User.getItem('idStat') ? null : storage.User.getItem('seaId');
  },

  retrieveSeaID: async (): Promise<Either<OOBSDKResponse, string>> => {
    const answer = await OobSDKWrapper.retrieveSSEInfo(['seaId']);
    const found = isOK(answer) && answer.sdkDataResponseList?.find(({ key }) => key === 'seaId');
    return found ? Either.right(found.value) : Either.left(answer);
  },

  getProfiles: (): Promise<OOBSDKResponse> =>
    OobSDKWrapper.runSDKMethod(async () => {
      // `invalidateCache` creates a new cache. An answer that was requested before only fills the old one.
      const { cache } = OobSDKWrapper;
      const known = cache.get('getProfiles');
      if (known) {
        return known;
      }
      const answer = await OobSDK.getProfiles();
      if (STABLE_PROFILE_LISTS.includes(answer.sdkReturnCode)) {
        cache.set('getProfiles', answer);
      }
      return answer;
    }),

  getProfileById: async (seaId: string): Promise<Either<OOBSDKResponse, OobProfile>> => {
    const answer = await OobSDKWrapper.getProfiles();
    const profile = isOK(answer) && answer.sdkProfileList?.find((known) => known.seaId === seaId);
    return profile ? Either.right(profile) : Either.left(answer);
  },

  getCurrentProfile: async (): Promise<Either<OOBSDKResponse | null, OobProfile>> => {
    const seaId = OobSDKWrapper.getStoredSeaID();
    return seaId ? OobSDKWrapper.getProfileById(seaId) : Either.left(null);
  },

  isCurrentProfileActivated: (): Promise<boolean> =>
    OobSDKWrapper.isProfileActivated(OobSDKWrapper.getStoredSeaID()),

  isProfileActivated: async (seaId: string | null): Promise<boolean> => {
    try {
      const profile = seaId ? await OobSDKWrapper.getProfileById(seaId) : null;
      return profile !== null && Either.isRight(profile) && profile.right.status === 'ACTIVATED';
    } catch {
      // The sign-in calls this. If the SDK fails, the customer must still be able to sign in another way.
      return false;
    }
  },

  initActivation: async (): Promise<OOBSDKResponse> => {
    const isStillThere = createSessionCheck();
    const answer = await OobSDKWrapper.runSDKMethod(() => OobSDK.initActivation());
    if (isOK(answer)) {
      const seaId = await OobSDKWrapper.retrieveSeaID();
      if (Either.isRight(seaId) && isStillThere()) {
        storage.User.setItem('seaId', seaId.right);
        storage.User.removeItem('seaIdOwner');
      }
    }
    return answer;
  },

  pushTerminalNameActivationData: (name: string): Promise<OOBSDKResponse> =>
    OobSDKWrapper.runSDKMethod(() =>
      OobSDK.pushActivationData([
        { key: 'type', value: 'SEND_DATA' },
        { key: 'DEVICE_NAME', value: name },
      ]),
    ),

  pushActivationDataForCodeActivation: (code: string, token: string): Promise<OOBSDKResponse> =>
    OobSDK.pushActivationData([
      { key: 'type', value: 'CHECK_OTP' },
      { key: 'ACTIVATION_CODE', value: code },
      { key: 'JETON_CA', value: token },
    ]),

  activate: async (): Promise<OOBSDKResponse> => {
    OobSDKWrapper.invalidateCache();
    return OobSDKWrapper.runSDKMethod(() => OobSDK.activate());
  },

  getStatusActivation: (): Promise<OOBSDKResponse> => OobSDK.getStatusActivation(),

  cancelActivation: async (): Promise<void> => {
    const seaId = OobSDKWrapper.getStoredSeaID();
    await OobSDKWrapper.runSDKMethod(() => OobSDK.cancelActivation());
    forgetActivation(seaId);
  },

  deactivate: async (isForced: boolean): Promise<OOBSDKResponse> => {
    const seaId = OobSDKWrapper.getStoredSeaID();
    const answer = await OobSDKWrapper.runSDKMethod(() => OobSDK.deactivate(isForced));
    if (isOK(answer)) {
      forgetActivation(seaId);
    }
    OobSDKWrapper.invalidateCache();
    return answer;
  },

  setCurrentProfile: (seaId: string): Promise<OOBSDKResponse> => OobSDKWrapper.updateSSEInfo(null, seaId),

  updateSSEInfo: (terminalName: string | null, seaId: string): Promise<OOBSDKResponse> =>
    OobSDKWrapper.runSDKMethod(() => OobSDK.updateSSEInfo(terminalName, seaId)),

  retrieveSSEInfo: (keys: string[]): Promise<OOBSDKResponse> =>
    OobSDKWrapper.runSDKMethod(() => OobSDK.retrieveSSEInfo(keys)),

  /** Returns the manufacturer and model, as a name for the device until the customer chooses one. */
  getNomTerminal: async (): Promise<string> => {
    const { DEVICE_BRAND: manufacturer, DEVICE_MODEL: model } = ZQDeviceInfo;
    const name = model.toUpperCase();
    return model.startsWith(manufacturer) ? name : `${manufacturer} ${name}`;
  },

  getTransactions: async (statuses: string[]): Promise<Either<OOBSDKResponse, OobTransactionInfo[]>> => {
    const answer = await OobSDKWrapper.runSDKMethod(() => OobSDK.getTransactions(statuses));
    return isOK(answer)
      ? Either.right((answer.sdkTransactionInfosList ?? []).filter(isTold))
      : Either.left(answer);
  },

  getContexts: (transactionIds: string[]): Promise<OOBSDKResponse> =>
    OobSDKWrapper.runSDKMethod(() => OobSDK.getContexts(transactionIds)),

  accept: (contextIds: string[]): Promise<OOBSDKResponse> =>
    OobSDKWrapper.runSDKMethod(() => OobSDK.accept(contextIds)),

  refuse: (contextIds: string[]): Promise<OOBSDKResponse> =>
    OobSDKWrapper.runSDKMethod(() => OobSDK.refuse(contextIds)),

  notifyOOB: (type: 'UPDATE_PUSH_ID' | 'FRAUD', value: string): Promise<OOBSDKResponse> =>
    OobSDKWrapper.runSDKMethod(() => OobSDK.notifyOOB(type, value)),

  invalidateCache: (): void => {
    OobSDKWrapper.cache = new Map();
  },
};

const FAILED_CHECK: OOBSDKResponse = {
  sdkReturnCode: OobSdkReturnCode.ERROR_TECHNICAL,
  sdkReturnLabel: OobSdkReturnLabel.ERROR_TECHNICAL,
};

/** Codes of the answers that are cached: a list of profiles, or the answer that there is none. */
const STABLE_PROFILE_LISTS: string[] = [
  OobSdkReturnCode.OK,
  OobSdkReturnCode.ACTIVATION_REQUIRED,
  OobSdkReturnCode.NO_PROFILES,
];

const SUCCESSFUL_CHECKS: string[] = [
  OobSdkReturnCode.OK,
  OobSdkReturnCode.ACTIVATION_REQUIRED,
  OobSdkReturnCode.ERROR_REVOKED_STATUS,
];

/** False for an empty entry, which the list can contain. */
const isTold = (transaction: OobTransactionInfo | null): boolean => transaction !== null;

const isOK = ({ sdkReturnCode }: OOBSDKResponse) => sdkReturnCode === OobSdkReturnCode.OK;

const isCheckSDKRequired = ({ sdkReturnCode, sdkReturnLabel }: OOBSDKResponse) =>
  sdkReturnCode === OobSdkReturnCode.ERROR_TECHNICAL && sdkReturnLabel === OobSdkReturnLabel.SDK_INIT_FAILED;

const isCheckSDKResponseSuccess = ({ sdkReturnCode }: OOBSDKResponse) =>
  SUCCESSFUL_CHECKS.includes(sdkReturnCode);

/** Clears the stored activation, unless the next customer has come meanwhile with a profile of their own. */
const forgetActivation = (seaId: string | null) => {
  if (OobSDKWrapper.getStoredSeaID() !== seaId) {
    return;
  }
  storage.User.removeItem('oobActivationState');
  if (seaId) {
    storage.User.removeItem('seaId');
    storage.User.removeItem('seaIdOwner');
  }
};
