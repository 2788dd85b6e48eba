/*
 * Lets the customer name a new profile, then creates it, switches the device to it and starts the
 * application anew. `ProfileLabelInput` passes each change of the name to `useLabel`, and `add`
 * works with the label held there. Confirming runs `add` through `changeProfiles`, while
 * `isProfileChangeUnderWay` decides whether the buttons show as loading. A name that another
 * stored profile already has ends `add` early, before a profile is created.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import { AuthenticationQueueManager } from '@zq/authentication';
import { Page, PageScrollView, Paragraph, SharedStatusBar, Wrapper, useModalContext } from '@zq/components';
import { storage, useSDKContext } from '@zq/core';
import {
  createProfile,
  getAllProfiles,
  setupProfiles,
  switchToProfile,
  useProfiles,
} from '@zq/multi-profile';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { startAnew } from '@/links/startAnew';
import type { ScreenProps } from '@/shared/navigation/routes';
import { changeProfiles, isProfileChangeUnderWay } from './profileChange';
import { ProfileLabelInput } from './ProfileLabelInput';
import { ProfileDecision, ProfilePage } from './ProfilePage';
import { profileWord, takenLabel } from './texts';
import { useLabel } from './useLabel';

type Props = ScreenProps<'ADD_PROFILE'> & {
  /** Clears the application's data of the former customer. */
  cleanUp?: () => void;
};

/** Screen that adds a profile for another customer of this device, who then signs in. */
export const AddProfileScreen = observer(({ route, navigation, cleanUp }: Props) => {
  const { emplacement = '' } = route.params ?? {};
  const { trackScreen, trackClick } = useAnalyticsContext();
  const { zqSiteBaseUrl } = useSDKContext();
  const { setModalSettings } = useModalContext();
  const [label, onLabelChange] = useLabel();
  const profiles = useProfiles();
  const isListed = profiles !== 'loading';
  // Empty until the list has loaded, so a click reported before then carries no number.
  const count = isListed ? String(profiles.length) : '';

  useFocusEffect(
    useCallback(() => {
      // Waits for the list, so that the view is reported with a real number. If the count changes
      // while the screen has the focus, the view is reported again.
      if (isListed) {
        trackScreen.addProfile(emplacement, count);
      }
    }, [count, emplacement, isListed, trackScreen]),
  );

  const add = async () => {
    trackClick.confirmAddProfile(emplacement, count);
    await setupProfiles(zqSiteBaseUrl);
    // `setupProfiles` may have stored the current customer's profile, with its name, just now.
    const stored = await getAllProfiles(zqSiteBaseUrl);
    // The comparison is exact, so "Maison" and "maison" count as two names. On a match the
    // customer stays on the screen and can type another name.
    if (stored.some((profile) => profile.label === label)) {
      trackScreen.popinAddProfileDuplicatedLabel(emplacement, count);
      setModalSettings(takenLabel('MultiProfile_AddProfileScreen', profileWord()));
      return;
    }
    // Set only after the name has been accepted, so a refused name leaves this flag as it was.
    storage.Global.setItem('shouldEnrollUsersPush', true);
    const profile = createProfile(label);
    // The steps below need a completed switch. If it rejects, the restart, `clearRecovery` and
    // `cleanUp` are all skipped, and the error goes to `changeProfiles`.
    await switchToProfile(profile, zqSiteBaseUrl);
    startAnew({ profile });
    AuthenticationQueueManager.clearRecovery();
    cleanUp?.();
  };

  const cancel = () => {
    trackClick.cancelAddProfile(emplacement, count);
    navigation.goBack();
  };

  return (
    <ProfilePage kind="default">
      <PageScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.content}
      >
        <View style={styles.question}>
          <Paragraph>
            {`Pour reconnaître facilement votre ${profileWord()}, veuillez le nommer. Le libellé sera affiché en tête de votre page d'accueil.`}
          </Paragraph>
          <Wrapper>
            <ProfileLabelInput onLabelChange={onLabelChange} />
          </Wrapper>
        </View>
        <ProfileDecision
          label="Ajouter"
          loading={isProfileChangeUnderWay()}
          onConfirm={() =>
            void changeProfiles({
              origin: 'AddProfileScreen#add',
              run: add,
              // Names no profile, unlike the restart in `add`, because a failure can come before
              // or after the switch.
              onFailureRead: () => startAnew(),
            })
          }
          onCancel={cancel}
        />
      </PageScrollView>
    </ProfilePage>
  );
});

/** `AddProfileScreen` with a page around it, for a host that provides none. */
export const AddProfileScreenWithStatus = (props: Props) => (
  <Page>
    <SharedStatusBar kind="connected" />
    <AddProfileScreen {...props} />
  </Page>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between' },
  question: { padding: 16, gap: 24 },
});
