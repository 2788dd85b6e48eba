/*
 * Runs the optional `onPress` first and then reports the click under `analyticClickName`, so a
 * press without a handler is still reported.
 */
import { HeaderBackButton } from '@zq/components';
import { trackClickHere } from '@/analytics/trackClickHere';
import type { ClickKey } from '@/analytics';
import { headerButtonStyle } from '@/navigation/header';

type Props = { onPress?: () => void; analyticClickName: ClickKey };

/** A back button whose presses are reported. */
export const HeaderLeft = ({ onPress, analyticClickName }: Props) => (
  <HeaderBackButton
    style={headerButtonStyle}
    onPress={() => {
      // If this throws, the click is not reported.
      onPress?.();
      trackClickHere(analyticClickName);
    }}
  />
);
