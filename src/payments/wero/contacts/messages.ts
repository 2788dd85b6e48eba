/*
 * Keeps the French texts for contacts that can't be chosen, and opens the modal that shows one of
 * them. The caller supplies the text and the callback for its display, while the press on the
 * button is reported here.
 */
import { showInfoModal } from '@zq/components';
import { sendTrackClick, type WeroEvent } from '../tracking';

export const CONTACT_NOT_ATTAINABLE = "Ce contact ne figure pas dans Wero.\nProposez-lui d'activer Wero.";

export const CONTACT_EMPTY =
  "Le contact que vous avez sélectionné ne possède ni numéro de téléphone, ni adresse mail, l'opération ne pourra en conséquence pas aboutir.";

export const UNDERSTOOD = 'J’ai compris';

type Message = Pick<WeroEvent, 'useCaseEntryTracking' | 'actionQrCode'> & {
  message: string;
  onTrackEventShowModal?: () => void;
};

/** Shows why the customer can't choose a person. */
export const showInfoModalWithTracking = ({ message, onTrackEventShowModal, ...way }: Message): void =>
  showInfoModal({
    message,
    onTrackEventShowModal,
    primaryButton: {
      text: UNDERSTOOD,
      // `way` is what remains of the argument without the message and the callback, so the
      // tracking fields go into the event unchanged.
      onPress: () =>
        sendTrackClick('ClickWeroPopin', { eventName: 'contact-non-wero::clic-sur-jai-compris', ...way }),
    },
  });
