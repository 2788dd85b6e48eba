import { NavigationContext, type ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { screenReader } from '@zq/platform';
import { useContext, useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

type Props = ViewProps & {
  /** True if the texts are the heading of the page. Browsers then say them as its name, so they aren't live. */
  isHeading?: boolean;
};

/**
 * Texts that say how an order has ended, on the page that opens then. On phones, screen readers begin with
 * them once the page has opened, and say them as one sentence. An announcement could get lost: an iPhone can
 * drop it while a page opens, and Android ignores a live region that appears together with its page.
 */
export const Outcome = ({ isHeading = false, ...props }: Props) => {
  const view = useRef<View>(null);
  const navigation = useContext(NavigationContext) as NativeStackNavigationProp<ParamListBase> | undefined;
  useEffect(
    () =>
      // Browsers don't send this event. They say the live region.
      navigation?.addListener('transitionEnd', ({ data }) => {
        if (!data.closing && view.current) {
          screenReader.moveInto(view.current);
        }
      }),
    [navigation],
  );
  return (
    <View
      ref={view}
      accessible
      accessibilityRole={isHeading ? 'header' : undefined}
      aria-level={isHeading ? 1 : undefined}
      accessibilityLiveRegion={isHeading ? 'none' : 'polite'}
      {...props}
    />
  );
};
