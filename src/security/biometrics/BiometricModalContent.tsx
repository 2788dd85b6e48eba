/*
 * Shows the question about biometrics with its three answers, and turns each into stored flags,
 * navigation and a click record. "Later" and "never" write the flags that the invitation's
 * schedule reads, whereas accepting writes none here.
 */
import { useAnalyticsContext } from '@zq/analytics';
import { Invitation, Paragraph, palette, useModalContext } from '@zq/components';
import { BiometricRoutes } from '@/shared/navigation/packageRoutes';
import type { Navigation } from '@/shared/navigation/routes';
import { getIconByBiometricType } from './biometricType';
import { handleNeverShowBiometricActivationModal, isNotNowPressed } from './invitationAnswers';
import { useBiometricType } from './useBiometricType';

/**
 * `navigate` comes from the caller because the dialog's content is handed to the modal provider,
 * which can sit outside the navigation container, as it does in the tests.
 */
type Props = { appType?: string } & Pick<Navigation, 'navigate'>;

/**
 * The empty default keeps "undefined" out of the title.
 */
export const BiometricModalContent = ({ appType = '', navigate }: Props) => {
  const [{ icon, type }] = useBiometricType({ inSentence: true });
  const { trackClick } = useAnalyticsContext();
  const { closeModal } = useModalContext();

  // Leads to the settings without marking the invitation as answered. That flag is stored once the
  // consent is proven, so a customer who gives up on the way can be asked again.
  const activate = () => {
    closeModal(true);
    navigate(BiometricRoutes.BIOMETRIC_ENTRY);
    trackClick.bioPopupActivationActiver(icon);
  };
  const postpone = () => {
    trackClick.bioPopupActivationNotNow(icon);
    isNotNowPressed();
    closeModal();
  };
  // Stores the refusal before the dialog closes, which ends the invitations for good.
  const refuse = () => {
    handleNeverShowBiometricActivationModal();
    trackClick.bioPopupActivationDoNotAsk(icon);
    closeModal();
  };

  return (
    <Invitation
      icon={getIconByBiometricType(icon)}
      iconColor={palette.redZQPrimary}
      title={`Souhaitez-vous utiliser ${type} pour vos futures connexions à l’Appli ZQ ${appType}`}
      acceptLabel={`Activer ${type}`}
      onAccept={activate}
      onPostpone={postpone}
      onRefuse={refuse}
    >
      <Paragraph centered>
        {`En activant ${type}, vous pourrez accéder à z'Idade ZQ grâce aux empreintes biométriques enregistrées sur votre terminal.`}
      </Paragraph>
    </Invitation>
  );
};
