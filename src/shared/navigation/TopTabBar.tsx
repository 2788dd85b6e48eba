import { MaterialTopTabBar, type MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { InColumn, useColumnWidth } from '@zq/components';

/**
 * Tab bar above pages that the customer can swipe. Until the library's bar has measured itself, its tabs
 * would lie on top of each other. So it gets its width from here. On a tablet, the bar is narrower than the
 * pages.
 */
export const TopTabBar = (props: MaterialTopTabBarProps) => (
  <InColumn>
    <MaterialTopTabBar {...props} layout={{ width: useColumnWidth(), height: 0 }} />
  </InColumn>
);
