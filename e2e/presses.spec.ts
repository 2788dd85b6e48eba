/*
 * Checks how many presses the app counts when they follow each other quickly: a repeated press on
 * one button counts once, while two different keys count twice. The touch tests measure a place
 * first, then send raw touches there with timestamps of their own, so the gap between two touches
 * doesn't depend on the speed of the machine. The mouse test sets the click count by hand instead.
 * Each test then looks at the screen that is open, because a press too many would have moved it
 * on.
 */
import type { Page } from '@playwright/test';
import { openDetail } from './accountDetail';
import {
  button,
  currentAccounts,
  customers,
  expect,
  numberField,
  openSignIn,
  signIn,
  test,
  typeSecretCode,
} from './bank';
import { back, heading, welcome } from './screens';
import { chooseKindAndReason, startTransfer, taken, typeAmount } from './transfers';

type Place = { x: number; y: number };

/**
 * Returns a function that touches a place with one finger. The touch counts as so many milliseconds after the
 * first one, even on a slow machine.
 */
const startTouching = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  const start = Date.now();
  // The protocol takes timestamps in seconds, hence the division by 1000. The start stays fixed
  // for all touches of one function: touches with 0 and 500 are half a second apart for the page,
  // even if two real seconds have passed between them.
  return async (place: Place, milliseconds = 0) => {
    const timestamp = (start + milliseconds) / 1000;
    await session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [place], timestamp });
    await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
  };
};

/**
 * Takes the last visible match. A button without a box would give null, and the test would stop
 * here with an error.
 */
const middleOf = async (page: Page, name: string): Promise<Place> => {
  const { x, y, width, height } = (await button(page, name).filter({ visible: true }).last().boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
};

/** Waits until the effect of a touch would have appeared. */
const waitForEffect = (page: Page) => page.waitForTimeout(500);

/**
 * Measures the place only once, before the first touch. The second touch therefore lands on
 * whatever the app shows there by then, which may be a button of the next screen.
 */
const touchTwiceOn = async (page: Page, name: string) => {
  const place = await middleOf(page, name);
  const touch = await startTouching(page);
  await touch(place);
  await touch(place, 100);
  await waitForEffect(page);
};

test('counts a double press in a header once: the customer stays signed in, and goes back by one screen', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await button(page, 'Gestion des widgets').click();
  await expect(heading(page, 'Vos Widgets')).toBeVisible();
  await touchTwiceOn(page, 'OK');
  // The home page without the welcome page shows that the second touch, which fell on the header
  // at the same place, did nothing.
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

test('lets a customer who presses the back arrow every half second go back by one page each second', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await openDetail(page, bank, 'Compte courant');
  await button(page, 'Mon RIB').click();
  await expect(heading(page, "Relevé d'Identité Bancaire")).toBeVisible();
  const place = await middleOf(page, "Retour à l'écran précédent");
  const touch = await startTouching(page);
  await touch(place);
  await expect(button(page, 'Mon RIB')).toBeVisible();
  await waitForEffect(page);
  // This touch comes half a second after the first one and must have no effect, so the account
  // stays open.
  await touch(place, 500);
  await waitForEffect(page);
  await expect(button(page, 'Mon RIB')).toBeVisible();
  // Counted from the first touch, this one comes after 1000 milliseconds, but only 500 after the
  // ignored one. It has to work, so an ignored press must not start the wait again.
  await touch(place, 1000);
  await expect(currentAccounts(page)).toBeVisible();
});

test('counts two keys of the keypad as two presses, even if they are typed fast', async ({ page }) => {
  await openSignIn(page);
  await numberField(page).fill(customers.single);
  await button(page, 'Valider le code client').click();
  const keys = page.getByRole('group', { name: 'Clavier du code secret' }).getByRole('button');
  // Waits for the whole keypad, because a bounding box is read at once and doesn't wait for the
  // other keys.
  await expect(keys).toHaveCount(10);
  const boxes = await Promise.all([0, 1].map(async (place) => (await keys.nth(place).boundingBox())!));
  // Two points on either side of the line between the keys, within the width of a finger.
  const [first, second] = boxes;
  const y = first.y + first.height / 2;
  const touch = await startTouching(page);
  // The two places are 8 pixels inside their own keys, so they are close together but belong to
  // different buttons. A rule that looked only at time or distance would drop the second digit.
  await touch({ x: first.x + first.width - 8, y });
  await touch({ x: second.x + 8, y }, 100);
  await expect(page.getByRole('progressbar', { name: '2 chiffres sur 6 entrés' })).toBeVisible();
});

test('shows that the transfer went through, even if the customer presses "Valider" again half a second later', async ({
  page,
  bank,
}) => {
  await signIn(page, bank);
  await startTransfer(page, /Livret A/);
  await typeAmount(page, '50');
  await chooseKindAndReason(page);
  await button(page, 'Valider le virement').click();
  await typeSecretCode(page, bank);
  // The place is taken while the button exists. The second touch falls there after the
  // confirmation has replaced the button, and must not close that confirmation.
  const place = await middleOf(page, 'Valider le code secret');
  const touch = await startTouching(page);
  await touch(place);
  await expect(taken(page)).toBeVisible();
  await waitForEffect(page);
  await touch(place, 500);
  await waitForEffect(page);
  await expect(taken(page)).toBeVisible();
});

test.describe('with a mouse', () => {
  // Replaces the touch phone with a desktop mouse, and empties the storage so that the app starts
  // as on a browser that has never opened it.
  test.use({ hasTouch: false, isMobile: false, storageState: { cookies: [], origins: [] } });

  test('moves on by one slide after each steady click, and by only one after a double click', async ({
    page,
  }) => {
    await page.goto('/');
    await button(page, 'Découvrir').click();
    // A ratio of 1 asks for the whole title in view, so a slide that is only partly there doesn't
    // pass.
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
      // The real clicks are a second apart, so only this count tells the page that they belong
      // together. Count 1 moves to the second slide, count 2 stays there as the second half of a
      // double click, and count 3 moves to the third slide.
      await page.mouse.down({ clickCount });
      await page.mouse.up({ clickCount });
      await page.waitForTimeout(1000);
      await slide(title);
    }
  });
});
