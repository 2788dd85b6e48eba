/*
 * Tries out single controls in the gallery, without a bank or a sign-in, mostly by keyboard. Each
 * test opens one section and then relies on where the focus is after each key.
 */
import { expect, openSection, test } from './gallery';

test('turns a carousel with the arrow keys, and keeps its page when the window turns', async ({ page }) => {
  await openSection(page, 'carousel');
  const shown = page.getByText(/^Page affichée/);
  // The name contains the current page number, so the pattern goes on matching after a turn.
  const pages = page.getByRole('group', { name: /^Page \d sur 3$/ });

  await pages.focus();
  await page.keyboard.press('ArrowRight');
  await expect(shown).toHaveText('Page affichée : 2');
  await expect(pages.getByText('Compte joint')).toBeInViewport({ ratio: 1 });

  // A new width changes how far the second page lies from the start, so the scroll position has to
  // be adjusted to keep it fully in view.
  await page.setViewportSize({ width: 900, height: 400 });
  await expect(pages.getByText('Compte joint')).toBeInViewport({ ratio: 1 });
  await page.getByRole('button', { name: 'Suivant', exact: true }).click();
  await expect(shown).toHaveText('Page affichée : 3');
});

test('shows a tour that works with the keyboard, and loads its drawings from this server only', async ({
  page,
  baseURL,
}) => {
  const foreign: string[] = [];
  // Listening starts before the section opens, to catch its first requests. Addresses with blob:
  // or data: are left out because they don't reach the network.
  page.on('request', (request) => {
    if (!/^(blob|data):/.test(request.url()) && !request.url().startsWith(baseURL!)) {
      foreign.push(request.url());
    }
  });
  await openSection(page, 'onboarding');
  await expect(page.locator('canvas')).toHaveCount(2);
  await page.getByRole('button', { name: 'Découvrir' }).press('Enter');

  const next = page.getByRole('button', { name: 'Suivant' });
  await expect(next).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('button', { name: 'Découvrir' })).toBeHidden();
  await expect(next).toBeFocused();
  // This key goes to whatever has the focus, so it works only because the focus has moved to the
  // new button.
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', { name: 'Terminer' })).toBeInViewport({ ratio: 1 });
  expect(foreign).toEqual([]);
});

test('lets the customer type at once in a search field that they cleared with the keyboard', async ({
  page,
}) => {
  await openSection(page, 'inputs');
  const field = page.getByRole('textbox', { name: 'Recherchez une opération' });
  await field.fill('Loyer');
  // Tab leaves the field for the button that clears it, and Enter presses that button.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(field).toHaveValue('');
  // Nothing focuses the field again here: the letters arrive only if clearing has returned the
  // focus to it.
  await page.keyboard.type('EDF');
  await expect(field).toHaveValue('EDF');
});
