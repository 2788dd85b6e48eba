import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useModalContext } from '@zq/components';
import { storage } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { useCallback, useRef } from 'react';
import type { Navigation } from '@/shared/navigation/routes';
import { useIsVigiloActive } from '../useVigiloActivation';
import { VigiloFacultativeModalContent } from './VigiloFacultativeModalContent';

const PERIOD = 10;
/** Number of sign-ins between two invitations once the customer has answered "Pas maintenant". */
const LONG_PERIOD = 30;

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
      if (shown.current || isActive || ZQDeviceInfo.IS_TABLET || !isTurn()) {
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

const isTurn = (): boolean => {
  const { User } = storage;
  const count = User.getItem('connexionCount', 0);
  const period = User.getItem('isVigiloActivationModalNotNowPressed', false) ? LONG_PERIOD : PERIOD;
  return !User.getItem('isVigiloActivationModalDisabled', false) && count > 0 && count % period === 0;
};
