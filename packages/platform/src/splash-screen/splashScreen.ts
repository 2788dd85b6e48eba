import { hide, preventAutoHideAsync } from 'expo-splash-screen';

export const splashScreen = {
  /** Keeps the launch picture until `hide`; call it before the first render. */
  keep: () => {
    preventAutoHideAsync().catch(() => {});
  },
  hide: () => hide(),
};
