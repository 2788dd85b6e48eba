/*
 * Shows the written message on a tile that opens it for editing, or a link to add one. The tile's
 * accessible name joins the emojis and the text, and `filter(Boolean)` drops an empty part with
 * its comma: "😊" and "Merci" give "😊, Merci", while "Merci" alone stays "Merci".
 */
import { Icon, Paragraph } from '@zq/components';
import { StyleSheet, View } from 'react-native';
import type { WeroMessage } from '../services/records';
import { EditTile } from './EditTile';
import { RecapBlock } from './RecapBlock';

type Props = { message: WeroMessage | null; isLocked?: boolean; onEditMessage: () => void };

/**
 * Serves as both the visible text and the accessible name, so the two stay the same.
 */
const ADD = 'Ajouter un message';

/** Part of a recap: the message, or a button that adds one. */
export const MessageSummary = ({ message, isLocked, onEditMessage }: Props) => (
  <RecapBlock title="Message">
    <EditTile
      // Always a name: Android keeps the former one of a button that loses its name.
      accessibilityLabel={message ? [message.reaction, message.motif].filter(Boolean).join(', ') : ADD}
      hasPencil={message !== null}
      isLocked={isLocked}
      onPress={onEditMessage}
    >
      {message ? (
        <>
          {!!message.reaction && <Paragraph kind="semiLarge">{message.reaction}</Paragraph>}
          {!!message.motif && (
            <Paragraph kind="regularSmall" numberOfLines={1}>
              {message.motif}
            </Paragraph>
          )}
        </>
      ) : (
        <View style={[styles.link, isLocked && styles.locked]}>
          <Icon name="ico_message" size={24} />
          <Paragraph kind="semi" underLine style={styles.words}>
            {ADD}
          </Paragraph>
        </View>
      )}
    </EditTile>
  </RecapBlock>
);

/**
 * `locked` dims only the link. A tile with a message shows its lock by losing the pencil.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 4 },
  locked: { opacity: 0.3 },
  words: { flexShrink: 1 },
});
