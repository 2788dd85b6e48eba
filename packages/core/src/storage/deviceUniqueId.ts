import { getUniqueId } from '@zq/platform';
import { userStorageInstance } from './UserStorage';

/**
 * Returns the identifier by which payments, transfers and the bank's pages know this device. Earlier
 * versions stored their own, and the bank expects it on a phone where Wero was set up with it.
 * Sign-ins use `getUniqueId`.
 */
export const getDeviceUniqueId = async (): Promise<string> => {
  const systemId = await getUniqueId();
  const storedId = userStorageInstance.getItem('deviceUniqueId');
  if (storedId) {
    return storedId;
  }
  userStorageInstance.setItem('deviceUniqueId', systemId);
  return systemId;
};
