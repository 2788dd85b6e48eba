import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import { useIsFocused } from '@react-navigation/native';
import {
  MovingView,
  Page,
  Paragraph,
  WindowWide,
  useColumnWidth,
  useComponentsTheme,
  useFittedText,
  useScaledFontSize,
  useStackHeaderHeights,
} from '@zq/components';
import { observer } from 'mobx-react-lite';
import { Activity } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { Routes, type ScreenProps } from '@/shared/navigation/routes';
import { TopTabBar, swipedPages } from '@/shared/navigation/TopTabBar';
import { useStores } from '@/shared/store/access';
import { accountParametersOf } from './accountParameters';
import { CurrentOperations } from './CurrentOperations';
import { FutureOperations } from './FutureOperations';
import { useSearchEnd } from './search/useSearchEnd';
import { useScrollAnimationOperationsStyle } from './useScrollAnimationOperationsStyle';

const Tabs = createMaterialTopTabNavigator();

/**
 * An account's operations, with a tab for booked and a tab for future ones. A search shows only booked ones.
 */
export const TabsListOperations = observer(({ route }: ScreenProps<'OperationsDetail'>) => {
  const account = accountParametersOf(route.params);
  const { isSearchActivated } = useStores().operationsStore;
  useSearchEnd();
  const longestTitle = 'Solde indicatif';
  const options = useTabOptions(longestTitle);
  // In a browser, a hidden screen has no size. Without `Activity`, the lists would measure their rows again
  // and lose their position.
  const isAwake = useIsFocused() || Platform.OS !== 'web';
  return (
    <Page>
      <WindowWide>
        <Activity mode={isAwake ? 'visible' : 'hidden'}>
          {isSearchActivated ? (
            <CurrentOperations {...account} />
          ) : (
            <Tabs.Navigator
              {...swipedPages}
              backBehavior="none"
              screenOptions={options}
              tabBar={renderTabBar}
            >
              <Tabs.Screen name={Routes.CurrentOperations} options={{ title: longestTitle }}>
                {() => <CurrentOperations {...account} />}
              </Tabs.Screen>
              <Tabs.Screen name={Routes.FutureOperations} options={{ title: 'À venir' }}>
                {() => <FutureOperations {...account} />}
              </Tabs.Screen>
            </Tabs.Navigator>
          )}
        </Activity>
      </WindowWide>
    </Page>
  );
});

const useTabOptions = (longestTitle: string): MaterialTopTabNavigationOptions => {
  const { common } = useComponentsTheme().components;
  const labelColor = common.paragraph.regular.color;
  // `useScaledFontSize` returns very small sizes, because it expects text that grows without a limit. This
  // text has a limit, so it needs a minimum size.
  const look = { ...common.paragraph.tabBarLabel, fontSize: Math.max(useScaledFontSize(), SMALLEST_LABEL) };
  const size = useFittedText(longestTitle, look, useColumnWidth() / 2 - MARGINS);
  return {
    lazy: true,
    tabBarActiveTintColor: labelColor,
    tabBarInactiveTintColor: labelColor,
    tabBarIndicatorStyle: {
      borderBottomWidth: 2,
      borderBottomColor: common.titleColor.regular.color,
    },
    tabBarItemStyle: styles.tab,
    // The library's own title grows beyond the application's limit, and its second line would cover the
    // balance.
    tabBarLabel: ({ children, color }) => (
      <Paragraph kind="tabBarLabel" numberOfLines={1} style={{ color, ...size }}>
        {children}
      </Paragraph>
    ),
    tabBarStyle: [styles.tabBar, common.pageBackground],
  };
};

const SMALLEST_LABEL = 12;
/** Width of both margins of a tab. */
const MARGINS = 8;

const TabBar = (props: MaterialTopTabBarProps) => {
  const { fullHeaderHeight } = useStackHeaderHeights();
  const { animatedTopTabBarOperations } = useScrollAnimationOperationsStyle();
  return (
    <MovingView style={[styles.floating, { top: fullHeaderHeight }, animatedTopTabBarOperations]}>
      <TopTabBar {...props} />
    </MovingView>
  );
};

const renderTabBar = (props: MaterialTopTabBarProps) => <TabBar {...props} />;

const styles = StyleSheet.create({
  tab: { paddingHorizontal: 2 },
  floating: { position: 'absolute', left: 0, right: 0, zIndex: 1 },
  tabBar: { marginTop: Platform.OS === 'ios' ? -4 : 0, elevation: 0, boxShadow: 'none' },
});
