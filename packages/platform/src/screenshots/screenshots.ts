import {
  allowScreenCaptureAsync,
  disableAppSwitcherProtectionAsync,
  enableAppSwitcherProtectionAsync,
  preventScreenCaptureAsync,
} from 'expo-screen-capture';
import { Platform } from 'react-native';

const OPAQUE = 1;

/** Runs only on an iPhone, which also takes a picture for its list of open applications. */
const inTaskSwitcher = async (act: () => Promise<void>): Promise<void> =>
  Platform.OS === 'ios' ? act() : undefined;

let blocks = 0;

/**
 * Blocks screenshots, even if they were blocked before. Android creates a new window when the texts are
 * enlarged, and the block is lost. The library calls the system only for a name that it doesn't know yet, so
 * each call uses a new one.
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
