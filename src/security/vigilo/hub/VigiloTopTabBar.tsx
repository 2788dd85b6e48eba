import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { useAnalyticsContext } from '@zq/analytics';
import { Page, Paragraph, SharedStatusBar, useComponentsTheme, WindowWide } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { TopTabBar } from '@/shared/navigation/TopTabBar';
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

/** What waits for the customer's approval, beside the settings of this phone. */
export const VigiloTopTabBar = () => {
  const { trackClick } = useAnalyticsContext();
  const look = useComponentsTheme().components.topTabBar;

  return (
    <Page forceInset={UNDER_THE_HEADER}>
      <SharedStatusBar kind="connected" />
      <WindowWide>
        <Tabs.Navigator
          backBehavior="none"
          tabBar={renderTabBar}
          screenOptions={{
            lazy: true,
            tabBarActiveTintColor: look.activeTintColor,
            tabBarInactiveTintColor: look.inactiveTintColor,
            tabBarStyle: [styles.bar, { backgroundColor: look.backgroundColor }],
            tabBarIndicatorStyle: [styles.indicator, { backgroundColor: look.indicatorBackgroundColor }],
            // The kit's own label grows past the application's limit.
            tabBarLabel: ({ children, focused }) => (
              <Paragraph kind="tabBarLabel" centered style={[look.labelStyle, focused && styles.open]}>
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

/** Its red goes on from the header's. */
const TabBar = (props: MaterialTopTabBarProps) => {
  const { backgroundColor } = useComponentsTheme().components.topTabBar;
  return (
    <View style={{ backgroundColor }}>
      <TopTabBar {...props} />
    </View>
  );
};

const renderTabBar = (props: MaterialTopTabBarProps) => <TabBar {...props} />;

const UNDER_THE_HEADER = { top: 'never', bottom: 'always' } as const;

const styles = StyleSheet.create({
  bar: { elevation: 0, boxShadow: 'none' },
  // The page below is as white as the line.
  indicator: { height: 4, bottom: 4 },
  // Paler than white, the other one could hardly be read on this red.
  open: { fontFamily: 'Montserrat-Bold' },
});
