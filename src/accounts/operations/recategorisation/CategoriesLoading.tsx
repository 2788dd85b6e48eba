/*
 * Loops the drawn rows of `categoriesAnimation` while the real choices are loading.
 */
import { LoadingPlace } from '@zq/components';
import { VectorAnimation } from '@zq/platform';
import { StyleSheet } from 'react-native';
import { categoriesAnimation } from './categoriesAnimation';

/** Placeholder for the categories. */
export const CategoriesLoading = () => (
  <LoadingPlace>
    <VectorAnimation source={categoriesAnimation} autoPlay isLooping style={styles.picture} />
  </LoadingPlace>
);

/**
 * The height equals that of the animation's own canvas, so change both together.
 */
const styles = StyleSheet.create({ picture: { width: '100%', height: 493 } });
