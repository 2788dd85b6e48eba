import { endOpenSignIn } from '@zq/authentication';
import { Modal, Paragraph } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { leaveSignIn } from '@/links/leaveSignIn';
import { OobRoutes, OobScreens } from '@/shared/navigation/packageRoutes';

const openEntry = (params?: object) => ReactNavigationHelper.navigate(OobRoutes.ENTRY, params);

/**
 * Tells the customer that the bank has deactivated this phone after too many wrong codes, and
 * offers to activate it again.
 */
export const showReactivation = (): void =>
  Modal.show({
    uniqueID: 'OOB_showActivationVigiloModal',
    modalKind: 'info',
    modalProps: { isVisible: true },
    modalChildren: (
      <Paragraph centered>
        {
          'Pour des raisons de sécurité, votre Vigilo a été désactivé sur ce téléphone.\n\nPour continuer à valider vos opérations et vos achats Internet directement dans L’Appli, vous devez réactiver le Vigilo,'
        }
      </Paragraph>
    ),
    contentProps: {
      primaryButton: {
        text: 'Réactiver',
        onPress: () => {
          // If the customer was approving a sign-in here, that sign-in ends. The activation needs a sign-in
          // by another procedure.
          if (endOpenSignIn()) {
            leaveSignIn();
          }
          openEntry({
            provenance: OobScreens.SECURITY_DEACTIVATION_MODAL,
            onOobEnrollmentSuccess: () => {
              openEntry();
              return true;
            },
          });
        },
      },
    },
  });
