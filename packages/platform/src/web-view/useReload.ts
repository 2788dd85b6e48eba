import { useEffect, useRef, type RefObject } from 'react';
import { Platform } from 'react-native';
import type { WebView } from 'react-native-webview';
import { useLatest } from '../useLatest';

/** Milliseconds within which a page has reported that it loads. */
const PATIENCE_MS = 3_000;

/**
 * Returns `[reload, noteProgress]`. Android ignores the reload of a page that answers a form, and doesn't
 * report this. So `beginAnew` runs if nothing loads soon after `reload`. Call `noteProgress` whenever
 * something loads. If a message has replaced the view, `beginAnew` runs at once.
 */
export const useReload = (view: RefObject<WebView<object> | null>, beginAnew: () => void) => {
  const limit = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useLatest(beginAnew);

  const { reload, noteProgress } = useRef({
    reload: () => {
      clearTimeout(limit.current);
      if (!view.current) {
        latest.current();
        return;
      }
      view.current.reload();
      if (Platform.OS === 'android') {
        limit.current = setTimeout(() => latest.current(), PATIENCE_MS);
      }
    },
    noteProgress: () => clearTimeout(limit.current),
  }).current;

  useEffect(() => noteProgress, [noteProgress]);
  return [reload, noteProgress] as const;
};
