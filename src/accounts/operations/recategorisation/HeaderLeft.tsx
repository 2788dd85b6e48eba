/*
 * Adds a click report to the header's back button and leaves the navigation itself to the caller.
 */
import { customSlugify } from '@zq/analytics';
import { HeaderBackButton } from '@zq/components';
import type { ClickKey } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { headerButtonStyle } from '@/shared/navigation/header';

type Props = { onPress: () => void; analyticClickName: ClickKey; typePrestation?: string };

/** Back button that reports its presses. */
export const HeaderLeft = ({ onPress, analyticClickName, typePrestation }: Props) => (
  <HeaderBackButton
    style={headerButtonStyle}
    onPress={() => {
      // The report comes first, while the page is still open, because `onPress` may leave it.
      trackClickHere(analyticClickName, { typeCompte: customSlugify(typePrestation) });
      onPress();
    }}
  />
);
