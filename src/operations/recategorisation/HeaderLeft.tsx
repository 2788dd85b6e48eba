import { HeaderBackButton } from '@zq/components';
import { Platform } from 'react-native';
import { trackClickHere } from '@/accounts/trackClickHere';
import type { ClickKey } from '@/analytics';

type Props = { onPress?: () => void; analyticClickName: ClickKey };

/** A back button whose presses are reported. */
export const HeaderLeft = ({ onPress, analyticClickName }: Props) => (
  <HeaderBackButton
    style={style}
    onPress={() => {
      onPress?.();
      trackClickHere(analyticClickName);
    }}
  />
);

// Phones keep a header's buttons off its edge by themselves.
const style = { marginStart: Platform.OS === 'web' ? 16 : 0 };
