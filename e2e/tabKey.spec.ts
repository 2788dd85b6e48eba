import type { Page } from '@playwright/test';
import { button, customers, expect, ownPhone, signIn, test, type Bank } from './bank';
import { follow, tab } from './screens';

const focused = (page: Page) => page.locator(':focus');

/** True if the top of the focused control can be seen, and not only what lies above it. */
const isSeen = (page: Page) =>
  focused(page).evaluate((control) => {
    const { left, top, width } = control.getBoundingClientRect();
    return control.contains(document.elementFromPoint(left + width / 2, top + 2));
  });

/** Presses a key several times. Returns the texts of the controls that got the focus, up to the first number. */
const walk = async (page: Page, key: string, presses: number) => {
  const texts: string[] = [];
  while (texts.length < presses) {
    await page.keyboard.press(key);
    texts.push(await focused(page).evaluate((control) => control.textContent));
    expect(await isSeen(page), texts.at(-1)).toBe(true);
  }
  return texts;
};

const openOperations = async (page: Page, bank: Bank) => {
  await signIn(page, bank);
  await page
    .getByRole('button', { name: /^Compte courant/ })
    .first()
    .click();
  const { operations } = bank.world.customer(customers.camille)!.accounts[0];
  await expect(page.getByText(operations[0].label).first()).toBeVisible();
  return operations;
};

test('skips the controls of the tab that an account has closed', async ({ page, bank }) => {
  await openOperations(page, bank);
  await tab(page, 'À venir').press('Enter');
  await expect(page.getByText('Encours cartes')).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(focused(page)).toBeInViewport();
});

test('skips the controls of the tab that the Vigilo has closed', async ({ page, bank }) => {
  await ownPhone(page, bank, customers.camille);
  await signIn(page, bank);
  await follow(page, 'zqaction://vigilo');
  await button(page, 'Réglages').click();
  await tab(page, 'Opérations à valider').press('Enter');
  await expect(page.getByText('Rafraîchir')).toBeInViewport();
  await tab(page, 'Réglages').press('Enter');
  await page.keyboard.press('Tab');
  const name = page.getByRole('textbox', { name: 'Nom du terminal' });
  await expect(name).toBeFocused();
  await expect(name).toBeInViewport({ ratio: 1 });
});

test('shows each account below the header on the way up', async ({ page, bank }) => {
  await signIn(page, bank);
  await page.getByRole('button', { name: /^PEA/ }).focus();
  expect(await walk(page, 'Shift+Tab', 8)).toContainEqual(expect.stringMatching('^Livret A'));
});
