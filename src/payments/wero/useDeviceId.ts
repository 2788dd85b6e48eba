import { getDeviceUniqueId, storage, useAnswerOnFocus } from '@zq/core';

/** Returns the identifier by which the bank knows on which phone Wero was set up. Null until it is read. */
export const useDeviceId = (): string | null =>
  useAnswerOnFocus(getDeviceUniqueId, () => storage.User.getItem('deviceUniqueId'));
