/*
 * Draws the row of icons above the tabs: a first button that varies, then the notifications and
 * the logout. The assistant's settings decide whether the first one opens the contacts or the
 * configuration of the widgets. Each button sits in a step of a tour where one can point at it,
 * except the logout. The click names are passed in from `IconBar`, so they can be compared in one
 * place.
 */
import { useNavigation } from '@react-navigation/native';
import {
  ContextualHelpStep,
  Icon,
  MovingView,
  PressableIcon,
  useComponentsTheme,
  type Picture,
} from '@zq/components';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { NotificationIconBadge } from '@/home/alerts/NotificationIconBadge';
import { IconBadgeButton } from '@/security/authentication/logout/IconBadgeButton';
import { LogoutButton } from '@/security/authentication/logout/LogoutButton';
import type { ClickKey } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import { useKwiboTabbarSettings } from '@/shared/assistant/useKwiboTabbarSettings';
import { openInTab } from '@/shared/navigation/inTab';
import { Routes, type Navigation } from '@/shared/navigation/routes';
import { KWIBO_STEP, useDueTour } from '../tours/dueTour';
import { ICON_BAR_HEIGHT } from './measures';
import { useScrollAnimationHomeStyle } from './useScrollAnimationHomeStyle';

export const IconBar = observer(() => {
  // Only the fade is applied here. The upward movement belongs to the header, which wraps this bar
  // in a view of its own.
  const { animatedStylesOpacity } = useScrollAnimationHomeStyle();
  // If the assistant replaces the contact tab, the contact button is here instead.
  const isContactHere = useKwiboTabbarSettings().enabled;
  // The contact button serves two tours, but it can carry only one step at a time. The step of the
  // "kwibo" tour also brings its own settings, while the other has just a name.
  const contactStep =
    useDueTour() === 'kwibo'
      ? { name: 'KwiboOnboardingStep1', ...KWIBO_STEP }
      : { name: 'AccueilStepContact' };
  return (
    <MovingView style={[styles.bar, animatedStylesOpacity]} accessibilityLabel="Synthèse des comptes">
      {isContactHere ? (
        <ContextualHelpStep {...contactStep}>
          <ContactButton analyticClickName="AccueilNavbarIconContact" />
        </ContextualHelpStep>
      ) : (
        <ContextualHelpStep name="AccueilStep1">
          <AddWidgetButton analyticClickName="AccueilNavbarIconAddWidget" />
        </ContextualHelpStep>
      )}
      <ContextualHelpStep name="AccueilStep2">
        <NotificationIconBadge kind="light" analyticClickName="AccueilNavbarIconNotification" />
      </ContextualHelpStep>
      <LogoutButton analyticClickName="AccueilLogout" />
    </MovingView>
  );
});

type ButtonProps = { analyticClickName: ClickKey };

const AddWidgetButton = ({ analyticClickName }: ButtonProps) => {
  // The button tracks its click itself and then opens the configuration above the current page.
  const { navigate } = useNavigation<Navigation>();
  return (
    <PressableIcon
      icon="ico_add_widget"
      kind="light"
      accessibilityLabel="ajouter un widget"
      onPress={() => {
        trackClickHere(analyticClickName);
        navigate(Routes.WidgetsConfiguration);
      }}
    />
  );
};

const ContactButton = ({ analyticClickName }: ButtonProps) => {
  // The picture is drawn in `currentColor`, so this theme colour decides how it looks. The key is
  // spelled this way in the theme.
  const { iconLigthColor } = useComponentsTheme().components.notification;
  return (
    <IconBadgeButton
      icon={<Icon name={ContactIcon} color={iconLigthColor} size={24} />}
      accessibilityLabel="Accéder aux contacts"
      onPress={() => {
        trackClickHere(analyticClickName);
        openInTab(Routes.Accueil, Routes.ContactHub);
      }}
    />
  );
};

/** Picture of a handset and an envelope. */
const ContactIcon: Picture = {
  viewBox: '0 0 24 24',
  color: 'currentColor',
  shapes: [
    [
      'path',
      { d: 'M4 5h3l1.5 4-2 1.5a11 11 0 0 0 6 6l1.5-2 4 1.5v3a2 2 0 0 1-2 2A15 15 0 0 1 2 7a2 2 0 0 1 2-2z' },
    ],
    ['rect', { x: 12.5, y: 3, width: 9.5, height: 7, rx: 1 }],
    ['path', { d: 'M12.5 4.5l4.75 3L22 4.5' }],
  ],
};

/**
 * The same height goes into the movement of the header's rows. Change the constant rather than
 * this style, or the two no longer match.
 */
const styles = StyleSheet.create({
  bar: {
    height: ICON_BAR_HEIGHT,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    columnGap: 24,
  },
});
