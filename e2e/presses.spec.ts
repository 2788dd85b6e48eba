import type { Page } from '@playwright/test';
import { openDetail } from './accountDetail';
import { button, currentAccounts, customers, expect, numberField, openSignIn, signIn, test } from './bank';
import { back, heading, welcome } from './screens';

/**
 * Touches these places in turn with one finger. The touches count as a tenth of a second apart, even on a
 * slow machine.
 */
const touch = async (page: Page, ...places: { x: number; y: number }[]) => {
  const session = await page.context().newCDPSession(page);
  const start = Date.now() / 1000;
  for (const [count, place] of places.entries()) {
    const timestamp = start + count / 10;
    await session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [place], timestamp });
    await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
  }
};

const touchTwiceOn = async (page: Page, name: string) => {
  const { x, y, width, height } = (await button(page, name).filter({ visible: true }).last().boundingBox())!;
  const middle = { x: x + width / 2, y: y + height / 2 };
  await touch(page, middle, middle);
  // The effect of the second touch would appear a moment later.
  await page.waitForTimeout(500);
};

test('counts a double press in a header once: the customer stays signed in, and goes back by one screen', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await button(page, 'Gestion des widgets').click();
  await expect(heading(page, 'Vos Widgets')).toBeVisible();
  await touchTwiceOn(page, 'OK');
  await expect(currentAccounts(page)).toBeVisible();
  await expect(welcome(page)).toBeHidden();

  await openDetail(page, bank, 'Compte courant');
  await button(page, 'Mon RIB').click();
  await expect(heading(page, "Relevé d'Identité Bancaire")).toBeVisible();
  await touchTwiceOn(page, "Retour à l'écran précédent");
  await expect(button(page, 'Mon RIB')).toBeVisible();

  await button(page, 'Rechercher une opération').click();
  await touchTwiceOn(page, 'Annuler');
  await expect(button(page, 'Rechercher une opération')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await back(page).click();
  await expect(currentAccounts(page)).toBeVisible();
});

test('counts two keys of the keypad as two presses, even if they are typed fast', async ({ page }) => {
  await openSignIn(page);
  await numberField(page).fill(customers.single);
  await button(page, 'Valider le code client').click();
  const keys = page.getByRole('group', { name: 'Clavier du code secret' }).getByRole('button');
  await expect(keys).toHaveCount(10);
  const boxes = await Promise.all([0, 1].map(async (place) => (await keys.nth(place).boundingBox())!));
  // Two points on either side of the line between the keys, within the width of a finger.
  const [first, second] = boxes;
  const y = first.y + first.height / 2;
  await touch(page, { x: first.x + first.width - 8, y }, { x: second.x + 8, y });
  await expect(page.getByRole('progressbar', { name: '2 chiffres sur 6 entrés' })).toBeVisible();
});

test.describe('with a mouse', () => {
  test.use({ hasTouch: false, isMobile: false, storageState: { cookies: [], origins: [] } });

  test('moves on by one slide after each steady click, and by only one after a double click', async ({
    page,
  }) => {
    await page.goto('/');
    await button(page, 'Découvrir').click();
    const slide = (title: string) => expect(page.getByText(title)).toBeInViewport({ ratio: 1 });
    await slide("Z'Idade aux nombreuses possibilités");
    const { x, y, width, height } = (await button(page, 'Suivant').first().boundingBox())!;
    await page.mouse.move(x + width / 2, y + height / 2);
    // Browsers count clicks that follow each other within half a second.
    for (const [clickCount, title] of [
      [1, 'Pourquoi activer ses notifications ?'],
      [2, 'Pourquoi activer ses notifications ?'],
      [3, 'Un besoin en particulier ?'],
    ] as const) {
      await page.mouse.down({ clickCount });
      await page.mouse.up({ clickCount });
      await page.waitForTimeout(1000);
      await slide(title);
    }
  });
});
