/*
 * Shows an error message beside a refresh button on a `Tile` that has no press handler of its own,
 * so only the button reacts.
 */
import { memo, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { PressableIcon } from '../buttons/PressableIcon';
import { Modal } from '../modal/Modal';
import { Paragraph } from '../typography/Paragraph';
import { Tile } from './Tile';

/**
 * An empty `message` also gives the default text, because the fallback uses `||`.
 */
export type RemoteErrorTileProps = { message?: string; onRefresh?: () => void };

/** Tile shown instead of a block that failed to load, with a button to try again. */
export const RemoteErrorTile = memo(({ message, onRefresh }: RemoteErrorTileProps) => {
  // Runs once after mounting. The arrow function hands the result of `yieldToScreen` to React as
  // the effect's cleanup, so braces without a `return` would drop it.
  useEffect(() => Modal.yieldToScreen(), []);
  return (
    <Tile innerStyle={styles.tile}>
      <Paragraph kind="caption" style={styles.message}>
        {message || "L'accès au service a échoué"}
      </Paragraph>
      <PressableIcon
        icon="ico_refresh"
        accessibilityLabel="Réessayer"
        innerStyle={styles.refresh}
        innerIconStyle={styles.arrows}
        onPress={onRefresh}
      />
    </Tile>
  );
});

/**
 * The button's height is 19 + 16 + 19 = 54, equal to the tile's `minHeight`, which is why the tile
 * has no vertical padding.
 */
const styles = StyleSheet.create({
  tile: {
    minHeight: 54,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 0,
    paddingLeft: 12,
    paddingRight: 0,
  },
  message: { flexShrink: 1 },
  refresh: { paddingLeft: 19, paddingRight: 12, paddingVertical: 19 },
  arrows: { width: 16, height: 16 },
});
