/*
 * Runs the tests against the built gallery in place of the application, by replacing the server
 * that the shared fixtures use. It needs the build to exist, and closes the server after use.
 */
import { existsSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { serveBank } from '../sandbox/serveBank';
import { expect, test as journey } from './bank';

export { expect };

const GALLERY = 'dist/gallery';

export const test = journey.extend({
  // oxlint-disable-next-line no-empty-pattern -- Playwright reads from this pattern which fixtures are needed
  server: async ({}, lend) => {
    expect(existsSync(GALLERY), '"npm run build:gallery" builds the gallery').toBe(true);
    const server = await serveBank({ web: GALLERY });
    await lend(server);
    await server.close();
  },
});

export const openSection = async (page: Page, name: string, textSize = 1) => {
  await page.goto(`/?section=${name}&text=${textSize}`);
  await expect(page.getByRole('heading', { name, exact: true, level: 1 })).toBeVisible();
  // Texts change their width when a font arrives, so measurements have to wait.
  await page.evaluate(() => document.fonts.ready);
};
