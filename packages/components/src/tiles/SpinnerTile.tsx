import { StyleSheet } from 'react-native';
import { Spinner } from '../buttons/Spinner';
import { Tile } from './Tile';

/** Holds the place of a tile that loads. */
export const SpinnerTile = () => (
  <Tile innerStyle={styles.tile}>
    <Spinner />
  </Tile>
);

const styles = StyleSheet.create({ tile: { justifyContent: 'center' } });
