import { AxeBuilder } from '@axe-core/playwright';
import { button, currentAccounts, expect, signIn, test } from './bank';
import { back, follow } from './screens';

test('moves the keyboard focus to the new screen, and back to the same control afterwards', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  await button(page, 'Accéder à mes comptes').press('Enter');
  await expect(page.getByRole('group', { name: 'Authentification' })).toBeFocused();

  await signIn(page, bank);
  const account = page.getByRole('button', { name: /^Compte courant/ }).first();
  await account.press('Enter');
  await expect(page.getByRole('group', { name: 'Détail' })).toBeFocused();
  await expect(page.getByRole('tab', { name: 'Solde indicatif' })).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('tab', { name: 'Solde indicatif' })).toBeFocused();

  await button(page, "Retour à l'écran précédent").press('Enter');
  await expect(account).toBeFocused();

  const title = currentAccounts(page);
  const { y } = (await title.boundingBox())!;
  await title.click();
  await page.keyboard.press('ArrowDown');
  await expect.poll(async () => (await title.boundingBox())!.y).toBeLessThan(y);
});

test('names no group of screens after a heading of one of them', async ({ page, bank }) => {
  // On a slow line, the frame around the tabs is there before them, so it gets the focus first.
  await page.route(/BottomTabNav/, async (route) => {
    await page.waitForResponse(/authent\.json/);
    await expect(page.getByText('Saisissez votre code secret')).toBeHidden();
    await route.continue();
  });
  await signIn(page, bank);
  await page
    .getByRole('button', { name: /^Compte courant/ })
    .first()
    .press('Enter');
  await expect(page.getByRole('tab', { name: 'Solde indicatif' })).toBeVisible();
  await page.mouse.click(5, 300);
  await follow(page, 'zqaction://vigilo');
  await expect(page.getByRole('group', { name: 'Mon Vigilo' })).toBeFocused();
  await back(page).press('Enter');
  await expect(page.getByRole('group', { name: 'Mon Vigilo' })).toHaveCount(0);
  const tabs = page.getByRole('tab', { name: 'Accueil' });
  await expect(page.getByRole('group').filter({ has: tabs })).toHaveCount(0);
});

test('puts everything on the first screens into a landmark', async ({ page, bank }) => {
  const findFaults = async () =>
    (await new AxeBuilder({ page }).withRules(['landmark-one-main', 'region']).analyze()).violations;
  await page.goto('/');
  await expect(button(page, 'Accéder à mes comptes')).toBeVisible();
  expect(await findFaults()).toEqual([]);
  await signIn(page, bank);
  expect(await findFaults()).toEqual([]);
});
