import type { StyleProp, ViewStyle } from 'react-native';

export type CameraProps = {
  isTorchOn: boolean;
  /** Runs with the text of a code, repeatedly while the code is in view. Without it, no codes are read. */
  onRead?: (text: string) => void;
  /** Runs if the customer refuses the camera. Only browsers ask when the camera opens. */
  onRefused?: () => void;
  style?: StyleProp<ViewStyle>;
};
