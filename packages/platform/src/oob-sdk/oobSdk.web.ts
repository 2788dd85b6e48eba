import { openKeyValueStore } from '../key-value-store/keyValueStore';
import { received } from '../received';
import type { OOBSDKResponse, OobData, OobProfile, OobSdk } from './types';

const DONE = { sdkReturnCode: '00', sdkReturnLabel: 'OK' };
const LOST = { sdkReturnCode: '10', sdkReturnLabel: 'PROFILES_CLEARED' };
const NO_PROFILE = { sdkReturnCode: '16', sdkReturnLabel: 'NO_PROFILES' };
const OFFLINE = { sdkReturnCode: '91', sdkReturnLabel: 'ERROR_NETWORK' };
const FAILED = { sdkReturnCode: '99', sdkReturnLabel: 'ERROR_TECHNICAL' };

/** Headers of every request, except `User-Agent`, which the browser sets itself. */
let headers: [string, string][] = [];

/**
 * Turns a browser into the phone with which a customer approves operations. The browser only stores the
 * identifiers of its profiles. The sandbox bank's out-of-band server knows everything else.
 */
export const oobSdk: OobSdk = {
  setHeaders: async (given) => {
    headers = given.filter(({ key }) => key !== 'User-Agent').map(({ key, value }) => [key, value]);
    return DONE;
  },
  checkSDK: async () => {
    const stored = profiles.read();
    if (stored.length === 0) {
      return DONE;
    }
    const answer = await ask('profiles', { seaIds: stored });
    const known = answer.sdkProfileList?.map(({ seaId }) => seaId);
    if (!known || known.length === stored.length) {
      return answer;
    }
    profiles.write(stored.filter((seaId) => known.includes(seaId)));
    return LOST;
  },
  initActivation: async () => {
    const answer = await ask('enrol');
    const seaId = answer.sdkDataResponseList?.[0]?.value;
    if (seaId) {
      profiles.write([...profiles.read(), seaId]);
      store.set('current', seaId);
    }
    return answer;
  },
  pushActivationData: async (data) => askForCurrent('activationData', asRecord(data)),
  activate: async () => askForCurrent('activate'),
  getStatusActivation: async () => askForCurrent('progress'),
  cancelActivation: async () => forgetCurrent('cancelActivation'),
  deactivate: async (isForced) => {
    const answer = await forgetCurrent('deactivate');
    return isForced && answer.sdkReturnCode === NO_PROFILE.sdkReturnCode ? DONE : answer;
  },
  retrieveSSEInfo: async (keys) =>
    keys.includes('seaTerminalInformation')
      ? { ...DONE, seaTerminalInformation: { appName: 'ZQ-PRI', sdkVersion: '5.1', system: 'Web' } }
      : askForCurrent('information', { keys }),
  updateSSEInfo: async (terminalName, seaId) => {
    if (terminalName !== null) {
      return ask('rename', { seaId, terminalName });
    }
    store.set('current', seaId);
    return DONE;
  },
  getProfiles: async () => {
    const given = received.oobProfiles;
    const seaIds = [...new Set([...given.map(({ seaId }) => seaId), ...profiles.read()])];
    if (seaIds.length === 0) {
      return NO_PROFILE;
    }
    const { sdkProfileList = [], ...answer } = await ask('profiles', { seaIds });
    // A profile that the bank has withdrawn stays withdrawn, whatever a journey has set.
    const describe = (profile: OobProfile) =>
      profile.status === 'REVOKED'
        ? profile
        : { ...profile, ...given.find(({ seaId }) => seaId === profile.seaId) };
    return { ...answer, sdkProfileList: sdkProfileList.map(describe) };
  },
  getTransactions: async (statuses) => askForCurrent('transactions', { statuses }),
  getContexts: async (transactionIds) => askForCurrent('contexts', { transactionIds }),
  accept: async (contextIds) => askForCurrent('accept', { contextIds }),
  refuse: async (contextIds) => askForCurrent('refuse', { contextIds }),
  notifyOOB: async (type, value) => askForCurrent('notify', { type, value }),
};

const store = openKeyValueStore('oob-sdk');

/** Identifiers of the profiles. */
const profiles = {
  read: () => JSON.parse(store.get('profiles') ?? '[]') as string[],
  write: (seaIds: string[]) => store.set('profiles', JSON.stringify(seaIds)),
};

/** Returns the current profile. Without one, a journey can name a profile in `__platform`. */
const currentProfile = () => store.get('current') ?? received.oobProfiles[0]?.seaId;

type Parameters = Record<string, string | string[]>;

const askForCurrent = async (question: string, parameters?: Parameters): Promise<OOBSDKResponse> => {
  const seaId = currentProfile();
  return seaId ? ask(question, { seaId, ...parameters }) : NO_PROFILE;
};

const forgetCurrent = async (question: string) => {
  const seaId = currentProfile();
  const answer = await askForCurrent(question);
  if (answer.sdkReturnCode === DONE.sdkReturnCode) {
    profiles.write(profiles.read().filter((other) => other !== seaId));
    store.remove('current');
    received.oobProfiles = received.oobProfiles.filter((other) => other.seaId !== seaId);
  }
  return answer;
};

const ask = async (question: string, parameters: Parameters = {}): Promise<OOBSDKResponse> => {
  const fields = Object.entries(parameters).flatMap(([name, value]) =>
    [value].flat().map((text) => [name, text]),
  );
  try {
    const response = await fetch(`/eipengine/rest/oobDevice/${question}`, {
      method: 'POST',
      headers,
      body: new URLSearchParams(fields).toString(),
    });
    return response.ok ? ((await response.json()) as OOBSDKResponse) : FAILED;
  } catch (error) {
    return error instanceof SyntaxError ? FAILED : OFFLINE;
  }
};

const asRecord = (data: OobData[]) => Object.fromEntries(data.map(({ key, value }) => [key, value]));
