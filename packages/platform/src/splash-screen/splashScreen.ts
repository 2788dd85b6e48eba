import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

export const splashScreen = {
  /** Keeps the launch picture until `hide` runs. Call it before the first render. */
  keep: () => {
    setOptions({ fade: true, duration: 250 });
    preventAutoHideAsync().catch(() => {});
  },
  hide: () => hide(),
};
