/*
 * Chooses the message and the buttons for a customer who lacks the Vigilo, and leaves the display
 * to `VigiloActivationModal`. Visibility belongs to the parent, so both handlers call `onClose`
 * before anything else.
 */
import { useNavigation } from '@react-navigation/native';
import { useAnalyticsContext } from '@zq/analytics';
import { ReactNavigationHelper } from '@zq/core';
import { ZQDeviceInfo } from '@zq/platform';
import { BiometricRoutes, OobRoutes, OobScreens } from '@/shared/navigation/packageRoutes';
import type { Navigation } from '@/shared/navigation/routes';
import { VigiloActivationModal } from './VigiloActivationModal';

type Props = { type: string; isVisible: boolean; onClose: () => void };

/** Message that biometrics need the Vigilo. A customer can activate it on a phone, but not on a tablet. */
export const VigiloPrompt = ({ type, isVisible, onClose }: Props) => {
  const { trackClick } = useAnalyticsContext();
  const { navigate } = useNavigation<Navigation>();

  const closeModal = () => {
    onClose();
    trackClick.bioCloseVigilo();
  };
  const activateVigilo = () => {
    onClose();
    navigate(OobRoutes.ENTRY, {
      // Runs once the enrolment has succeeded, when another screen is in front. It therefore goes
      // through the shared helper instead of this component's `navigate`, and brings the customer
      // back to the biometrics settings.
      onOobEnrollmentSuccess: () => ReactNavigationHelper.navigate(BiometricRoutes.BIOMETRIC_ENTRY),
      provenance: OobScreens.BIOMETRIC_ENTRY,
    });
    trackClick.bioActivateVigilo();
  };

  // The tablet version passes no `activateVigilo`, and without it the modal leaves out the
  // "Activer" button.
  return ZQDeviceInfo.IS_TABLET ? (
    <VigiloActivationModal
      message={`Pour vous connecter à z'Idade ZQ par ${type} sur Tablette, activez dès maintenant le Vigilo sur votre Smartphone`}
      isVisible={isVisible}
      closeModal={closeModal}
    />
  ) : (
    <VigiloActivationModal
      message={`Pour vous connecter à z'Idade ZQ par ${type}, activez dès maintenant le Vigilo`}
      isVisible={isVisible}
      activateVigilo={activateVigilo}
      closeModal={closeModal}
    />
  );
};
