/*
 * Gives the caller a function to run before a payment step. It answers at once from the state read
 * at the last render; if Vigilo is inactive, it also opens a dialog that leads to the activation
 * or back to the previous screen.
 */
import { useNavigation } from '@react-navigation/native';
import { showDialogModal } from '@zq/components';
import { OobRoutes } from '@/navigation/packageRoutes';
import { Routes, type Navigation } from '@/navigation/routes';
import { useIsVigiloActiveOrTabletWithDeviceActive } from '@/signature/useTerminals';
import { openInTransfers } from '@/transfers/rules/navigation';

/** Tells whether the customer can approve a payment; proposes the activation to those who can't. */
export const useVigiloGate = (): (() => boolean) => {
  const navigation = useNavigation<Navigation>();
  const isVigiloActive = useIsVigiloActiveOrTabletWithDeviceActive();
  return () => {
    if (!isVigiloActive) {
      showDialogModal({
        message:
          "Vous ne disposez pas de Vigilo.\n Celui-ci est essentiel à l'utilisation du service Wero, vous pouvez l'activer via ce bouton.",
        primaryButton: {
          text: 'Activer le Vigilo',
          onPress: () =>
            navigation.navigate(OobRoutes.ENTRY, {
              provenance: Routes.WeroSummary,
              onOobEnrollmentSuccess: () => openInTransfers(Routes.WeroSummary),
            }),
        },
        secondaryButton: { text: 'Fermer', onPress: navigation.goBack },
      });
    }
    // False doesn't wait for the dialog: after an activation the customer lands on the summary,
    // and the caller must ask again.
    return isVigiloActive;
  };
};
