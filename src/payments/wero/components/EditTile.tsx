import { Icon, Tile } from '@zq/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  accessibilityLabel?: string;
  children: ReactNode;
  /** There is something to change; without it the tile only proposes to add it. */
  hasPencil?: boolean;
  /** What it shows is being sent. */
  isLocked?: boolean;
  onPress: () => void;
};

/** What the customer has chosen, which a press changes. */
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
  // As wide as the pencil: what is shown stands in the middle of the tile.
  side: { width: 24 },
  content: { flex: 1, alignItems: 'center', gap: 4 },
});
