import {
  allowScreenCaptureAsync,
  disableAppSwitcherProtectionAsync,
  enableAppSwitcherProtectionAsync,
  preventScreenCaptureAsync,
} from 'expo-screen-capture';
import { Platform } from 'react-native';

const OPAQUE = 1;

/** An iPhone also takes a picture of its own, for the list of open applications. */
const inTaskSwitcher = async (act: () => Promise<void>): Promise<void> =>
  Platform.OS === 'ios' ? act() : undefined;

let blocks = 0;

/**
 * Android forgets it with the window, of which it makes a new one when the texts are enlarged. The kit only tells the
 * system again for a name that it does not hold yet.
 */
const blockAnew = async (): Promise<void> => {
  const former = String(blocks++);
  try {
    await preventScreenCaptureAsync(String(blocks));
  } finally {
    await allowScreenCaptureAsync(former);
  }
};

export const screenshots = {
  allow: async (): Promise<void> => {
    await Promise.all([
      allowScreenCaptureAsync(String(blocks)),
      inTaskSwitcher(disableAppSwitcherProtectionAsync),
    ]);
  },
  block: async (): Promise<void> => {
    await Promise.all([blockAnew(), inTaskSwitcher(() => enableAppSwitcherProtectionAsync(OPAQUE))]);
  },
};
