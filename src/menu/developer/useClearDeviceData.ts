import { useLogoutService } from '@zq/authentication';
import { storage } from '@zq/core';
import { clearAllStorage } from '@zq/multi-profile';
import { OobSDKWrapper } from '@zq/oob-sdk';
import { useCallback } from 'react';
import { rootStore } from '@/shared/store/access';

/**
 * Makes the device forget its customers at once: what the bank and the SDK have to do goes on by itself. The cookies
 * stay, and so does the screen: whoever wants a fresh start opens the entry screen afterwards.
 */
export const useClearDeviceData = (): (() => void) => {
  const logout = useLogoutService();
  return useCallback(() => {
    void logout();
    rootStore().resetAll();
    storage.Global.clearAll();
    storage.User.clearAll();
    clearAllStorage();
    OobSDKWrapper.deactivate(true).catch(() => {});
  }, [logout]);
};
