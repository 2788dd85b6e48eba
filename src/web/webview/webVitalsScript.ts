import webVitals from '../../../node_modules/web-vitals/dist/web-vitals.iife.js';
import { addToHead } from './addToHead';

/** The library comes with the application: whatever runs in a page stands beside the methods that it can call. */
export const webVitalsScript = addToHead(`
  ${webVitals}
  const report = (metric) => window.ReactNativeWebView?.postMessage(
    JSON.stringify({ event: 'WebVitalsJSEvent', url: location.href, metric }));
  for (const follow of ['onCLS', 'onFCP', 'onLCP', 'onTTFB']) {
    webVitals[follow](report);
  }
  console.log('webVitals injected !');`);
