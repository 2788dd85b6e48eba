/*
 * Checks the introductory slides, first on a device with nothing stored and then for single tabs
 * once the first onboarding is over. What is stored decides which slides play, so each group sets
 * its own storage before the page opens. The tests leave the slides by the end, by skipping, by
 * going back or by a reload, and then look at whether they return and which screen lies below.
 */
import type { Page } from '@playwright/test';
import { button, currentAccounts, expect, signIn, test } from './bank';
import { browserWith, settledDevice } from './device';
import { tab } from './screens';

const slide = (page: Page, name: string) => page.getByRole('heading', { name });
/**
 * Some slides can't be skipped, so tests also check that this button is absent.
 */
const passer = (page: Page) => button(page, 'Passer');

test.describe('on a new device', () => {
  // Empty storage makes the application treat the browser as a new device.
  test.use({ storageState: { cookies: [], origins: [] } });

  test('shows four slides first, until the customer has seen them to the end', async ({ page }) => {
    await page.goto('/');
    await expect(slide(page, "Bienvenue sur Z'Idade ZQ !")).toBeVisible();
    await expect(passer(page)).toHaveCount(0);
    // A double press only moves on by one slide.
    await button(page, 'Découvrir').dblclick();
    await expect(slide(page, "Z'Idade aux nombreuses possibilités")).toBeVisible();
    await button(page, 'Suivant').click();
    await expect(slide(page, 'Pourquoi activer ses notifications ?')).toBeVisible();

    // A reload halfway starts again at the first slide, since only reaching the end counts as
    // seen.
    await page.reload();
    await button(page, 'Découvrir').click();
    await button(page, 'Suivant').click();
    await expect(slide(page, 'Pourquoi activer ses notifications ?')).toBeVisible();
    const isAsked = () => page.evaluate(() => globalThis.__platform!.isAskedForNotifications);
    // Opening the slide about notifications must not ask for the permission yet. The request comes
    // with the next press.
    expect(await isAsked()).toBe(false);
    await button(page, 'Suivant').click();
    await expect(slide(page, "Un besoin en particulier ? L'application est personnalisée !")).toBeVisible();
    expect(await isAsked()).toBe(true);
    // A double press on the last slide must still leave the choice with 'Tout refuser' open.
    await button(page, 'Suivant').dblclick();
    await button(page, 'Tout refuser').click();
    await expect(button(page, 'Accéder à mes comptes')).toBeVisible();

    await page.reload();
    await expect(button(page, 'Accéder à mes comptes')).toBeVisible();
  });

  test('shows the dots above the title on the smallest phones', async ({ page }) => {
    await page.setViewportSize({ width: 360, height: 640 });
    await page.goto('/');
    const title = (await slide(page, "Bienvenue sur Z'Idade ZQ !").boundingBox())!;
    const dot = (await page.getByTestId('carousel-dot').first().boundingBox())!;
    // Compares the lower edge of the dot with the top of the title: a dot at 300 that is 8 high
    // ends at 308, so the title may start at 308 or below.
    expect(dot.y + dot.height).toBeLessThanOrEqual(title.y);
  });

  test('leads professionals to their own application, and keeps the slide open', async ({ page }) => {
    await page.goto('/');
    // Starts listening before the press, or the new page could open unnoticed. The promise can be
    // awaited repeatedly and gives the same page.
    const outside = page.context().waitForEvent('page');
    await button(page, "Professionnels? Rendez-vous sur Z'Idade ZQ PRO").click();
    await expect((await outside).getByRole('heading', { name: 'Espace client' })).toBeVisible();
    await (await outside).close();
    expect(await page.evaluate(() => globalThis.__platform!.openedLinks)).toEqual([
      expect.stringContaining('/professionnels'),
    ]);
    await expect(slide(page, "Bienvenue sur Z'Idade ZQ !")).toBeVisible();
  });
});

test.describe('after the first onboarding', () => {
  test.use({
    // A function, because the address of the server comes from a fixture. The three added entries
    // let the introductions of transfers, cards and savings play.
    storageState: async ({ server }, lend) => {
      const device = {
        ...settledDevice(),
        '@GlobalStorage-storage/playVirementsOnboarding': 'true',
        '@GlobalStorage-storage/playCartesOnboarding': 'true',
        '@GlobalStorage-storage/playEpargnerOnboarding': 'true',
      };
      await lend(browserWith(device, server.url));
    },
  });

  test.beforeEach(async ({ page, bank }) => {
    // Set before the sign-in, so that the flag is already on when the accounts open.
    bank.switches.setRemoteFlag('display_new_accueil_introduction', true);
    await signIn(page, bank);
  });

  test('introduces the transfers until the customer has skipped or seen the slides', async ({ page }) => {
    const first = slide(page, 'Vos virements où vous voulez, quand vous voulez');
    await tab(page, 'Virements').click();
    await expect(first).toBeVisible();
    // Going back neither skips nor finishes the slides, so they must return at the next press on
    // the tab.
    await page.goBack();
    await expect(currentAccounts(page)).toBeVisible();
    await tab(page, 'Virements').click();
    await expect(first).toBeVisible();

    await passer(page).click();
    await expect(tab(page, 'Virements')).toHaveAttribute('aria-selected', 'true');
    await tab(page, 'Accueil').click();
    await expect(currentAccounts(page)).toBeVisible();
    await tab(page, 'Virements').click();
    await expect(tab(page, 'Virements')).toHaveAttribute('aria-selected', 'true');
    // Checked after the tab is selected, since the slides would also be absent before the press
    // took effect.
    await expect(first).toHaveCount(0);
  });

  test('introduces the cards over the tab that was open, which stays below', async ({ page }) => {
    // Opens a tab other than the first, so that going back at the end shows which one really
    // stayed below.
    await tab(page, 'Autres').click();
    await tab(page, 'Cartes').click();
    await expect(slide(page, 'Bienvenue dans votre espace cartes !')).toBeVisible();
    await button(page, 'Découvrir').click();
    await expect(slide(page, 'Gérez votre carte bancaire en temps réel.')).toBeVisible();
    await button(page, 'Suivant').click();
    await expect(slide(page, 'Personnalisez votre carte à votre image')).toBeVisible();
    await button(page, 'Suivant').click();
    await expect(passer(page)).toHaveCount(0);
    await button(page, 'Terminer').click();
    await expect(tab(page, 'Cartes')).toHaveAttribute('aria-selected', 'true');
    await page.goBack();
    await expect(tab(page, 'Autres')).toHaveAttribute('aria-selected', 'true');
  });

  test('introduces the savings after a press in the bar above the accounts', async ({ page }) => {
    await tab(page, 'Épargner').click();
    await expect(slide(page, 'Bienvenue dans votre espace épargne !')).toBeVisible();
    await button(page, 'Découvrir').click();
    await button(page, 'Suivant').click();
    await expect(slide(page, 'À chaque projet, sa solution d’épargne.')).toBeVisible();
    await button(page, 'Terminer').click();
    // Leaves out the first letter, so that 'Épargne' and 'épargne' both match.
    await expect(page.getByRole('heading', { name: /pargn/ }).first()).toBeVisible();
    // Going back must lead to the accounts and not to the slides that have just ended.
    await page.getByRole('button', { name: "Retour à l'écran précédent" }).click();
    await expect(currentAccounts(page)).toBeVisible();
  });
});
