import { useEffect, useRef, type RefObject } from 'react';
import { Platform } from 'react-native';
import type { WebView } from 'react-native-webview';

/** What does load says so at once. */
const PATIENCE_MS = 3_000;

/**
 * Android sends no form a second time, and says nothing of it: who asks for the answer that has not arrived would wait
 * for ever. The page then begins anew. Gives what reloads it, and what is to be called when something loads.
 */
export const useReload = (view: RefObject<WebView | null>, beginAnew: () => void) => {
  const limit = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(beginAnew);
  latest.current = beginAnew;

  const { reload, noteProgress } = useRef({
    reload: () => {
      view.current?.reload();
      clearTimeout(limit.current);
      if (Platform.OS === 'android') {
        limit.current = setTimeout(() => latest.current(), PATIENCE_MS);
      }
    },
    noteProgress: () => clearTimeout(limit.current),
  }).current;

  useEffect(() => noteProgress, [noteProgress]);
  return [reload, noteProgress] as const;
};
