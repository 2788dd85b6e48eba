/*
 * Draws the signed-in part as five tabs, each with a stack of its own. The list `tabs` fixes their
 * order, names and icons, while `makeScreenOptions` derives the look of the bar from the theme,
 * the bottom inset and the scaled font size. A press on a tab resets the shared scroll position
 * and is reported before the tab changes.
 */
import {
  createBottomTabNavigator,
  type BottomTabBarButtonProps,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { AnalyticsService, Clicks } from '@/analytics';
import { useScrollY } from '@/scroll/ScrollYContext';
import { Icon, useComponentsTheme, useScaledFontSize, type IconName } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { Platform, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HomeNavigator } from './HomeNavigator';
import { Routes, type RouteName } from './routes';
import { makeStack } from './stackScreens';

/** Without the bottom inset of the device. */
export const TABBAR_HEIGHT = 62;

const Tab = createBottomTabNavigator<Record<string, object | undefined>>();

/**
 * The stacks are made once, outside the component. Made during a render, they would be new
 * component types each time, and React would unmount them and lose their history.
 */
const tabs: { route: RouteName; navigator: React.ComponentType; icon: IconName }[] = [
  { route: Routes.Accueil, navigator: HomeNavigator, icon: 'ico_accueil_active' },
  {
    route: Routes.Virements,
    navigator: makeStack([], 'transfers', Routes.TransfersHub),
    icon: 'ico_virement_active',
  },
  { route: Routes.Cartes, navigator: makeStack([], 'cards', Routes.CardsHub), icon: 'ico_cartes_active' },
  {
    route: Routes.Contact,
    navigator: makeStack([], 'contact', Routes.ContactHub),
    icon: 'ico_contact_active',
  },
  {
    route: Routes.Autres,
    navigator: makeStack([], 'others', Routes.OthersHub),
    icon: 'ico_menu_burger_active',
  },
];

/** The signed-in part of the application. */
export const BottomTabNav = () => {
  const theme = useComponentsTheme();
  const { bottom } = useSafeAreaInsets();
  const fontSize = useScaledFontSize();
  const { resetY } = useScrollY();
  const screenOptions = makeScreenOptions({ theme, bottom, fontSize });

  return (
    <Tab.Navigator
      initialRouteName={Routes.Accueil}
      backBehavior="history"
      screenOptions={({ navigation }) => ({
        ...screenOptions,
        sceneStyle: Platform.OS === 'web' && !navigation.isFocused() && styles.covered,
      })}
      screenListeners={({ route }) => ({
        // Also runs for a press on the tab that is already open.
        tabPress: () => {
          resetY();
          trackTabPress(route.name);
        },
      })}
    >
      {tabs.map(({ route, navigator, icon }) => (
        <Tab.Screen
          key={route}
          name={route}
          component={navigator}
          options={{ tabBarIcon: ({ color }) => <Icon name={icon} color={color} size={24} /> }}
        />
      ))}
    </Tab.Navigator>
  );
};

type TabBarLook = { theme: ReturnType<typeof useComponentsTheme>; bottom: number; fontSize: number };

/**
 * The inset is added to the height and used as lower padding, so the labels stay above the
 * device's own bar. An inset of 34 gives a height of 96 with 34 below; without an inset it is 62
 * with 8 below. `freezeOnBlur` keeps hidden tabs from rendering while another one is in front.
 */
export const makeScreenOptions = ({ theme, bottom, fontSize }: TabBarLook): BottomTabNavigationOptions => {
  const { tabBar, headerCommon } = theme.components;
  return {
    headerShown: false,
    freezeOnBlur: true,
    tabBarActiveTintColor: tabBar.activeTintColor,
    tabBarInactiveTintColor: tabBar.inactiveTintColor,
    tabBarLabelPosition: 'below-icon',
    tabBarAllowFontScaling: false,
    tabBarLabelStyle: {
      fontSize,
      fontFamily: 'SourceSansPro-Regular',
      marginTop: Platform.OS === 'ios' ? -4 : 0,
    },
    tabBarButton: TabButton,
    tabBarIconStyle: { height: 24 },
    tabBarStyle: {
      height: TABBAR_HEIGHT + bottom,
      paddingTop: 8,
      paddingBottom: bottom || 8,
      borderTopWidth: 1,
      borderTopColor: tabBar.borderTopColor,
      backgroundColor: headerCommon.light.backgroundColor,
    },
  };
};

/** The kit's own spacing would push the label out of the bar. */
const TabButton = ({ style, ...props }: BottomTabBarButtonProps) => (
  <PlatformPressable {...props} style={[style, styles.tab]} />
);

/**
 * The first style must come after the kit's `style` in `TabButton`, because the later entry wins.
 */
const styles = StyleSheet.create({
  tab: { padding: 0 },
  // Only lying beneath the tab on screen, it could still be walked through with the keyboard.
  covered: { display: 'none' },
});

/**
 * The navigator emits `tabPress` before it switches, so the current route is still the screen on
 * which the customer pressed, while `tab` is the destination. From the hub of the cards to
 * Accueil, `route` names that hub and `libelleMenu` names Accueil. If no route is known yet, an
 * empty name is sent. Navigation doesn't wait for the report.
 */
const trackTabPress = (tab: string) => {
  const route = ReactNavigationHelper.getCurrentRoute()?.name ?? '';
  void AnalyticsService.trackClick(Clicks.Menu, route, {
    libelleMenu: tab,
    route,
    feature_1_enabled: 'false',
  });
};
