import { Icon, Tile } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  accessibilityLabel?: string;
  children: ReactNode;
  /** There is something to change; without it the tile only proposes to add it. */
  hasPencil?: boolean;
  isLocked?: boolean;
  onPress: () => void;
};

/** What the customer has chosen, which a press changes. */
export const EditTile = ({ accessibilityLabel, children, hasPencil = true, isLocked, onPress }: Props) => (
  <Tile
    accessibilityLabel={accessibilityLabel}
    disabled={isLocked}
    onPress={onPress}
    innerStyle={styles.tile}
  >
    {hasPencil && <View style={styles.side} />}
    <View style={styles.content}>{children}</View>
    {hasPencil && <Icon name="ico_editer_informations_dark" size={24} style={styles.side} />}
  </Tile>
);

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: 8 },
  // As wide as the pencil: what is shown stands in the middle of the tile.
  side: { width: 24 },
  content: { flex: 1, alignItems: 'center', gap: 4 },
});
