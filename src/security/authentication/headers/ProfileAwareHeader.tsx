import { useFocusEffect } from '@react-navigation/native';
import { Icon, Paragraph, Title, useComponentsTheme, useFittedText, useIsTextEnlarged } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { getCurrentProfile, getLastUsedProfile, resetCurrentProfile } from '@zq/multi-profile';
import { useCallback, useState } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { MultiProfileRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import { BankLogo } from './BankLogo';
import { LightHeader } from './LightHeader';

export type GoBack = () => 'next' | 'start' | void;

type ProfileAwareHeaderProps = {
  /**
   * label: the customer's name. logo: the bank's logo, and below it the name as a link to
   * the list of customers.
   */
  titleMode: 'label' | 'logo';
  /**
   * Runs first. If it returns "next", the next sign-in procedure opens, and the header
   * itself doesn't go back.
   */
  onGoBack?: GoBack;
  /** Runs before a press on the customer's name opens the list of customers. */
  onOpenProfiles?: () => void;
};

/**
 * Header for a device that several customers use. It shows the current customer, and leads back to the list.
 */
export const ProfileAwareHeader = ({ titleMode, onGoBack, onOpenProfiles }: ProfileAwareHeaderProps) => {
  const label = useProfileLabel();
  const { title, paragraph } = useComponentsTheme().components.common;
  const { width } = useWindowDimensions();
  const look = titleMode === 'label' ? title.secondary : paragraph.semiTitle;
  const lines = useIsTextEnlarged() ? 2 : 1;
  const name = {
    numberOfLines: lines,
    style: [styles.name, useFittedText(label, look, width * SHARE - ICON, lines)],
  };

  const goBack = () => {
    if (onGoBack?.() === 'next') {
      return;
    }
    if (ReactNavigationHelper.getCurrentRoute()?.name === Routes.VKAuthentication) {
      ReactNavigationHelper.navigate(Routes.GaugeHome);
    } else {
      resetCurrentProfile();
      ReactNavigationHelper.navigate(MultiProfileRoutes.PROFILE_LIST_BEFORE_GAUGE);
    }
  };

  const openProfiles = () => {
    onOpenProfiles?.();
    ReactNavigationHelper.navigate(MultiProfileRoutes.PROFILE_LIST_BEFORE_GAUGE);
  };

  return (
    <>
      <LightHeader displayBackButton onBackPress={goBack}>
        {titleMode === 'label' ? (
          <View style={styles.profile}>
            <Icon name="ico_profile" style={styles.icon} />
            <Title kind="secondary" centered {...name}>
              {label}
            </Title>
          </View>
        ) : (
          <BankLogo />
        )}
      </LightHeader>
      {titleMode === 'logo' && (
        <View style={[styles.profile, styles.below]}>
          <Icon name="ico_profile" style={styles.icon} />
          <Paragraph kind="semiTitle" centered underLine {...name} onPress={openProfiles}>
            {label}
          </Paragraph>
        </View>
      )}
    </>
  );
};

/**
 * Returns the name of the current customer. Reads it again when the screen gets the focus, because the
 * customer may have renamed their profile in the list.
 */
const useProfileLabel = (): string => {
  const [label, setLabel] = useState(readLabel);
  useFocusEffect(useCallback(() => setLabel(readLabel()), []));
  return label;
};

const readLabel = () => (getCurrentProfile() ?? getLastUsedProfile())?.label ?? '';

/** Part of the screen's width that the icon and the name can take. */
const SHARE = 0.6;
/** Width of the icon with its margin. */
const ICON = 32;

const styles = StyleSheet.create({
  profile: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 1,
    maxWidth: `${100 * SHARE}%`,
  },
  name: { flexShrink: 1 },
  below: { alignSelf: 'center', margin: 16 },
  icon: { width: 24, height: 24, marginRight: 8 },
});
