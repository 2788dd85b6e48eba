import { useRef } from 'react';
import type { View } from 'react-native';

/** Phones leave the finger to whoever has taken it. */
export const useStillPage = (_isHeld: boolean) => useRef<View>(null);
