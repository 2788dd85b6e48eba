import { MaterialTopTabBar, type MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useNavigationState } from '@react-navigation/native';
import { InColumn, unreachable, useColumnWidth } from '@zq/components';
import type { ReactElement } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

/**
 * Tab bar above pages that the customer can swipe. Until the library's bar has measured itself, its tabs
 * would lie on top of each other. So it gets its width from here. On a tablet, the bar is narrower than the
 * pages.
 */
export const TopTabBar = (props: MaterialTopTabBarProps) => (
  <InColumn>
    <MaterialTopTabBar
      {...props}
      {...tabsForVoiceOver(props)}
      layout={{ width: useColumnWidth(), height: 0 }}
    />
  </InColumn>
);

/** Adds "onglet" and its position to the name of each tab. Other screen readers say both by themselves. */
const tabsForVoiceOver = ({ state: { routes }, descriptors }: MaterialTopTabBarProps) =>
  Platform.OS === 'ios' && {
    descriptors: Object.fromEntries(
      routes.map(({ key, name }, index) => {
        const { options, ...descriptor } = descriptors[key];
        const tabBarAccessibilityLabel = `${options.title ?? name}, onglet, ${index + 1} sur ${routes.length}`;
        return [key, { ...descriptor, options: { ...options, tabBarAccessibilityLabel } }];
      }),
    ),
  };

type PageProps = { route: { key: string }; children: ReactElement };

const OpenOnly = ({ route, children }: PageProps) => {
  const isOpen = useNavigationState(({ routes, index }) => routes[index].key === route.key);
  return (
    <View style={styles.page} {...(!isOpen && unreachable)}>
      {children}
    </View>
  );
};

/**
 * Props for the navigator of these pages. In a browser, the keyboard would also reach the controls of closed
 * pages. A browser also scrolls to a focused control, even inside an element that hides its overflow, and
 * would show half of each page. A clipped element never scrolls.
 */
export const swipedPages =
  Platform.OS === 'web'
    ? {
        screenLayout: ({ route, children }: PageProps) => <OpenOnly route={route}>{children}</OpenOnly>,
        style: { overflow: 'clip' as 'hidden' },
      }
    : undefined;

const styles = StyleSheet.create({ page: { flex: 1 } });
