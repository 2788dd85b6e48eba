/*
 * Decides at each focus if the invitation to activate the phone is due, and hands its content to
 * the modal context. The component draws nothing itself. The answers come back through two stored
 * flags, which the content writes and `turn` is set up with.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useModalContext } from '@zq/components';
import { ZQDeviceInfo } from '@zq/platform';
import { useCallback } from 'react';
import type { Navigation } from '@/shared/navigation/routes';
import { InvitationTurn } from '../../InvitationTurn';
import { useIsVigiloActive } from '../useVigiloActivation';
import { VigiloFacultativeModalContent } from './VigiloFacultativeModalContent';

/**
 * Lives outside the component, so a new mount goes on with the same turn. Both key names must stay
 * equal to those that `VigiloFacultativeModalContent` stores.
 */
const turn = new InvitationTurn({
  period: 10,
  longPeriod: 30,
  postponed: 'isVigiloActivationModalNotNowPressed',
  refused: 'isVigiloActivationModalDisabled',
});

/** Invitation to activate this phone. It shows at every tenth sign-in, and only once for each of these. */
export const VigiloFacultativeActivationModal = () => {
  const isActive = useIsVigiloActive();
  const { navigate } = useNavigation<Navigation>();
  const { setModalSettings } = useModalContext();

  useFocusEffect(
    useCallback(() => {
      // `take()` comes last on purpose: it isn't called for an active phone or a tablet.
      if (isActive || ZQDeviceInfo.IS_TABLET || !turn.take()) {
        return;
      }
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
