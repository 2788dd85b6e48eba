/*
 * Lets the customer pick the profile to go on with, once the profiles, their approval status and
 * the last used one are known. One hook supplies all three, and they decide what shows: a loading
 * page, an empty state or a list of tiles. Pressing a tile reports the choice and then hands the
 * profile to `startAnew`. The screen serves two routes, which differ here in the place name sent
 * with the analytics.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import { useCallback } from 'react';
import { startAnew } from '@/links/startAnew';
import { MultiProfileRoutes } from '@/shared/navigation/packageRoutes';
import type { ScreenProps } from '@/shared/navigation/routes';
import { isProfileChangeUnderWay } from './profileChange';
import { ProfileList, ProfileListEmptyComponent } from './ProfileList';
import { ProfilePage, ProfilesLoading } from './ProfilePage';
import { ProfilesCTA } from './ProfilesCTA';
import { ProfileTile } from './ProfileTile';
import { useProfilesWithEnrolledOOBStatus, type ProfileWithStatus } from './useProfilesWithEnrolledOOBStatus';

/**
 * Screen on which customers of this device choose their profile. It also leads to adding,
 * renaming and deleting profiles.
 */
export const ProfilesScreen = ({ route }: ScreenProps<'PROFILE_LIST' | 'PROFILE_LIST_BEFORE_GAUGE'>) => {
  const emplacement =
    route.name === MultiProfileRoutes.PROFILE_LIST_BEFORE_GAUGE ? 'authentification' : 'autres';
  const { trackScreen, trackClick } = useAnalyticsContext();
  const [profiles, lastUsed] = useProfilesWithEnrolledOOBStatus();

  // Reports a view on each focus, and again if the profiles change while the screen has it.
  // Nothing goes out during loading, as there is no count yet.
  useFocusEffect(
    useCallback(() => {
      if (profiles !== 'loading') {
        trackScreen.profileList(emplacement, String(profiles.length));
      }
    }, [emplacement, profiles, trackScreen]),
  );

  if (profiles === 'loading' || lastUsed === 'loading') {
    return <ProfilesLoading />;
  }

  const footer = <ProfilesCTA addProfileRoute={MultiProfileRoutes.ADD_PROFILE} emplacement={emplacement} />;
  // A single profile leaves nothing to choose, so it gets the empty state too, with the same
  // footer.
  if (profiles.length < 2) {
    return (
      <ProfilePage>
        <ProfileListEmptyComponent />
        {footer}
      </ProfilePage>
    );
  }

  // Taken from `profiles` itself, so that `enterAs` can compare objects with `===`. If there is no
  // match, the report carries an empty text instead of "true" or "false".
  const lastUsedProfile = profiles.find(({ localId }) => localId === lastUsed?.localId);
  const enterAs = (profile: ProfileWithStatus) => {
    // This profile may be the one that is being deleted.
    if (isProfileChangeUnderWay()) {
      return;
    }
    trackClick.profileTile(
      emplacement,
      String(profiles.length),
      lastUsedProfile ? String(profile === lastUsedProfile) : '',
      String(profile.isProfileEnrolledOOB),
    );
    startAnew({ profile });
  };
  return (
    <ProfilePage>
      <ProfileList
        profiles={profiles}
        lastUsedProfile={lastUsedProfile}
        renderProfile={(profile) => (
          <ProfileTile
            profile={profile}
            isProfileEnrolledOOB={profile.isProfileEnrolledOOB}
            onPress={enterAs}
          />
        )}
        ListFooterComponent={footer}
      />
    </ProfilePage>
  );
};
