import {
  createBottomTabNavigator,
  type BottomTabBarButtonProps,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { useNavigationState, type NavigationState } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import {
  BottomBarProvider,
  ContextualHelpStep,
  Icon,
  useComponentsTheme,
  unreachable,
  useScaledFontSize,
  type IconName,
} from '@zq/components';
import { ReactNavigationHelper, storage } from '@zq/core';
import { observer } from 'mobx-react-lite';
import type { ComponentType, ReactElement, ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KWIBO_STEP, useDueTour } from '@/home/tours/dueTour';
import { useEndOfTour } from '@/home/tours/useEndOfTour';
import { openPlace } from '@/links/arrival';
import { tabs } from '@/links/linkPlaces';
import { AnalyticsService, Clicks } from '@/shared/analytics';
import { useKwiboTabbarSettings } from '@/shared/assistant/useKwiboTabbarSettings';
import { useIsPBUser } from '@/shared/customer/privateBank';
import { Routes, type RouteName } from '@/shared/navigation/routes';
import { remoteConfig } from '@/shared/remote-config';
import { useScrollY } from '@/shared/scroll/ScrollYContext';
import { isSomebodyHere } from '@/shared/session/session';
import { useStores } from '@/shared/store/access';
import { KwiboBottomBanner } from '@/web/assistant/KwiboBottomBanner';
import { openAssistant } from '@/web/assistant/openAssistant';
import { KwiboNotch } from '@/web/assistant/tab/KwiboNotch';
import { KwiboTabIcon } from '@/web/assistant/tab/KwiboTabIcon';
import { CardsNavigator } from './CardsNavigator';
import { ContactNavigator } from './ContactNavigator';
import { HomeNavigator } from './HomeNavigator';
import { OthersNavigator } from './OthersNavigator';
import { TransfersNavigator } from './TransfersNavigator';
import { useLeaveByBack } from './useLeaveByBack';

export { HomeHub } from './HomeNavigator';

/** Loads the code for the first press on each tab, but no data. */
export const preloadHubs = (isAssistantEnabled: boolean): Promise<unknown> =>
  Promise.all([
    TransfersNavigator.preload(),
    CardsNavigator.preload(),
    OthersNavigator.preload(),
    !isAssistantEnabled && ContactNavigator.preload(),
  ]);

/** Height of the tab bar without the bottom inset of the device. */
export const TABBAR_HEIGHT = 62;

/**
 * Smallest font size of the labels. `useScaledFontSize` returns very small sizes for enlarged text, but the
 * phone doesn't enlarge these labels.
 */
const SMALLEST_LABEL = 13;

const Tab = createBottomTabNavigator<Record<string, object | undefined>>();

type TabRow = {
  route: RouteName;
  content: ComponentType;
  icon: IconName;
  /** Shown instead of the icon. */
  drawIcon?: (color: string) => ReactNode;
  title?: string;
  /** Returns true if the press did something else than opening the tab. */
  interceptPress?: () => boolean;
};

const openTour = (flag: 'playVirementsOnboarding' | 'playCartesOnboarding', tour: RouteName) => () => {
  const isDue =
    storage.Global.getItem(flag, false) && remoteConfig.getBoolean('display_new_accueil_introduction');
  if (isDue) {
    ReactNavigationHelper.navigate(tour);
  }
  return isDue;
};

const home: TabRow = { route: Routes.Accueil, content: HomeNavigator, icon: 'ico_accueil_active' };
const transfers: TabRow = {
  route: Routes.Virements,
  content: TransfersNavigator,
  icon: 'ico_virement_active',
  interceptPress: openTour('playVirementsOnboarding', Routes.OnboardingVirementsStack),
};
const cards: TabRow = {
  route: Routes.Cartes,
  content: CardsNavigator,
  icon: 'ico_cartes_active',
  interceptPress: openTour('playCartesOnboarding', Routes.OnboardingCartesStack),
};
const contact: TabRow = { route: Routes.Contact, content: ContactNavigator, icon: 'ico_contact_active' };
const others: TabRow = { route: Routes.Autres, content: OthersNavigator, icon: 'ico_menu_burger_active' };

/** Tab that replaces the contact tab. A press opens a panel over the current screen. */
const assistant = (title: string): TabRow => ({
  route: Routes.KwiboWebViewPanelTrigger,
  content: Nothing,
  icon: 'ico_kwibo',
  drawIcon: (color) => (
    <KwiboTabIcon
      color={color}
      isKwiboIconFirstMicroInteraction={!storage.User.getItem('isKwiboIconFirstMicroInteraction')}
    />
  ),
  title,
  interceptPress: () => {
    openAssistant();
    return true;
  },
});

const Nothing = () => null;

/**
 * Signed-in part of the application. `AllTabs` gets no parameters, so it isn't rendered again if a caller
 * opens a place inside the tabs.
 */
export const BottomTabNav = () => <AllTabs />;

const AllTabs = observer(() => {
  const theme = useComponentsTheme();
  const { bottom } = useSafeAreaInsets();
  const fontSize = useScaledFontSize();
  const { resetY } = useScrollY();
  const settings = useKwiboTabbarSettings();
  const [isPBUser] = useIsPBUser();
  const isKwiboPanelOpened = useNavigationState(({ routes }) =>
    routes.some(({ name }) => name === Routes.KwiboWebViewPanel),
  );
  const { isBottomBannerVisible } = useStores().kwiboStore;
  useLeaveByBack();
  const screenOptions = makeScreenOptions({
    isKwiboPanelOpened,
    isBottomBannerVisible,
    theme,
    bottom,
    fontSize,
  });
  const fourth = settings.enabled ? assistant(settings.label) : contact;

  return (
    // The open panel has a button over each tab. Screen readers would otherwise find each tab twice. With
    // `collapsable`, React Native would only add this view when the panel opens, and move all screens into it.
    <View collapsable={false} style={styles.whole} {...(isKwiboPanelOpened && unreachable)}>
      <Tab.Navigator
        initialRouteName={Routes.Accueil}
        backBehavior="history"
        screenLayout={aboveBar}
        screenOptions={({ route, navigation }) => ({
          ...screenOptions({ route }),
          sceneStyle: Platform.OS === 'web' && !isShown(navigation.getState(), route) && styles.covered,
        })}
        screenListeners={({ route }) => ({
          tabPress: () => {
            resetY();
            trackTabPress(route.name, settings.enabled, isPBUser);
          },
        })}
      >
        {[home, transfers, cards, fourth, others].map(
          ({ route, content, icon, drawIcon, title, interceptPress }, index, { length }) => (
            <Tab.Screen
              key={route}
              name={route}
              component={content}
              options={{
                title,
                // VoiceOver would say the position of the tab in English. Other screen readers know what a
                // tab is.
                tabBarAccessibilityLabel:
                  Platform.OS === 'ios' ? `${title ?? route}, onglet, ${index + 1} sur ${length}` : undefined,
                tabBarIcon: ({ focused, color: usual }) => {
                  const color = isKwiboPanelOpened ? colorUnderPanel(route, theme.components.tabBar) : usual;
                  // The bar draws each icon twice, focused and not focused, and shows one of them. The
                  // assistant's tab is never focused.
                  return drawIcon ? (
                    !focused && drawIcon(color)
                  ) : (
                    <Icon name={icon} color={color} size={24} />
                  );
                },
              }}
              listeners={{
                tabPress: (event) => {
                  if (askForCustomer(route) || interceptPress?.()) {
                    event.preventDefault();
                  }
                },
              }}
            />
          ),
        )}
      </Tab.Navigator>
      <AssistantTourEnd />
      <KwiboBottomBanner tabBarHeight={TABBAR_HEIGHT + bottom} />
    </View>
  );
});

/**
 * Returns true and asks for a sign-in if nobody is signed in. Some pages in the tabs open for anybody, but a
 * press on a tab leads to pages that belong to a customer.
 */
const askForCustomer = (tab: RouteName): boolean => {
  const isDue = tab in tabs && !isSomebodyHere();
  if (isDue) {
    openPlace({ screen: Routes.MainAppSection, params: { screen: tab } });
  }
  return isDue;
};

const aboveBar = ({ children }: { children: ReactElement }) => (
  <BottomBarProvider value>{children}</BottomBarProvider>
);

/**
 * True if the tab is the selected one. Screens over all tabs don't count, because the tabs aren't rendered
 * again when such a screen closes.
 */
const isShown = ({ routes, index }: NavigationState, { key }: { key: string }): boolean =>
  routes[index].key === key;

type TabBarLook = {
  isKwiboPanelOpened: boolean;
  isBottomBannerVisible?: boolean;
  theme: ReturnType<typeof useComponentsTheme>;
  bottom: number;
  fontSize: number;
};

/**
 * Returns a function for the options of each tab. While the assistant's panel is open, its tab looks
 * selected, whichever tab lies below.
 */
export const makeScreenOptions = ({
  isKwiboPanelOpened,
  isBottomBannerVisible,
  theme,
  bottom,
  fontSize,
}: TabBarLook) => {
  const { tabBar, headerCommon, kwibo } = theme.components;
  const shared: BottomTabNavigationOptions = {
    headerShown: false,
    tabBarActiveTintColor: tabBar.activeTintColor,
    tabBarInactiveTintColor: tabBar.inactiveTintColor,
    tabBarLabelPosition: 'below-icon',
    tabBarAllowFontScaling: false,
    tabBarIconStyle: { height: 24 },
    tabBarStyle: {
      height: TABBAR_HEIGHT + bottom,
      paddingTop: 8,
      paddingBottom: bottom || 8,
      borderTopWidth: 1,
      borderTopColor: isBottomBannerVisible ? kwibo.notcheColor : tabBar.borderTopColor,
      backgroundColor: headerCommon.light.backgroundColor,
    },
  };
  const makeOptions = (tab: string): BottomTabNavigationOptions => {
    const isSelected = isKwiboPanelOpened ? tab === Routes.KwiboWebViewPanelTrigger : undefined;
    return {
      ...shared,
      tabBarLabelStyle: {
        fontSize: Math.max(SMALLEST_LABEL, fontSize),
        fontFamily: 'SourceSansPro-Regular',
        marginTop: Platform.OS === 'ios' ? -4 : 0,
        ...(isKwiboPanelOpened && { color: colorUnderPanel(tab, tabBar) }),
      },
      tabBarButton: (props) => (
        <TabButton {...props} isSelected={isSelected} tab={tab}>
          {tab === Routes.KwiboWebViewPanelTrigger && <KwiboNotch />}
          {props.children}
        </TabButton>
      ),
    };
  };
  // The navigator asks for the options on every navigation, and renders a tab again if one of their values
  // has changed. Styles and functions that are made again count as changed, so the options are kept.
  const known = new Map<string, BottomTabNavigationOptions>();
  return ({ route: { name } }: { route: { name: string } }): BottomTabNavigationOptions => {
    const options = known.get(name) ?? makeOptions(name);
    known.set(name, options);
    return options;
  };
};

/**
 * Returns the colour of a tab while the panel is open. The bar itself would highlight the focused tab, and
 * not the assistant's.
 */
const colorUnderPanel = (
  tab: string,
  { activeTintColor, inactiveTintColor }: ReturnType<typeof useComponentsTheme>['components']['tabBar'],
) => (tab === Routes.KwiboWebViewPanelTrigger ? activeTintColor : inactiveTintColor);

type TabButtonProps = BottomTabBarButtonProps & { isSelected?: boolean; tab: string };

/**
 * Button of a tab without the library's own spacing, which would push the label out of the bar. The library
 * also passes an opacity with which nobody sees that the tab is pressed.
 */
const TabButton = ({ style, isSelected, tab, ...props }: TabButtonProps) => {
  const isNewAssistant = useDueTour() === 'kwibo' && tab === Routes.KwiboWebViewPanelTrigger;
  const step = isNewAssistant
    ? { name: 'KwiboOnboardingStep2', ...KWIBO_STEP }
    : { name: `AccueilStep${nameOf(tab)}` };
  return (
    <ContextualHelpStep {...step} padding={0} parentWrapperStyle={[style, styles.tab]}>
      <PlatformPressable
        {...props}
        pressOpacity={0.3}
        aria-selected={isSelected ?? props['aria-selected']}
        style={[style, styles.tab]}
      />
    </ContextualHelpStep>
  );
};

/** Marks the tour of the assistant as seen when any guided tour ends. */
const AssistantTourEnd = () => {
  useEndOfTour('kwibo');
  return null;
};

const styles = StyleSheet.create({
  whole: { flex: 1 },
  tab: { padding: 0 },
  // Hides all tabs except the selected one. If they only lay below it, the customer could still reach them
  // with the keyboard.
  covered: { display: 'none' },
});

/**
 * Returns the name of a tab for the analytics and the tours. The assistant's tab has the name of the
 * assistant.
 */
const nameOf = (tab: string) => (tab === Routes.KwiboWebViewPanelTrigger ? Routes.Kwibo : tab);

/** Reports a press on a tab, even if it doesn't open the tab. */
const trackTabPress = (tab: string, isAssistantEnabled: boolean, isPBUser: boolean) => {
  const route = ReactNavigationHelper.getCurrentRoute()?.name ?? '';
  const isAssistant = tab === Routes.KwiboWebViewPanelTrigger;
  void AnalyticsService.trackClick(Clicks.Menu, route, {
    libelleMenu: nameOf(tab),
    route,
    feature_1_enabled: String(isAssistantEnabled),
    ...(isAssistant && {
      label: customSlugify(isPBUser ? 'Posez-moi une question' : 'envoi-question-kwibo'),
      pageField1: 'page-standard',
    }),
  });
};
