import webVitals from '../../../node_modules/web-vitals/dist/web-vitals.iife.js';
import { addToHead } from './addToHead';

/**
 * Script that measures a page. Its library is part of the application and not loaded from elsewhere, because
 * every script in a page can call the application.
 */
export const webVitalsScript = addToHead(`
  ${webVitals}
  const report = (metric) => window.ReactNativeWebView?.postMessage(
    JSON.stringify({ event: 'WebVitalsJSEvent', url: location.href, metric }));
  for (const follow of ['onCLS', 'onFCP', 'onLCP', 'onTTFB']) {
    webVitals[follow](report);
  }
  console.log('webVitals injected !');`);
