/*
 * Gives a screen two functions that open the QR code pages. Both navigate to the same parent
 * route, and `screen` selects the page inside it. Only the scanner gets a callback, passed along
 * as a route parameter.
 */
import { useNavigation } from '@react-navigation/native';
import { tuple } from '@zq/core';
import { useCallback } from 'react';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import type { ScannedCode } from './services/records';

type Scan = {
  /** Receives the content of the QR code. */
  onSuccess: (data: ScannedCode) => void;
};

/** Returns `[openScanner, showMyQrCode]`. */
export const useScanQrCode = () => {
  const { navigate } = useNavigation<Navigation>();
  // Stays the same function while `navigate` does, so callers can use it as a dependency.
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
