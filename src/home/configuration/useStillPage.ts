import { useRef } from 'react';
import type { View } from 'react-native';

/**
 * Returns a ref for the rows. A phone needs nothing more, because it doesn't scroll while a row is dragged.
 */
export const useStillPage = (_isHeld: boolean) => useRef<View>(null);
