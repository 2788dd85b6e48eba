import { CameraView } from 'expo-camera';
import type { CameraProps } from './types';

/** Picture from the camera at the back. Empty if the device has none. */
export const Camera = ({ isTorchOn, onRead, style }: CameraProps) => (
  <CameraView
    facing="back"
    enableTorch={isTorchOn}
    barcodeScannerSettings={{ barcodeTypes: ['qr', 'ean13'] }}
    // Only Android has `raw`. Its `data` is a readable form of the code, which can leave out a part.
    onBarcodeScanned={onRead && (({ data, raw = data }) => onRead(raw))}
    style={style}
  />
);
