/*
 * Builds the JavaScript that measures a web page, as one string. Each script that remote config
 * turns on is wrapped in code that adds a module to the page's head; with both flags off, the
 * result is empty. Flags are read at each call, but the web-vitals script is put together once,
 * when this module loads.
 */
import { ENV } from '@zq/core';
import webVitals from '../../node_modules/web-vitals/dist/web-vitals.iife.js';
import { remoteConfig } from '@/remote-config';

/** What the bank has switched on to measure its pages. */
export const measurementScripts = (): string =>
  [
    remoteConfig.getBoolean('webview_firebase_perf_monitor_enabled') && vendorPerformanceScript(),
    remoteConfig.getBoolean('webview_webvitals_perf_monitor_enabled') && webVitalsScript,
  ]
    .filter(Boolean)
    .join('\n');

/**
 * `JSON.stringify` makes the source a valid string literal, whatever quotes or line breaks it has.
 * The outer braces keep `script` local, so two blocks can follow each other without declaring it
 * twice.
 */
const addToHead = (module: string) => `{
  const script = document.createElement('script');
  script.type = 'module';
  script.textContent = ${JSON.stringify(module)};
  document.head.append(script);
}`;

const vendorPerformanceScript = () => {
  const { webPerfLibraries, firebaseWebPerfConfig } = ENV;
  return addToHead(`
    import { initializeApp } from '${webPerfLibraries}/firebase-app.js';
    import { getPerformance } from '${webPerfLibraries}/firebase-performance.js';
    getPerformance(initializeApp(${JSON.stringify(firebaseWebPerfConfig)}));
    console.log('firebase-performance injected !');`);
};

/** The library comes with the application: whatever runs here stands beside the methods that pages can call. */
const webVitalsScript = addToHead(`
  ${webVitals}
  const report = (metric) => window.ReactNativeWebView?.postMessage(
    JSON.stringify({ event: 'WebVitalsJSEvent', url: location.href, metric }));
  for (const follow of ['onCLS', 'onFCP', 'onLCP', 'onTTFB']) {
    webVitals[follow](report);
  }
  console.log('webVitals injected !');`);
