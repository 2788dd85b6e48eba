import { SafeAreaView, type SafeAreaViewProps } from 'react-native-safe-area-context';
import { palette } from '../theme';

/** Safe area with a red background, behind the red headers. */
export const BackgroundSafeAreaView = ({ style, ...props }: SafeAreaViewProps) => (
  <SafeAreaView {...props} style={[{ backgroundColor: palette.redZQPrimary }, style]} />
);
