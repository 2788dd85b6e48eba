import { HeaderBackButton } from '@zq/components';
import type { ClickKey } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { headerButtonStyle } from '@/shared/navigation/header';

type Props = { onPress?: () => void; analyticClickName: ClickKey };

/** A back button whose presses are reported. */
export const HeaderLeft = ({ onPress, analyticClickName }: Props) => (
  <HeaderBackButton
    style={headerButtonStyle}
    onPress={() => {
      onPress?.();
      trackClickHere(analyticClickName);
    }}
  />
);
