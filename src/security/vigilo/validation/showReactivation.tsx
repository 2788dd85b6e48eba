import { endOpenSignIn } from '@zq/authentication';
import { Modal, Paragraph } from '@zq/components';
import { ReactNavigationHelper } from '@zq/core';
import { OobRoutes, OobScreens } from '@/shared/navigation/packageRoutes';
import { endSession } from '@/shared/session/handleExpiredSession';

const openEntry = (params?: object) => ReactNavigationHelper.navigate(OobRoutes.ENTRY, params);

/** After too many wrong codes the bank has withdrawn this phone. */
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
          // The phone may have been about to approve a sign-in. The activation needs one by another way.
          if (endOpenSignIn()) {
            endSession();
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
