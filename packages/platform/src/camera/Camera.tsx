import { CameraView } from 'expo-camera';
import { useState } from 'react';
import type { CameraProps } from './types';

/** Picture from the camera at the back. Empty if the device has none. */
export const Camera = ({ isTorchOn, onRead, style }: CameraProps) => {
  const [isMissing, setIsMissing] = useState(false);
  return isMissing ? null : (
    <CameraView
      facing="back"
      enableTorch={isTorchOn}
      barcodeScannerSettings={{ barcodeTypes: ['qr', 'ean13'] }}
      // Only Android has `raw`. Its `data` is a readable form of the code, which can leave out a part.
      onBarcodeScanned={onRead && (({ data, raw = data }) => onRead(raw))}
      onMountError={() => setIsMissing(true)}
      style={style}
    />
  );
};
