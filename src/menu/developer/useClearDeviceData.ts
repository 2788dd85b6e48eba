import { useLogoutService } from '@zq/authentication';
import { storage } from '@zq/core';
import { clearAllStorage } from '@zq/multi-profile';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { useCallback } from 'react';
import { rootStore } from '@/shared/store/access';

/**
 * Returns a function that removes the data of all customers from the device. It doesn't wait for the bank or
 * the OOB SDK. Cookies and the current screen stay, so open the entry screen afterwards for a fresh start.
 */
export const useClearDeviceData = (): (() => void) => {
  const logout = useLogoutService();
  return useCallback(() => {
    void logout();
    rootStore().resetAll();
    // The SDK needs the identifier of the customer's profile, which is stored on the device.
    OobSDKWrapper.deactivate(true).catch(() => {});
    storage.Global.clearAll();
    storage.User.clearAll();
    clearAllStorage();
  }, [logout]);
};
