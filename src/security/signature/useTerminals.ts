import { useFocusEffect } from '@react-navigation/native';
import { RemoteData } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { useCallback, useState } from 'react';
import { useIsVigiloActive } from '@/security/vigilo/useVigiloActivation';
import { useStores } from '@/shared/store/access';
import { getOobTerminalName, isTabletWithRemoteOobDeviceEnrolled } from './terminals';

export const useHasOOBTerminalEnrolledAndIsTablet = () => {
  const { signatureStore } = useStores();
  const hasOOBTerminalEnrolledAndIsTablet = useCallback(
    () => isTabletWithRemoteOobDeviceEnrolled(signatureStore),
    [signatureStore],
  );
  return { hasOOBTerminalEnrolledAndIsTablet };
};

/**
 * Returns whether this is a tablet whose customer can approve on a registered phone. Asks the bank again at
 * each visit of the screen.
 */
export const useIsTabletAndOOBTerminalEnrolled = (): RemoteData<boolean> => {
  const { signatureStore } = useStores();
  const [state, setState] = useState<RemoteData<boolean>>(RemoteData.initial());
  useFocusEffect(
    useCallback(() => {
      if (!ZQDeviceInfo.IS_TABLET) {
        setState(RemoteData.success(false));
        return undefined;
      }
      let isLatest = true;
      const name = getOobTerminalName(signatureStore);
      setState(RemoteData.pending(name));
      void name.then((found) => isLatest && setState(RemoteData.success(found !== null)));
      return () => {
        isLatest = false;
      };
    }, [signatureStore]),
  );
  return state;
};

/**
 * Returns true on a tablet if the customer can approve on a registered phone, and until
 * the bank has answered.
 */
export const useIsTabletAndOOBTerminalVigiloActive = (): boolean => {
  const state = useIsTabletAndOOBTerminalEnrolled();
  return RemoteData.getValue(state) ?? true;
};

/**
 * Returns true if the customer can approve operations on this device, or from a tablet on a registered phone.
 * Also returns true until the bank has answered.
 */
export const useIsVigiloActiveOrTabletWithDeviceActive = (): boolean => {
  const isPhoneActive = useIsVigiloActive();
  const isTerminalActive = useIsTabletAndOOBTerminalVigiloActive();
  return isPhoneActive || isTerminalActive;
};
