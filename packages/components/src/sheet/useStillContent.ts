import { useRef } from 'react';
import type { View } from 'react-native';

/** Phones let the sheet and its content share a finger. */
export const useStillContent = (_isHeld: (isPulledDown: boolean) => boolean) => useRef<View>(null);
