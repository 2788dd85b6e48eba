import { Icon, Tile } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  accessibilityLabel?: string;
  children: ReactNode;
  /** False if there is nothing to change yet. A press then adds it. */
  hasPencil?: boolean;
  /** True while the content is being sent. A press then does nothing. */
  isLocked?: boolean;
  onPress: () => void;
};

/** Tile with a choice of the customer. A press changes it. */
export const EditTile = ({
  accessibilityLabel,
  children,
  hasPencil = true,
  isLocked = false,
  onPress,
}: Props) => (
  <Tile {...(!isLocked && { accessibilityLabel, onPress })} innerStyle={styles.tile}>
    {hasPencil && <View style={styles.side} />}
    <View style={styles.content}>{children}</View>
    {hasPencil && (
      <View style={styles.side}>{!isLocked && <Icon name="ico_editer_informations_dark" size={24} />}</View>
    )}
  </Tile>
);

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: 8 },
  // As wide as the pencil, so that the content stands in the middle of the tile.
  side: { width: 24 },
  content: { flex: 1, alignItems: 'center', gap: 4 },
});
