/*
 * Draws the invitation and carries out its three possible answers. Each answer closes the dialog.
 * Accepting leads to the activation and stores nothing, while postponing and refusing each set a
 * flag for the customer, under the names that `VigiloFacultativeActivationModal` gives to its
 * `InvitationTurn`.
 */
import { Invitation, Paragraph, useModalContext } from '@zq/components';
import { ReactNavigationHelper, storage } from '@zq/core';
import { OobRoutes } from '@/shared/navigation/packageRoutes';
import type { Navigation } from '@/shared/navigation/routes';
import { useVigiloTitle } from '../useVigiloTitle';

export const VigiloFacultativeModalContent = ({ navigate }: Pick<Navigation, 'navigate'>) => {
  const vigiloTitle = useVigiloTitle();
  const { closeModal } = useModalContext();

  const activate = () => {
    closeModal(true);
    navigate(OobRoutes.ENTRY, {
      // Runs after the enrolment, when the dialog has long been closed, and goes through the
      // global helper instead of the `navigate` it was given.
      onOobEnrollmentSuccess: () => ReactNavigationHelper.navigate(OobRoutes.ENTRY),
    });
  };
  const postpone = () => {
    // The dialog closes without waiting for the storage.
    void isNotNowPressed();
    closeModal();
  };
  const refuse = () => {
    void handleNeverShowVigiloActivationModal();
    closeModal();
  };

  return (
    <Invitation
      icon="ico_strong_security"
      title={`Souhaitez-vous activer votre ${vigiloTitle} sur votre Appli ZQ`}
      acceptLabel={`Activer ${vigiloTitle}`}
      onAccept={activate}
      onPostpone={postpone}
      onRefuse={refuse}
    >
      <Paragraph centered>
        {`En activant le ${vigiloTitle}, vous pourrez valider vos opérations et vos achats internet directement depuis votre Appli.`}
      </Paragraph>
    </Invitation>
  );
};

/** Stores the answer "Pas maintenant". The invitation then comes back less often. */
export const isNotNowPressed = async (): Promise<void> =>
  storage.User.setItem('isVigiloActivationModalNotNowPressed', true);

/**
 * Stores the refusal. The key is the one that `turn` knows as `refused`, so a new name has to
 * change in both places.
 */
export const handleNeverShowVigiloActivationModal = async (): Promise<void> =>
  storage.User.setItem('isVigiloActivationModalDisabled', true);
