/*
 * Offers three answers (rate, postpone, refuse), which all close the dialog through the
 * `closeModal` prop, but only a refusal is stored.
 */
import { InfoBox, Invitation } from '@zq/components';
import { storage } from '@zq/core';
import { openStorePage } from '@/shared/device/openStorePage';

/** Dialog that asks for a rating if the system has no dialog of its own. */
export const RateApplicationModalContent = ({ closeModal }: { closeModal: () => void }) => {
  const rate = () => {
    closeModal();
    void openStorePage();
  };
  const refuse = () => {
    // `RequestAppReview` reads this flag before it opens this dialog, with true as default.
    // Postponing leaves it untouched, so a later draw can ask again.
    storage.Global.setItem('canRequestAppReview', false);
    closeModal();
  };

  return (
    <Invitation
      icon="picto_info"
      title="Satisfait de votre expérience, notez sur le Play Store !"
      acceptLabel="Noter votre Appli"
      onAccept={rate}
      onPostpone={closeModal}
      onRefuse={refuse}
    >
      <InfoBox withIcon={false}>
        Vous appréciez votre expérience dans cette nouvelle Appli ? Venez la noter en quelques clics !
      </InfoBox>
    </Invitation>
  );
};
