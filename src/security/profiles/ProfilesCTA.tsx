/*
 * Shows the ways to the screens that rename, delete and add a profile, and tracks each press
 * before it navigates. Renaming and deleting appear once the list has loaded with at least two
 * profiles. Adding is always shown, but is disabled when the count reaches the maximum from the
 * remote configuration.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import { Button, ButtonLabel, LinkWithIcon, Wrapper, type IconName } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { getProfileCount, useProfiles } from '@zq/multi-profile';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { MultiProfileRoutes } from '@/shared/navigation/packageRoutes';
import type { RouteName } from '@/shared/navigation/routes';
import { remoteConfig } from '@/shared/remote-config';
import { profileWord } from './texts';

type Props = { addProfileRoute: RouteName; emplacement: string };

/** Links below the list of profiles, for adding, renaming and deleting one. */
export const ProfilesCTA = ({ addProfileRoute, emplacement }: Props) => {
  const { trackClick } = useAnalyticsContext();
  const profiles = useProfiles();
  const [count, setCount] = useState(0);
  // Reads the count again at each focus, so it is up to date when the customer returns from adding
  // or deleting a profile. Until the first focus it is 0.
  useFocusEffect(useCallback(() => setCount(getProfileCount()), []));

  const maximum = remoteConfig.getNumber('max_profiles');
  // A maximum of 0 means no limit. With a maximum of 5, a fourth profile leaves the button enabled
  // and a fifth disables it.
  const isFull = maximum !== 0 && count >= maximum;
  const word = profileWord();

  // `track` is the name of a method of `trackClick` and must match it exactly: 'renameProfile'
  // calls `trackClick.renameProfile`.
  const open = (track: string, route: RouteName) => () => {
    trackClick[track](emplacement, String(count));
    ReactNavigationHelper.navigate(route, { emplacement });
  };
  const addLabel = `Ajouter un autre ${word} ZQ`;
  return (
    <Wrapper centered marginVertical marginHorizontal style={styles.actions}>
      {profiles !== 'loading' && profiles.length > 1 && (
        <>
          <ProfileAction
            icon="ico_editer_informations_dark"
            onPress={open('renameProfile', MultiProfileRoutes.RENAME_PROFILE)}
          >
            {`Renommer un ${word} ZQ`}
          </ProfileAction>
          <ProfileAction
            icon="ico_corbeille"
            onPress={open('deleteProfile', MultiProfileRoutes.DELETE_PROFILE)}
          >
            {`Supprimer un ${word} ZQ`}
          </ProfileAction>
        </>
      )}
      <Button
        kind="dark-outline"
        accessibilityLabel={addLabel}
        disabled={isFull}
        onPress={open('addNewProfile', addProfileRoute)}
      >
        <ButtonLabel>{addLabel}</ButtonLabel>
      </Button>
    </Wrapper>
  );
};

type ActionProps = { icon: IconName; children: string; onPress: () => void };

/**
 * `ProfileModalContent` uses this link too, so a change of its look shows in both places.
 */
export const ProfileAction = ({ icon, children, onPress }: ActionProps) => (
  <LinkWithIcon kind="semi" underlined iconSource={icon} imageStyle={styles.icon} onPress={onPress}>
    {children}
  </LinkWithIcon>
);

const styles = StyleSheet.create({
  actions: { alignItems: 'center', gap: 24 },
  icon: { width: 24, height: 24 },
});
