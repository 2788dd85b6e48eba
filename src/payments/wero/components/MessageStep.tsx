/*
 * Surrounds the message form with analytics. Leaving a field sends a short event. Saving sends a
 * fuller one, with counts of characters and emojis instead of the texts, and then passes the
 * message on.
 */
import { countCharacters } from '@zq/core';
import { observer } from 'mobx-react-lite';
import { useStores } from '@/shared/store/access';
import { countEmoji } from '../countEmoji';
import type { WeroMessage } from '../services/records';
import { wayOf } from '../stepEvent';
import { sendTrackClick } from '../tracking';
import { useStepEvent } from '../useStepEvent';
import { Message } from './Message';

type Props = { message: WeroMessage | null; onSave: (message: WeroMessage) => void };

/** Step in which the customer writes a message to the payee or the payer. */
export const MessageStep = observer(({ message, onSave }: Props) => {
  const { weroStore } = useStores();
  useStepEvent('WeroMessages');

  // Reports only the way in, whereas the event for saving adds all that `wayOf` returns.
  const trackField = (eventName: string) =>
    sendTrackClick('ClickWeroMessage', {
      eventName,
      useCaseEntryTracking: weroStore.useCaseEntryTracking,
    });

  const save = (written: WeroMessage) => {
    // The names with "Titre" count the `reaction`, those with "Message" the `motif`. Keep the
    // pairs together when fields change.
    sendTrackClick('ClickWeroAjoutMessage', {
      eventName: 'clic-sur-ajouter',
      nbCarTitre: countCharacters(written.reaction),
      nbEmojiTitre: countEmoji(written.reaction),
      nbCarMessage: countCharacters(written.motif),
      nbEmojiMessage: countEmoji(written.motif),
      ...wayOf(weroStore),
    });
    onSave(written);
  };

  return (
    <Message
      message={message}
      onValidate={save}
      onEditReaction={() => trackField('clic-sur-saisie-titre')}
      onEditMotif={() => trackField('clic-sur-saisie-message')}
    />
  );
});
