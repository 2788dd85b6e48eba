import { StyleSheet } from 'react-native';
import { Spinner } from '../buttons/Spinner';
import { Tile } from './Tile';

/** Placeholder for a tile that is still loading. */
export const SpinnerTile = () => (
  <Tile innerStyle={styles.tile}>
    <Spinner />
  </Tile>
);

const styles = StyleSheet.create({ tile: { justifyContent: 'center' } });
