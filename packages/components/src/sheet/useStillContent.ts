import { useRef } from 'react';
import type { View } from 'react-native';

/** Has no effect on phones, where the sheet and its content can share a gesture. */
export const useStillContent = (_isHeld: (isPulledDown: boolean) => boolean) => useRef<View>(null);
