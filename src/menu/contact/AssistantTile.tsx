/*
 * Draws the icon and title of the assistant's contact entry as one pressable tile and leaves the
 * action to the caller.
 */
import { Icon, ImportantParagraph, Tile } from '@zq/components';
import { StyleSheet } from 'react-native';
import { CONTACT_KWIBO } from './contactItems';

/** Tile that opens the assistant. */
export const AssistantTile = ({ onPress }: { onPress: () => void }) => (
  <Tile onPress={onPress} innerStyle={styles.tile}>
    <Icon name={CONTACT_KWIBO.icon} size={32} />
    <ImportantParagraph kind="semi" centered style={styles.title}>
      {CONTACT_KWIBO.texts.title}
    </ImportantParagraph>
  </Tile>
);

/**
 * A long title may shrink and wrap, while a short one stays centred together with its icon.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', columnGap: 16 },
  title: { flexShrink: 1 },
});
