/*
 * Shows the profiles as radio tiles, remembers which one is chosen and opens a panel to confirm
 * its deletion. The screen itself deletes nothing: `useDeletionPopin` opens `DeleteModalContent`,
 * which does the work and calls back to clear the selection. The enrolment status that comes with
 * each profile decides whether the panel offers the deletion and which events are tracked. During
 * a profile change the tiles ignore presses and the buttons are blocked.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import { Paragraph, Wrapper } from '@zq/components';
import { useSDKContext } from '@zq/core';
import { getLastUsedSerializedProfileId } from '@zq/multi-profile';
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import type { ScreenProps } from '@/shared/navigation/routes';
import { openPanel } from '@/shared/presence/openPanel';
import { DeleteModalContent } from './DeleteModalContent';
import { isProfileChangeUnderWay } from './profileChange';
import { ProfileList } from './ProfileList';
import { ProfileDecision, ProfilePage, ProfilesLoading } from './ProfilePage';
import { ProfileTile } from './ProfileTile';
import { useProfilesWithEnrolledOOBStatus, type ProfileWithStatus } from './useProfilesWithEnrolledOOBStatus';

/** Screen on which the customer chooses a profile to delete from this device. */
export const DeleteProfileScreen = observer(({ route, navigation }: ScreenProps<'DELETE_PROFILE'>) => {
  const { emplacement = '' } = route.params ?? {};
  const { trackScreen, trackClick } = useAnalyticsContext();
  // Otherwise, a customer could delete a profile that still approves payments.
  const [profiles] = useProfilesWithEnrolledOOBStatus({ mustWait: true });
  // Holds the id and not the profile, so the choice survives a reload of the list. Once the
  // profile is gone from the list, `selected` is undefined even if the id is still here.
  const [selectedId, select] = useState<string>();
  const confirmDeletion = useDeletionPopin(emplacement, () => select(undefined));

  useFocusEffect(
    useCallback(() => {
      // `profiles` is a dependency, so a new list that arrives while the screen has the focus
      // reports the view again.
      if (profiles !== 'loading') {
        trackScreen.deleteProfile(emplacement, String(profiles.length));
      }
    }, [emplacement, profiles, trackScreen]),
  );

  // All hooks must stay above this return, because React needs the same hooks in the same order at
  // each render.
  if (profiles === 'loading') {
    return <ProfilesLoading />;
  }
  const count = String(profiles.length);
  const selected = profiles.find(({ localId }) => localId === selectedId);
  const isChanging = isProfileChangeUnderWay();
  // "Supprimer" needs a selection and more than one profile. With a single profile in the list,
  // the customer can select it but not go on to delete it.
  return (
    <ProfilePage>
      <ProfileList
        profiles={profiles}
        renderProfile={(profile) => (
          <ProfileTile
            profile={profile}
            iconType={profile === selected ? 'selected' : 'unselected'}
            isProfileEnrolledOOB={profile.isProfileEnrolledOOB}
            onPress={({ localId }) => isChanging || select(localId)}
          />
        )}
        ListHeaderComponent={
          <Wrapper marginHorizontal marginVertical={24}>
            <Paragraph>
              {"Sélectionner l'identifiant que vous ne souhaitez plus utiliser dans votre application ZQ."}
            </Paragraph>
          </Wrapper>
        }
        ListFooterComponent={
          <ProfileDecision
            label="Supprimer"
            disabled={!selected || profiles.length === 1}
            loading={isChanging}
            onConfirm={() => {
              trackClick.deleteSelectedProfile(emplacement, count);
              if (selected) {
                confirmDeletion(selected, count);
              }
            }}
            onCancel={() => {
              trackClick.cancelDeleteProfile(emplacement, count);
              navigation.goBack();
            }}
          />
        }
      />
    </ProfilePage>
  );
});

/**
 * Returns a function that opens the panel for one profile. The contexts are read here because that
 * function runs when a button is pressed, where hooks can't be called.
 */
const useDeletionPopin = (emplacement: string, clearSelection: () => void) => {
  const { trackScreen, trackClick } = useAnalyticsContext();
  const { zqSiteBaseUrl } = useSDKContext();

  return (profile: ProfileWithStatus, profileCount: string) => {
    // Taken when the panel opens. An enrolled profile gets the explanation instead of the
    // question, and its opening and closing are tracked under separate events.
    const isEnrolled = profile.isProfileEnrolledOOB;
    const isLastUsed = String(profile.localId === getLastUsedSerializedProfileId());

    const reportShown = () =>
      isEnrolled
        ? trackScreen.popinUnableToDeleteProfileOOB(emplacement, profileCount, 'true', isLastUsed)
        : trackScreen.popinConfirmDeleteProfile(emplacement, profileCount, 'false');
    const reportClosed = () =>
      isEnrolled
        ? trackClick.crossCloseUnableToDeletePopin(emplacement, profileCount, isLastUsed, 'true')
        : trackClick.crossCloseDeletePopin(emplacement, profileCount, 'false', isLastUsed);

    // The content refers to `close` while this constant is still being assigned. That works
    // because the arrow function reads it only at a later press. Passing `close` itself would read
    // it too early and throw a ReferenceError.
    const close = openPanel({
      uniqueID: 'MultiProfile_DeleteProfileScreen',
      // If the customer closes the panel, both callbacks report it. The bank relies on this.
      modalProps: { onModalHide: reportClosed },
      onUserClose: reportClosed,
      onShowModal: reportShown,
      modalChildren: (
        <DeleteModalContent
          profile={profile}
          deletable={!isEnrolled}
          zqSiteBaseUrl={zqSiteBaseUrl}
          profileCount={profileCount}
          emplacement={emplacement}
          clearSelection={clearSelection}
          close={() => close()}
        />
      ),
    });
  };
};
