import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { useAnalyticsContext } from '@zq/analytics';
import {
  BETWEEN_THE_BARS,
  Page,
  Paragraph,
  SharedStatusBar,
  useColumnWidth,
  useComponentsTheme,
  useFittedText,
  WindowWide,
} from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { TopTabBar, swipedPages } from '@/shared/navigation/TopTabBar';
import { Settings } from '../settings/Settings';
import { PendingTransactions } from './PendingTransactions';

const Tabs = createMaterialTopTabNavigator();

const tabs = [
  {
    name: OobRoutes.TRANSACTION_LIST,
    component: PendingTransactions,
    label: 'Opérations à valider',
    testID: 'PendingTransactionsTab',
    tag: 'operation-a-valider',
  },
  {
    name: OobRoutes.SETTINGS,
    component: Settings,
    label: 'Réglages',
    testID: 'SettingsTab',
    tag: 'reglages',
  },
];

/** Page with two tabs: the operations that wait for an approval, and the settings of this phone. */
export const VigiloTopTabBar = () => {
  const { trackClick } = useAnalyticsContext();
  const { topTabBar: look, common } = useComponentsTheme().components;
  const room = useColumnWidth() / 2 - MARGINS;
  const size = useFittedText(tabs[0].label, common.paragraph.tabBarLabel, room, Infinity);

  return (
    <Page forceInset={BETWEEN_THE_BARS}>
      <SharedStatusBar kind="connected" />
      <WindowWide>
        <Tabs.Navigator
          {...swipedPages}
          backBehavior="none"
          tabBar={renderTabBar}
          screenOptions={{
            lazy: true,
            tabBarActiveTintColor: look.activeTintColor,
            tabBarInactiveTintColor: look.inactiveTintColor,
            tabBarStyle: [styles.bar, { backgroundColor: look.backgroundColor }],
            tabBarIndicatorStyle: [styles.indicator, { backgroundColor: look.indicatorBackgroundColor }],
            // The library's own label grows beyond the application's limit for large text.
            tabBarLabel: ({ children, focused }) => (
              <Paragraph kind="tabBarLabel" centered style={[look.labelStyle, size, focused && styles.open]}>
                {children}
              </Paragraph>
            ),
          }}
        >
          {tabs.map(({ name, component, label, testID, tag }) => (
            <Tabs.Screen
              key={name}
              name={name}
              component={component}
              options={{ title: label, tabBarButtonTestID: testID }}
              listeners={{ tabPress: () => void trackClick.oobTopTabBar(tag) }}
            />
          ))}
        </Tabs.Navigator>
      </WindowWide>
    </Page>
  );
};

/** Width of both margins of a tab. */
const MARGINS = 20;

/** Tab bar that continues the red of the header. */
const TabBar = (props: MaterialTopTabBarProps) => {
  const { backgroundColor } = useComponentsTheme().components.topTabBar;
  return (
    <View style={{ backgroundColor }}>
      <TopTabBar {...props} />
    </View>
  );
};

const renderTabBar = (props: MaterialTopTabBarProps) => <TabBar {...props} />;

const styles = StyleSheet.create({
  bar: { elevation: 0, boxShadow: 'none' },
  // At the very bottom, the line would merge with the page below, which is just as white.
  indicator: { height: 4, bottom: 4 },
  // Bold type marks the open tab. A paler label for the other one would be hard to read on this red.
  open: { fontFamily: 'Montserrat-Bold' },
});
