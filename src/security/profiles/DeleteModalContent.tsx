/*
 * Asks for the final decision on deleting a profile or, if `deletable` is false, gives the reason
 * for the refusal and a single button to leave. "Oui" runs `remove` through `changeProfiles`: the
 * stored profile is deleted, the application restarts if need be, then the caller's selection is
 * cleared and the panel closes. While a change is under way, "Oui" shows as loading and the other
 * button is disabled.
 */
import { useAnalyticsContext } from '@zq/analytics';
import { Button, ButtonLabel, Icon, Paragraph, Title } from '@zq/components';
import { deleteProfileFromStorage, useCurrentProfile, type Profile } from '@zq/multi-profile';
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { startAnew } from '@/links/startAnew';
import { changeProfiles, isProfileChangeUnderWay } from './profileChange';
import { profileWord } from './texts';

type Props = {
  profile: Profile;
  /** False if this customer approves operations on this device. They must deactivate that first. */
  deletable: boolean;
  zqSiteBaseUrl: string;
  profileCount: string;
  emplacement: string;
  clearSelection: () => void;
  close: () => void;
};

/** Panel that asks once more before a profile is deleted, or explains why it can't be. */
export const DeleteModalContent = observer(
  ({ profile, deletable, zqSiteBaseUrl, profileCount, emplacement, clearSelection, close }: Props) => {
    const { trackClick } = useAnalyticsContext();
    const isCurrent = useCurrentProfile()?.localId === profile.localId;
    const isDeleting = isProfileChangeUnderWay();

    // The fixed 'false' fits because `track` runs only for a deletable profile. In the other case
    // `keep` sends its own event with 'true'.
    const track = (buttonLabel: string) =>
      trackClick.finalConfirmDeleteProfile(
        emplacement,
        profileCount,
        String(isCurrent),
        'false',
        buttonLabel,
      );

    const remove = async () => {
      track('oui');
      await deleteProfileFromStorage(profile, zqSiteBaseUrl);
      // `isCurrent` comes from the render in which the customer pressed "Oui", so the deletion
      // above doesn't alter it. Deleting the current profile restarts the application, except from
      // 'authentification'.
      if (isCurrent && emplacement !== 'authentification') {
        startAnew();
      }
      clearSelection();
      close();
    };
    const confirm = () =>
      void changeProfiles({
        origin: 'DeleteModalContent#remove',
        // A failure skips the rest of `remove`, so the panel is closed here instead and the
        // selection stays. The error is thrown again because `changeProfiles` would otherwise take
        // the run for a success.
        run: () =>
          remove().catch((error: Error) => {
            close();
            throw error;
          }),
        onFailureRead: () => startAnew(),
      });

    const keep = () => {
      if (deletable) {
        track('non');
      } else {
        trackClick.unableToDeleteProfile(emplacement, profileCount, String(isCurrent), 'true');
      }
      close();
    };

    return (
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Icon name="ico_corbeille_big" style={styles.icon} />
        <Title kind="secondary" centered>{`Suppression de l'${profileWord()}`}</Title>
        <Paragraph centered>
          {deletable
            ? `La suppression du profil "${profile.label}" empêchera son utilisation sur ce périphérique.`
            : 'Pour supprimer ce profil, vous devez au préalable désactiver le Vigilo'}
        </Paragraph>
        {deletable && (
          <Button accessibilityLabel="Oui" loading={isDeleting} onPress={confirm}>
            <ButtonLabel>Oui</ButtonLabel>
          </Button>
        )}
        <Button
          kind="dark-outline"
          accessibilityLabel={deletable ? 'Non' : 'Annuler'}
          disabled={isDeleting}
          onPress={keep}
        >
          <ButtonLabel>{deletable ? 'Non' : 'Annuler'}</ButtonLabel>
        </Button>
      </ScrollView>
    );
  },
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16 },
  icon: { width: 64, height: 64 },
});
