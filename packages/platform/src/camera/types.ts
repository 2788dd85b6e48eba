import type { StyleProp, ViewStyle } from 'react-native';

export type CameraProps = {
  isTorchOn: boolean;
  /** Told what each code says, again and again as long as it lies before the camera. Without it none is read. */
  onRead?: (text: string) => void;
  /** A browser asks the customer only once the camera is to open, and they have said no. */
  onRefused?: () => void;
  style?: StyleProp<ViewStyle>;
};
