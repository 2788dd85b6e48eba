import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useModalContext } from '@zq/components';
import { ZQDeviceInfo } from '@zq/platform';
import { useCallback, useRef } from 'react';
import type { Navigation } from '@/shared/navigation/routes';
import { isInvitationDue } from '../../isInvitationDue';
import { useIsVigiloActive } from '../useVigiloActivation';
import { VigiloFacultativeModalContent } from './VigiloFacultativeModalContent';

const INVITATION = {
  period: 10,
  longPeriod: 30,
  postponed: 'isVigiloActivationModalNotNowPressed',
  refused: 'isVigiloActivationModalDisabled',
} as const;

/**
 * Invitation to activate this phone. It shows at every tenth sign-in, and only once while its screen is open.
 */
export const VigiloFacultativeActivationModal = () => {
  const isActive = useIsVigiloActive();
  const { navigate } = useNavigation<Navigation>();
  const { setModalSettings } = useModalContext();
  const shown = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (shown.current || isActive || ZQDeviceInfo.IS_TABLET || !isInvitationDue(INVITATION)) {
        return;
      }
      shown.current = true;
      setModalSettings({
        uniqueID: 'OOB_VigiloFacultativeActivationModal',
        modalKind: 'simpleDialog',
        modalProps: { isVisible: true },
        modalChildren: <VigiloFacultativeModalContent navigate={navigate} />,
      });
    }, [isActive, navigate, setModalSettings]),
  );
  return null;
};
