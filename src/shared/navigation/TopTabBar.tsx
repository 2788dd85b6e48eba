import { MaterialTopTabBar, type MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { InColumn, useColumnWidth } from '@zq/components';

/**
 * Above pages that a swipe turns. Until the kit's bar has measured itself, it would draw its tabs one upon the other: so it
 * is told how wide it is, which on a tablet is less than its pages.
 */
export const TopTabBar = (props: MaterialTopTabBarProps) => (
  <InColumn>
    <MaterialTopTabBar {...props} layout={{ width: useColumnWidth(), height: 0 }} />
  </InColumn>
);
