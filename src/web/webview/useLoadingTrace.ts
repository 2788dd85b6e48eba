/*
 * Records a performance trace for a web view, named after the current route. The trace starts with
 * the layout; an error stops it here, while a normal end is reported by a message from the
 * injected script.
 */
import { ReactNavigationHelper } from '@zq/core';
import { useLayoutEffect, useState } from 'react';
import { useStores } from '@/shared/store/access';

/** Measures how long the first load of a page takes, even if it fails. */
export const useLoadingTrace = () => {
  const { performanceStore } = useStores();
  // Kept from the first render, because a new route name would change the id and make the effect
  // start another trace.
  const [route] = useState(() => ReactNavigationHelper.getCurrentRoute()?.name ?? '');
  const id = `webview_loading_v2_${route}`;
  const putStep = (attr: string, value: string) => performanceStore.putStep({ id, attr, value });

  useLayoutEffect(() => {
    const start = async () => {
      performanceStore.deleteTrace({ id });
      await performanceStore.start({ id });
      performanceStore.putStep({ id, attr: 'step_1_startlayout', value: 'start layout' });
    };
    void start();
  }, [performanceStore, id]);

  // The inner `JSON.stringify` makes the message, and the outer one makes it a quoted string in
  // the script.
  return {
    /** Script that reports the end of the load to `readPageEvent`. */
    endOfLoadScript: `if (window.ReactNativeWebView) {
      console.log('end webview perf inject JS');
      window.ReactNativeWebView.postMessage(${JSON.stringify(JSON.stringify({ event: 'CustomEndPerfJSEvent', perfId: id }))});
    }`,
    onLoadStart: () => putStep('step_2_onloadstart', 'start Webview loading'),
    onError: () => {
      putStep('step_error', `Route ${route} onError`);
      void performanceStore.stop({ id });
    },
  };
};
