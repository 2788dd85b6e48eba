import { useNavigation } from '@react-navigation/native';
import { tuple } from '@zq/core';
import { useCallback } from 'react';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import type { ScannedCode } from './services/records';

type Scan = {
  /** Told what the code says. */
  onSuccess: (data: ScannedCode) => void;
};

/** Opens the camera for somebody's code, and shows the customer's own one. */
export const useScanQrCode = () => {
  const { navigate } = useNavigation<Navigation>();
  const openScanner = useCallback(
    ({ onSuccess }: Scan) =>
      navigate(Routes.WeroQrCode, { screen: Routes.WeroScannerQrCode, params: { onSuccess } }),
    [navigate],
  );
  const showMyQrCode = useCallback(
    () => navigate(Routes.WeroQrCode, { screen: Routes.WeroMyQrCode }),
    [navigate],
  );
  return tuple(openScanner, showMyQrCode);
};
