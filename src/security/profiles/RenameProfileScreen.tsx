/*
 * Renames one profile at a time, in two stages on the same screen. `editedId` decides the stage:
 * while it matches no profile, the rows are tiles to press; once it matches one, that row becomes
 * a field, the others disappear and the buttons show below. Confirming goes through
 * `changeProfiles`, which blocks a second change and reports failures. `observer` is needed
 * because its flag is a MobX value, not React state, and the confirm button must follow it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import { Paragraph, Wrapper, useModalContext } from '@zq/components';
import { useSDKContext } from '@zq/core';
import { getProfileLabelForAppType, updateProfileLabel, useProfiles, type Profile } from '@zq/multi-profile';
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import type { ScreenProps } from '@/shared/navigation/routes';
import { changeProfiles, isProfileChangeUnderWay } from './profileChange';
import { ProfileLabelInput } from './ProfileLabelInput';
import { ProfileList } from './ProfileList';
import { ProfileDecision, ProfilePage, ProfilesLoading } from './ProfilePage';
import { ProfileTile } from './ProfileTile';
import { profileWord, takenLabel } from './texts';
import { useLabel } from './useLabel';

/** Screen on which the customer chooses a profile and types another name in its row. */
export const RenameProfileScreen = observer(({ route }: ScreenProps<'RENAME_PROFILE'>) => {
  const { emplacement = '' } = route.params ?? {};
  const { trackScreen, trackClick } = useAnalyticsContext();
  const { zqSiteBaseUrl } = useSDKContext();
  const { setModalSettings } = useModalContext();
  const profiles = useProfiles();
  const [editedId, edit] = useState<string>();
  const [label, onLabelChange] = useLabel();

  useFocusEffect(
    useCallback(() => {
      if (profiles !== 'loading') {
        trackScreen.renameProfile(emplacement, String(profiles.length));
      }
    }, [emplacement, profiles, trackScreen]),
  );

  if (profiles === 'loading') {
    return <ProfilesLoading />;
  }
  const count = String(profiles.length);
  // Looked up again in each render, so that `profile === edited` compares objects of the same
  // list. If the profile has gone, this is undefined and the tiles return.
  const edited = profiles.find(({ localId }) => localId === editedId);

  const pick = (profile: Profile) => {
    trackClick.profileToRename(emplacement, count);
    // Starts from the present name, so confirming without typing keeps it.
    onLabelChange(profile.label);
    edit(profile.localId);
    trackScreen.renameProfileEdition(emplacement, count);
  };
  const cancel = () => {
    trackClick.cancelRenameProfile(emplacement, count);
    // The screen has kept its focus, so the focus effect doesn't report this return to the list.
    trackScreen.renameProfile(emplacement, count);
    edit(undefined);
  };
  const rename = async (profile: Profile) => {
    trackClick.confirmRenameProfile(emplacement, count);
    // The profile's own name is allowed: "Baptiste" can be confirmed unchanged, but can't become
    // "Identifiant 1" if another profile has that name. The comparison is exact, so case and
    // spaces count.
    if (label !== profile.label && profiles.some((other) => other.label === label)) {
      trackScreen.popinRenameProfileDuplicatedLabel(emplacement, count);
      setModalSettings(takenLabel('MultiProfile_RenameProfileScreen', getProfileLabelForAppType()));
      // Ends without an error, so `changeProfiles` reports no failure and the row stays open for
      // another name.
      return;
    }
    await updateProfileLabel({ ...profile, label }, zqSiteBaseUrl);
    // Not reached if the update fails. The error goes to `changeProfiles`, and the row stays open.
    edit(undefined);
  };

  return (
    <ProfilePage>
      <ProfileList
        profiles={profiles}
        renderProfile={(profile) =>
          !edited ? (
            <ProfileTile profile={profile} iconType="editable" onPress={pick} />
          ) : profile === edited ? (
            <Wrapper marginHorizontal>
              <ProfileLabelInput profile={profile} onLabelChange={onLabelChange} />
            </Wrapper>
          ) : null
        }
        ListHeaderComponent={
          <Wrapper marginHorizontal marginVertical={24}>
            <Paragraph>{`Sélectionner le nom de l'${profileWord()} que vous souhaitez modifier.`}</Paragraph>
          </Wrapper>
        }
        ListFooterComponent={
          edited && (
            <ProfileDecision
              label="Valider"
              loading={isProfileChangeUnderWay()}
              onConfirm={() =>
                void changeProfiles({ origin: 'RenameProfileScreen#rename', run: () => rename(edited) })
              }
              onCancel={cancel}
            />
          )
        }
      />
    </ProfilePage>
  );
});
