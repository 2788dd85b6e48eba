import { storage } from '@zq/core';
import { oobSdk } from '@zq/platform';

type Profiles = Awaited<ReturnType<typeof oobSdk.getProfiles>>;
let knownProfiles: Promise<Profiles> | undefined;

/** Whether, and as whom, this phone approves operations. */
export const OobSDKWrapper = {
  /** Once, at the start: tells the SDK who calls, and makes it ready. */
  init: async (userAgent: string, acceptLanguage: string): Promise<void> => {
    const headers = {
      Accept: '*/*',
      'User-Agent': userAgent,
      'Content-Type': 'application/x-www-form-urlencoded',
      'Accept-Language': acceptLanguage,
    };
    await Promise.all([
      oobSdk.setHeaders(Object.entries(headers).map(([key, value]) => ({ key, value }))),
      oobSdk.checkSDK(),
    ]);
  },

  /** Identifier of the customer's profile on this phone. */
  getStoredSeaID: (): string | null => storage.User.getItem('seaId'),

  isCurrentProfileActivated: async (): Promise<boolean> => {
    const seaId = OobSDKWrapper.getStoredSeaID();
    if (!seaId) {
      return false;
    }
    knownProfiles ??= oobSdk.getProfiles();
    try {
      const { sdkProfileList = [] } = await knownProfiles;
      return sdkProfileList.some((profile) => profile.seaId === seaId && profile.status === 'ACTIVATED');
    } catch {
      OobSDKWrapper.invalidateCache();
      return false;
    }
  },

  setCurrentProfile: (seaId: string): Promise<unknown> => oobSdk.updateSSEInfo(null, seaId),

  invalidateCache: (): void => {
    knownProfiles = undefined;
  },
};
