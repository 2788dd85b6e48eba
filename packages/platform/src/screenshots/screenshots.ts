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

export const screenshots = {
  allow: async (): Promise<void> => {
    await Promise.all([allowScreenCaptureAsync(), inTaskSwitcher(disableAppSwitcherProtectionAsync)]);
  },
  block: async (): Promise<void> => {
    await Promise.all([
      preventScreenCaptureAsync(),
      inTaskSwitcher(() => enableAppSwitcherProtectionAsync(OPAQUE)),
    ]);
  },
};
