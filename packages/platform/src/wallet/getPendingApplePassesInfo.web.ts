/*
 * Rejects in a browser with the same message that the native variant gives outside iOS.
 */
import type { ApplePassInfo } from './types';

export const getPendingApplePassesInfo = async (
  _passSerialNumber?: string,
): Promise<ApplePassInfo[] | null | undefined> => {
  throw new Error('ApplePass native module only works on iOS');
};
