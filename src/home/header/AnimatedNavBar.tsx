/*
 * Draws the product tabs of the home page and opens the product that is pressed. The first tab
 * stands for the page itself and can't be pressed. The other three come from `Tab` records, and
 * the middle one of them depends on whether the customer belongs to the private bank. A press is
 * tracked first, and then leads either to a tour that is due or to the product's page.
 */
import { useNavigation } from '@react-navigation/native';
import { customSlugify } from '@zq/analytics';
import {
  COLUMN_WIDTH,
  ContextualHelpStep,
  Paragraph,
  useComponentsTheme,
  useDimensions,
} from '@zq/components';
import { storage } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { useIsPBUser } from '@/shared/customer/privateBank';
import { openInTab } from '@/shared/navigation/inTab';
import { Routes, type Navigation, type RouteName } from '@/shared/navigation/routes';
import { remoteConfig } from '@/shared/remote-config';
import { NAVBAR_HEIGHT } from './measures';

/** Width of the window below which the four tabs need smaller gaps. */
const NARROW = 360;

/**
 * Describes a tab that can be pressed. Its label is the visible text, the React key and the source
 * of the analytics value, for example "epargner" for "Épargner". So labels must differ from each
 * other, and a new wording also changes what is reported.
 */
type Tab = {
  label: string;
  hint: string;
  route: RouteName;
  /** Tour that opens instead of the page while its flag is set. */
  onboarding?: {
    flag: 'playEmprunterOnboarding' | 'playEpargnerOnboarding' | 'playAssurerOnboarding';
    route: RouteName;
  };
};

const EMPRUNTER: Tab = {
  label: 'Emprunter',
  hint: 'Accéder à l’espace Emprunter',
  route: Routes.EspacePrets,
  onboarding: { flag: 'playEmprunterOnboarding', route: Routes.OnboardingEmprunterStack },
};
/**
 * The only one of these tabs without a tour, so a press opens its page directly.
 */
const INVESTIR: Tab = { label: 'Investir', hint: 'Accéder à l’espace Investir', route: Routes.Investir };
const EPARGNER: Tab = {
  label: 'Épargner',
  hint: 'Accéder à l’espace Épargner',
  route: Routes.Epargner,
  onboarding: { flag: 'playEpargnerOnboarding', route: Routes.OnboardingEpargnerStack },
};
const ASSURER: Tab = {
  label: 'Assurer',
  hint: 'Accéder à l’espace Assurance',
  route: Routes.Assurance,
  onboarding: { flag: 'playAssurerOnboarding', route: Routes.OnboardingAssuranceStack },
};

/** Tabs of the home page, which lead from the accounts to the bank's other products. */
export const AnimatedNavBar = observer(() => {
  const navigation = useNavigation<Navigation>();
  const [isPrivateBanking] = useIsPBUser();
  const { indicatorActiveBackgroundColor } = useComponentsTheme().components.topTabBar;
  // Below 360, the padding on each side falls from 8 to 3. That saves 10 for each tab and 40 for
  // the whole row. A window of exactly 360 keeps the wider padding.
  const tabStyle = [styles.tab, useDimensions().width < NARROW && styles.narrowTab];

  const open = ({ label, route, onboarding }: Tab) => {
    trackClickHere('AccueilNavbarProduit', { produit: customSlugify(label) });
    if (onboarding && isDue(onboarding.flag)) {
      navigation.navigate(onboarding.route);
    } else {
      openInTab(Routes.Accueil, route);
    }
  };

  return (
    <View style={styles.bar} accessibilityRole="tablist" accessibilityLabel="Barre de navigation principale">
      <ContextualHelpStep name="AccueilStep3">
        <View
          style={[tabStyle, styles.selected, { borderBottomColor: indicatorActiveBackgroundColor }]}
          accessible
          accessibilityRole="tab"
          aria-selected
          accessibilityLabel="Comptes"
          accessibilityHint="Accéder à l’espace Comptes"
        >
          <Label kind="semiLarge">Comptes</Label>
        </View>
      </ContextualHelpStep>
      {[EMPRUNTER, isPrivateBanking ? INVESTIR : EPARGNER, ASSURER].map((tab) => (
        <Pressable
          key={tab.label}
          style={tabStyle}
          hitSlop={7}
          accessibilityRole="tab"
          aria-selected={false}
          accessibilityLabel={tab.label}
          accessibilityHint={tab.hint}
          onPress={() => open(tab)}
        >
          <Label kind="semi">{tab.label}</Label>
        </Pressable>
      ))}
    </View>
  );
});

/**
 * The remote switch applies to all three tours: while it is off, the pages open whatever the flags
 * say. A flag that was never stored counts as false. This only reads the flag and doesn't clear
 * it.
 */
const isDue = (flag: NonNullable<Tab['onboarding']>['flag']) =>
  remoteConfig.getBoolean('display_new_accueil_introduction') && storage.Global.getItem(flag, false);

/** Label that doesn't grow with the system's text size, because the four tabs share one line. */
const Label = ({ kind, children }: { kind: 'semi' | 'semiLarge'; children: string }) => (
  <Paragraph kind={kind} kindColor="reverse" maxFontSizeMultiplier={1} numberOfLines={1}>
    {children}
  </Paragraph>
);

/**
 * Padding and border count within a height in React Native, so the underline doesn't make the
 * selected tab taller than the others.
 */
const styles = StyleSheet.create({
  bar: {
    height: NAVBAR_HEIGHT,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    // On a tablet, the tabs are as wide as the page below them, not as the header.
    alignSelf: 'center',
    width: '100%',
    maxWidth: COLUMN_WIDTH,
    paddingHorizontal: 16,
  },
  tab: { height: 30, paddingHorizontal: 8, paddingBottom: 8 },
  narrowTab: { paddingHorizontal: 3 },
  selected: { borderBottomWidth: 1.5 },
});
