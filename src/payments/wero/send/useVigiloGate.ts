/*
 * Guards the signing of a payment: the caller gets an immediate yes or no, and a no also opens a
 * dialog that leads to the activation.
 */
import { useNavigation } from '@react-navigation/native';
import { showDialogModal } from '@zq/components';
import { openInTransfers } from '@/payments/common/navigation';
import { useIsVigiloActiveOrTabletWithDeviceActive } from '@/security/signature/useTerminals';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import { Routes, type Navigation } from '@/shared/navigation/routes';

/**
 * Returns a function that returns true if the customer can approve payments with Vigilo. Otherwise it
 * proposes to activate Vigilo.
 */
export const useVigiloGate = (): (() => boolean) => {
  const navigation = useNavigation<Navigation>();
  const isVigiloActive = useIsVigiloActiveOrTabletWithDeviceActive();
  // Does not wait for the dialog. The caller gets false at once, so the customer has to press the
  // button again after the activation. The other button leaves the recap.
  return () => {
    if (!isVigiloActive) {
      showDialogModal({
        message:
          "Vous ne disposez pas de Vigilo.\n Celui-ci est essentiel à l'utilisation du service Wero, vous pouvez l'activer via ce bouton.",
        primaryButton: {
          text: 'Activer le Vigilo',
          // Successful enrollment leads back to the recap.
          onPress: () =>
            navigation.navigate(OobRoutes.ENTRY, {
              provenance: Routes.WeroSummary,
              onOobEnrollmentSuccess: () => openInTransfers(Routes.WeroSummary),
            }),
        },
        secondaryButton: { text: 'Fermer', onPress: navigation.goBack },
      });
    }
    return isVigiloActive;
  };
};
