/*
 * Joins up to two scripts into one text to inject, each behind its own remote switch. The first is
 * built from the environment at once; the second is imported on demand and kept in state.
 */
import { ENV } from '@zq/core';
import { useEffect, useState } from 'react';
import { remoteConfig } from '@/shared/remote-config';
import { addToHead } from './addToHead';

/** Returns the scripts that measure pages, if the remote configuration switches them on. */
export const useMeasurementScripts = (): string => {
  const isVendorOn = remoteConfig.getBoolean('webview_firebase_perf_monitor_enabled');
  const areVitalsOn = remoteConfig.getBoolean('webview_webvitals_perf_monitor_enabled');
  const [vitals, setVitals] = useState('');

  // Until the import ends, `vitals` is empty, so the first result lacks this script and a later
  // render adds it.
  useEffect(() => {
    if (areVitalsOn) {
      // If the script can't be loaded, pages work without it.
      import('./webVitalsScript').then(
        (module) => setVitals(module.webVitalsScript),
        () => {},
      );
    }
  }, [areVitalsOn]);

  // Drops the false of a switched-off script and the text that has not arrived yet.
  return [isVendorOn && vendorPerformanceScript(), areVitalsOn && vitals].filter(Boolean).join('\n');
};

const vendorPerformanceScript = () => {
  const { webPerfLibraries, firebaseWebPerfConfig } = ENV;
  return addToHead(`
    import { initializeApp } from '${webPerfLibraries}/firebase-app.js';
    import { getPerformance } from '${webPerfLibraries}/firebase-performance.js';
    getPerformance(initializeApp(${JSON.stringify(firebaseWebPerfConfig)}));
    console.log('firebase-performance injected !');`);
};
