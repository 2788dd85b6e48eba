import { storage } from '@zq/core';
import { oobSdk } from '@zq/platform';

type Profiles = Awaited<ReturnType<typeof oobSdk.getProfiles>>;
let knownProfiles: Promise<Profiles> | undefined;

/** Whether, and as whom, this phone approves operations. */
export const OobSDKWrapper = {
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

  invalidateCache: (): void => {
    knownProfiles = undefined;
  },
};
