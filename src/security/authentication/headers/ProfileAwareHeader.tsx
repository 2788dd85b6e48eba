import { useFocusEffect } from '@react-navigation/native';
import { Icon, Paragraph, Title } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { getCurrentProfile, getLastUsedProfile, resetCurrentProfile } from '@zq/multi-profile';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MultiProfileRoutes } from '@/shared/navigation/packageRoutes';
import { Routes } from '@/shared/navigation/routes';
import { BankLogo } from './BankLogo';
import { LightHeader } from './LightHeader';

export type GoBack = () => 'next' | 'start' | void;

type ProfileAwareHeaderProps = {
  /** What stands in the middle. Below the logo the customer's name leads to the other ones. */
  titleMode: 'label' | 'logo';
  /** Runs first. After "next" the customer goes on with another way to sign in, and stays who they are. */
  onGoBack?: GoBack;
  /** Before the press on the customer's name leads to the other ones. */
  onOpenProfiles?: () => void;
};

/** For a device that several customers use: says whose turn it is, and leads back to their list. */
export const ProfileAwareHeader = ({ titleMode, onGoBack, onOpenProfiles }: ProfileAwareHeaderProps) => {
  const label = useProfileLabel();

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
            <Title kind="secondary" centered numberOfLines={1}>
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
          <Paragraph kind="semiTitle" centered underLine numberOfLines={1} onPress={openProfiles}>
            {label}
          </Paragraph>
        </View>
      )}
    </>
  );
};

/** The list of the profiles lies over this header: there the customer may rename theirs, or leave without a choice. */
const useProfileLabel = (): string => {
  const [label, setLabel] = useState(readLabel);
  useFocusEffect(useCallback(() => setLabel(readLabel()), []));
  return label;
};

const readLabel = () => (getCurrentProfile() ?? getLastUsedProfile())?.label ?? '';

const styles = StyleSheet.create({
  profile: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 1,
    maxWidth: '60%',
  },
  below: { alignSelf: 'center', margin: 16 },
  icon: { width: 24, height: 24, marginRight: 8 },
});
