/*
 * Puts together the form for the phone's name, the deactivation and the way to the tutorial. The
 * deactivation takes two steps: the button opens a panel, and the panel reports its result to
 * `useDeactivationPanel`, which closes it and, after a success, lets the screen navigate to the
 * entry.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import { Button, ButtonLabel, KeyboardDismiss, PageScrollView, Wrapper } from '@zq/components';
import { useIsMountedRef } from '@zq/core';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { OobRoutes, OobScreens } from '@/shared/navigation/packageRoutes';
import type { Navigation } from '@/shared/navigation/routes';
import { openPanel } from '@/shared/presence/openPanel';
import { useVigiloTitle } from '../useVigiloTitle';
import { DeactivationModal } from './DeactivationModal';
import { DeviceNameInput } from './DeviceNameInput';

/** Settings of this phone as authenticator. */
export const Settings = () => {
  const navigation = useNavigation<Navigation>();
  const { trackScreen, trackClick } = useAnalyticsContext();
  const askForDeactivation = useDeactivationPanel(() =>
    navigation.navigate(OobRoutes.ENTRY, { provenance: OobScreens.DEACTIVATION_SUCCESS_MODAL }),
  );
  const deactivate = `Désactiver le ${useVigiloTitle()}`;

  // `void` matters here: a focus effect may return only a cleanup function or nothing, so the
  // result of the tracking must not get out.
  useFocusEffect(useCallback(() => void trackScreen.oobSettings(), [trackScreen]));

  return (
    <KeyboardDismiss>
      <PageScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <DeviceNameInput />
        <Wrapper kind="regular" centered>
          <Button
            accessibilityLabel={deactivate}
            onPress={() => {
              askForDeactivation();
              trackClick.oobDeactivatePass();
            }}
          >
            <ButtonLabel>{deactivate}</ButtonLabel>
          </Button>
        </Wrapper>
        <Wrapper centered>
          <Button
            kind="dark-outline"
            accessibilityLabel="Comment ça marche ? "
            onPress={() => {
              navigation.navigate(OobRoutes.TUTORIAL, { mode: 'tutorial' });
              trackClick.oobSettingsTutorial();
            }}
          >
            <ButtonLabel>{'Comment ça marche ? '}</ButtonLabel>
          </Button>
        </Wrapper>
      </PageScrollView>
    </KeyboardDismiss>
  );
};

/**
 * Returns the function that opens the panel. `onDeactivated` runs only after a successful
 * deactivation, and only if the screen is still mounted.
 */
const useDeactivationPanel = (onDeactivated: () => void) => {
  const { trackClick } = useAnalyticsContext();
  const isMounted = useIsMountedRef();

  return () => {
    // `close` is used inside the content that is passed to the same call. This works because the
    // content reports only after a press, when the constant has its value.
    const close = openPanel({
      uniqueID: 'OOB_Settings',
      contentProps: { innerStyle: styles.panel },
      modalChildren: (
        <DeactivationModal
          onDeactivated={(isDone) => {
            // Closes in both cases. After a failure, the customer is back on the settings, and
            // nothing navigates.
            close();
            // A customer who has left meanwhile stays where they are.
            if (isDone && isMounted.current) {
              onDeactivated();
            }
          }}
        />
      ),
      // Counts as a click on "fermer", beside the "desactiver" that `DeactivationModal` tracks.
      onUserClose: () => trackClick.oobDeactivationModalCTA('fermer'),
    });
  };
};

/**
 * `flexGrow` lets short content fill the height of the page, while longer content still scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 24 },
  panel: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
});
