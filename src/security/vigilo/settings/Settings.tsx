import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import { Button, ButtonLabel, KeyboardDismiss, Wrapper, useModalContext } from '@zq/components';
import { useIsMountedRef } from '@zq/core';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { OobRoutes, OobScreens } from '@/shared/navigation/packageRoutes';
import type { Navigation } from '@/shared/navigation/routes';
import { useVigiloTitle } from '../useVigiloTitle';
import { DeactivationModal } from './DeactivationModal';
import { DeviceNameInput } from './DeviceNameInput';

/** What the customer can change about this phone as their authenticator. */
export const Settings = () => {
  const navigation = useNavigation<Navigation>();
  const { trackScreen, trackClick } = useAnalyticsContext();
  const askForDeactivation = useDeactivationPanel(() =>
    navigation.navigate(OobRoutes.ENTRY, { provenance: OobScreens.DEACTIVATION_SUCCESS_MODAL }),
  );
  const deactivate = `Désactiver le ${useVigiloTitle()}`;

  useFocusEffect(useCallback(() => void trackScreen.oobSettings(), [trackScreen]));

  return (
    <KeyboardDismiss>
      {/* Beside another page, this one keeps to its own width. */}
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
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
      </ScrollView>
    </KeyboardDismiss>
  );
};

/** Gives the function that opens the panel, which goes with its screen. */
const useDeactivationPanel = (onDeactivated: () => void) => {
  const { setModalSettings } = useModalContext();
  const { trackClick } = useAnalyticsContext();
  const [isVisible, setIsVisible] = useState(false);
  const isMounted = useIsMountedRef();

  useEffect(() => {
    const show = (isShown: boolean) =>
      setModalSettings({
        uniqueID: 'OOB_Settings',
        modalKind: 'panel',
        modalProps: { isVisible: isShown },
        contentProps: { innerStyle: styles.panel },
        modalChildren: (
          <DeactivationModal
            onDeactivated={(isDone) => {
              setIsVisible(false);
              // Whoever has left meanwhile is not called back.
              if (isDone && isMounted.current) {
                onDeactivated();
              }
            }}
          />
        ),
        onUserClose: () => {
          trackClick.oobDeactivationModalCTA('fermer');
          setIsVisible(false);
        },
        onDismiss: () => setIsVisible(false),
      });
    show(isVisible);
    return () => show(false);
    // oxlint-disable-next-line react/exhaustive-deps -- what it leads to is the same each time
  }, [isVisible]);

  return () => setIsVisible(true);
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 24 },
  panel: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
});
