import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import { useModalContext } from '@zq/components';
import { useCallback, useRef } from 'react';
import type { Navigation } from '@/shared/navigation/routes';
import { isInvitationDue } from '../isInvitationDue';
import { BiometricModalContent } from './BiometricModalContent';
import { useBiometricSensor } from './useBiometricSensor';
import { useBiometricType } from './useBiometricType';

const INVITATION = {
  period: 2,
  longPeriod: 5,
  postponed: 'biometricModalNotNowPressed',
  refused: 'biometricModalDisable',
} as const;

/** Milliseconds before the invitation shows. A customer who leaves the screen earlier isn't asked. */
const PAUSE_MS = 250;

/**
 * Invitation to sign in by biometrics. It shows every few sign-ins, and only once while its screen is open.
 */
export const BiometricActivationModal = ({ appType }: { appType?: string }) => {
  const [{ isAvailable }] = useBiometricSensor();
  const [{ type, firstTimeRendering }] = useBiometricType({ inSentence: true });
  const { trackScreen, trackClick } = useAnalyticsContext();
  const { setModalSettings } = useModalContext();
  const { navigate } = useNavigation<Navigation>();
  const isShown = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (isShown.current || !isAvailable || firstTimeRendering) {
        return undefined;
      }
      const pause = setTimeout(() => {
        if (!isInvitationDue(INVITATION)) {
          return;
        }
        isShown.current = true;
        setModalSettings({
          uniqueID: 'BIO_BiometricActivationModal',
          modalKind: 'simpleDialog',
          modalProps: { isVisible: true },
          modalChildren: <BiometricModalContent appType={appType} navigate={navigate} />,
          onUserClose: () => trackClick.bioPopupActivationNotNow(),
        });
        trackScreen.bioPopupActivation(type);
      }, PAUSE_MS);
      return () => clearTimeout(pause);
    }, [appType, firstTimeRendering, isAvailable, navigate, setModalSettings, trackClick, trackScreen, type]),
  );
  return null;
};
