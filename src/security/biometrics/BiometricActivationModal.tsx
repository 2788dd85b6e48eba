/*
 * Opens the invitation to use biometrics a moment after the host screen gains focus, and renders
 * nothing in place. The sensor and its name must be known before the pause starts, and `turn`
 * decides at its end whether this sign-in deserves the question. The dialog then belongs to the
 * modal context, and its content handles the answers.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import { useModalContext } from '@zq/components';
import { useCallback } from 'react';
import type { Navigation } from '@/shared/navigation/routes';
import { InvitationTurn } from '../InvitationTurn';
import { BiometricModalContent } from './BiometricModalContent';
import { useBiometricSensor } from './useBiometricSensor';
import { useBiometricType } from './useBiometricType';

/**
 * Created once for the module, so every mount of the component shares it. The two storage keys are
 * those that the dialog's answers write: the first switches to the longer period, the second ends
 * the invitations.
 */
const turn = new InvitationTurn({
  period: 2,
  longPeriod: 5,
  postponed: 'biometricModalNotNowPressed',
  refused: 'biometricModalDisable',
});

/** Milliseconds before the invitation shows. A customer who leaves the screen earlier isn't asked. */
const PAUSE_MS = 250;

/** Invitation to sign in by biometrics. It shows every few sign-ins, and only once for each of these. */
export const BiometricActivationModal = ({ appType }: { appType?: string }) => {
  const [{ isAvailable }] = useBiometricSensor();
  const [{ type, firstTimeRendering }] = useBiometricType({ inSentence: true });
  const { trackScreen, trackClick } = useAnalyticsContext();
  const { setModalSettings } = useModalContext();
  const { navigate } = useNavigation<Navigation>();

  useFocusEffect(
    useCallback(() => {
      // `firstTimeRendering` also stays true for a kind of recognition that the application
      // doesn't know, so such a device gets no invitation.
      if (!isAvailable || firstTimeRendering) {
        return undefined;
      }
      const pause = setTimeout(() => {
        // Taken at the end of the pause, not at its start, so a visit that is cut short doesn't
        // use up the turn.
        if (!turn.take()) {
          return;
        }
        setModalSettings({
          uniqueID: 'BIO_BiometricActivationModal',
          modalKind: 'simpleDialog',
          modalProps: { isVisible: true },
          modalChildren: <BiometricModalContent appType={appType} navigate={navigate} />,
          onUserClose: () => trackClick.bioPopupActivationNotNow(),
        });
        trackScreen.bioPopupActivation(type);
      }, PAUSE_MS);
      // Runs when the screen loses focus or unmounts, and also when a dependency changes, in which
      // case the full pause starts again.
      return () => clearTimeout(pause);
    }, [appType, firstTimeRendering, isAvailable, navigate, setModalSettings, trackClick, trackScreen, type]),
  );
  return null;
};
