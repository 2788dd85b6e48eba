import { defineConfig, devices } from '@playwright/test';
import { findBrowser } from './scripts/browser.mjs';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'dist/journeys',
  fullyParallel: true,
  workers: process.env.CI ? '75%' : undefined,
  // A machine that others use can be too slow for a journey once. `npm test` counts what passed at the second try.
  retries: process.env.CI ? 1 : 0,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: process.env.PLAYWRIGHT_JSON_OUTPUT_NAME
    ? [['list'], ['json']]
    : [['list'], ['./e2e/buildAge.ts']],
  use: {
    ...devices['Pixel 7'],
    // A phone has seven times as many points, whose drawing takes a fifth of a journey's time.
    deviceScaleFactor: 1,
    locale: 'fr-FR',
    timezoneId: 'Europe/Paris',
    screenshot: 'only-on-failure',
    // A film takes more than half of a journey's work: where a failure is tried again, that try alone is filmed, and
    // elsewhere the pages are kept without it.
    trace: process.env.CI ? 'on-first-retry' : { mode: 'retain-on-failure', screenshots: false },
    // Machines without a graphics card would imitate one, which takes half of the journeys' time.
    launchOptions: { executablePath: findBrowser(), args: ['--disable-gpu'] },
  },
});
