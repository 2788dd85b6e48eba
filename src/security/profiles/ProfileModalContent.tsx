/*
 * Shows the profiles in a panel, the current one first, with links for renaming, deleting and
 * adding one. Choosing another profile restarts the application with it, while choosing the
 * current one only closes the panel. The links close the panel too, then open their screen and
 * hand on `emplacement`.
 */
import { Button, ButtonLabel, Spinner, Title, Wrapper, useModalContext } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { useCurrentProfile, useProfiles, type Profile } from '@zq/multi-profile';
import { StyleSheet } from 'react-native';
import { startAnew } from '@/links/startAnew';
import { MultiProfileRoutes } from '@/shared/navigation/packageRoutes';
import type { RouteName } from '@/shared/navigation/routes';
import { ProfileList } from './ProfileList';
import { ProfileAction } from './ProfilesCTA';
import { ProfileTile } from './ProfileTile';

/** List of the profiles in a panel, for screens from which the customer can change to another one. */
export const ProfileModalContent = ({ emplacement }: { emplacement: string }) => {
  const { closeModal } = useModalContext();
  const profiles = useProfiles();
  const current = useCurrentProfile();
  // Until the list has loaded, the panel shows only a spinner, so neither the links nor the tiles
  // can be pressed.
  if (profiles === 'loading') {
    return <Spinner size="large" />;
  }

  // Returns a handler, so calling `open(route)` during the render doesn't navigate yet. The panel
  // closes first, so that it doesn't stay over the screen that opens.
  const open = (route: RouteName) => () => {
    closeModal();
    ReactNavigationHelper.navigate(route, { emplacement });
  };
  const choose = (profile: Profile) => {
    // Compares ids, because the current profile and the one in the list may be different objects.
    // Without a current profile, a choice closes the panel and restarts nothing.
    if (current && current.localId !== profile.localId) {
      startAnew({ profile });
    }
    closeModal();
  };
  return (
    <ProfileList<Profile>
      profiles={profiles}
      lastUsedProfile={current}
      titleKind="semi"
      renderProfile={(profile) => <ProfileTile profile={profile} onPress={choose} />}
      ListHeaderComponent={
        <Wrapper kind="large">
          <Title kind="secondary" centered>
            Gérer vos abonnements
          </Title>
        </Wrapper>
      }
      ListFooterComponent={
        <Wrapper centered marginVertical style={styles.actions}>
          <ProfileAction
            icon="ico_editer_informations_dark"
            onPress={open(MultiProfileRoutes.RENAME_PROFILE)}
          >
            Renommer un abonnement
          </ProfileAction>
          <ProfileAction icon="ico_corbeille" onPress={open(MultiProfileRoutes.DELETE_PROFILE)}>
            Supprimer un abonnement
          </ProfileAction>
          <Button
            kind="dark-outline"
            size="small"
            accessibilityLabel="Ajouter un abonnement"
            onPress={open(MultiProfileRoutes.ADD_PROFILE)}
          >
            <ButtonLabel>Ajouter un abonnement</ButtonLabel>
          </Button>
        </Wrapper>
      }
    />
  );
};

const styles = StyleSheet.create({ actions: { alignItems: 'center', gap: 24 } });
