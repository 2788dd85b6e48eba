import { defineConfig, devices } from '@playwright/test';
import { findBrowser } from './scripts/browser.mjs';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'dist/journeys',
  fullyParallel: true,
  workers: process.env.CI ? '75%' : undefined,
  // A busy machine can be too slow for a journey. `npm test` counts the journeys that only passed the second
  // time.
  retries: process.env.CI ? 1 : 0,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: process.env.PLAYWRIGHT_JSON_OUTPUT_NAME
    ? [['list'], ['json']]
    : [['list'], ['./e2e/buildAge.ts']],
  use: {
    ...devices['Pixel 7'],
    // A phone has seven times as many pixels. Drawing them takes a fifth of a journey's time.
    deviceScaleFactor: 1,
    locale: 'fr-FR',
    timezoneId: 'Europe/Paris',
    screenshot: 'only-on-failure',
    // A film takes more than half of a journey's work. Where failed journeys are tried again, only the second
    // try is filmed. Elsewhere, a failed journey keeps its pages without a film.
    trace: process.env.CI ? 'on-first-retry' : { mode: 'retain-on-failure', screenshots: false },
    // Without a graphics card, the browser would imitate one. This takes half of the journeys' time.
    launchOptions: { executablePath: findBrowser(), args: ['--disable-gpu'] },
  },
});
