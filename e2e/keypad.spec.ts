/*
 * Drives the on-screen keypad for the secret code in a real browser: by ear, without its sound
 * module, without its picture, and with overlapping touches. To type by ear, a test makes the page
 * note each stretch of sound it starts, then compares its loudness with a reference recording to
 * find the digit. Listening must begin before the page opens, because an init script runs only in
 * documents that load later. The bank's switches supply failures, held answers and the order of
 * the keys.
 */
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import {
  SECRET_CODE,
  button,
  currentAccounts,
  customers,
  enterNumber,
  expect,
  openSignIn,
  test,
} from './bank';

declare global {
  // eslint-disable-next-line no-var
  var heard: { recording: AudioBuffer; start: number; length: number }[];
}

/** Recording of the digits from zero to nine. Each takes a tenth of its length. */
const spokenDigits = readFileSync('sandbox/authentication/digits.mp3').toString('base64');

/** Records the sounds that the page plays from now on. The page still plays them. */
const startListening = (page: Page) =>
  page.addInitScript(() => {
    // Runs again in each new document, so the list starts empty after a navigation.
    globalThis.heard = [];
    AudioContext.prototype.createBufferSource = function () {
      const source = new AudioBufferSourceNode(this);
      // This property of the single source hides the method of its prototype. The original is
      // therefore called through the prototype below, since `source.start` would call itself
      // without end.
      source.start = (when, start = 0, length = 0) => {
        globalThis.heard.push({ recording: source.buffer!, start, length });
        AudioBufferSourceNode.prototype.start.call(source, when, start, length);
      };
      return source;
    };
  });

/** Returns the digit whose loudness changes most like that of the last sound. */
const lastDigitHeard = (page: Page) =>
  page.evaluate(async (mp3) => {
    // Cuts a stretch of sound into 30 equal steps and returns the root of the summed squares of
    // each. A stretch of 0.6 seconds at 48,000 samples a second has 28,800 samples, so a step has
    // 960.
    const loudness = (recording: AudioBuffer, start: number, length: number) => {
      const samples = recording.getChannelData(0);
      const step = Math.floor((length * recording.sampleRate) / 30);
      const first = Math.floor(start * recording.sampleRate);
      return Array.from({ length: 30 }, (_, index) =>
        Math.hypot(...samples.subarray(first + index * step, first + (index + 1) * step)),
      );
    };
    const bytes = Uint8Array.from(atob(mp3), (character) => character.charCodeAt(0));
    // Nothing is rendered here, so a context of one sample is enough. It serves only to decode the
    // recording without playing it.
    const digits = await new OfflineAudioContext(1, 1, 48_000).decodeAudioData(bytes.buffer);
    // Fails if the page has played nothing yet, so a sound must have started before this is
    // called.
    const { recording, start, length } = globalThis.heard.at(-1)!;
    const sound = loudness(recording, start, length);
    const differences = Array.from({ length: 10 }, (_, digit) => {
      // If the whole recording lasted 10 seconds, the candidate for 7 would start at second 7. It
      // takes the length of the sound heard, so that both curves cover the same time.
      const candidate = loudness(digits, (digit * digits.duration) / 10, length);
      return Math.hypot(...sound.map((value, index) => value - candidate[index]));
    });
    // The candidates are in the order of their digits, so the index of the smallest distance is
    // the digit itself.
    return differences.indexOf(Math.min(...differences));
  }, spokenDigits);

test('lets a customer who can’t see the keypad type the code by ear', async ({ page, bank }) => {
  await startListening(page);
  await openSignIn(page);
  await enterNumber(page, customers.single);
  await page.getByRole('button', { name: 'Ligne du haut, première touche' }).focus();
  expect(await page.evaluate(() => globalThis.heard)).toEqual([]);
  expect(bank.log.read('gen_ui').map(({ parameters }) => parameters.modeClavier)).toEqual(['0']);

  await page.getByRole('switch', { name: 'Dire les chiffres du clavier' }).press('Space');
  // The exact name matters: a loose match ignores case and would also accept « première touche ».
  const keys = page.getByRole('button', { name: 'Touche', exact: true });
  await expect(keys).toHaveCount(10);
  const digits: number[] = [];
  for (const key of await keys.all()) {
    await key.focus();
    digits.push(await lastDigitHeard(page));
  }
  for (const digit of SECRET_CODE) {
    // Position in `digits` equals position on the keypad. If the keys said 3, 0, 7, the digit 7
    // would be typed with the third key.
    await keys.nth(digits.indexOf(Number(digit))).press('Enter');
  }

  await expect(page.getByRole('status')).toHaveText('6 chiffres sur 6 entrés');
  await button(page, 'Valider le code secret').click();
  await expect(currentAccounts(page)).toBeVisible();
});

test('keeps the keypad silent while the module for sounds can’t be loaded, and lets it speak afterwards', async ({
  page,
}) => {
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  await openSignIn(page);
  await enterNumber(page, customers.single);
  const speech = page.getByRole('switch', { name: 'Dire les chiffres du clavier' });
  await page.route('**/audio-*.js', (route) => route.abort());
  await speech.press('Space');
  await expect(speech).toBeChecked();
  await button(page, 'Ligne du haut, première touche').press('Enter');
  await expect(page.getByRole('progressbar', { name: '1 chiffres sur 6 entrés' })).toBeVisible();
  expect(errors).toEqual([]);

  await page.unroute('**/audio-*.js');
  // The first press turns speech off and the second turns it on again, which gives the page a new
  // occasion to load the module.
  await speech.press('Space');
  await speech.press('Space');
  await expect(button(page, 'Touche')).toHaveCount(10);
});

test('moves nothing if the keypad’s picture fails, and each of its keys still works', async ({
  page,
  bank,
}) => {
  bank.switches.fail('/sec/vk/gen_ui');
  // Holding the failure back leaves time to measure the dots while the picture is still awaited.
  const giveIn = bank.switches.hold('/sec/vk/gen_ui');
  await openSignIn(page);
  await enterNumber(page, customers.single);
  const dots = page.getByRole('progressbar', { name: /chiffres sur 6/ });
  const place = await dots.boundingBox();
  giveIn();
  await expect(page.getByText("Le clavier n'a pas pu s'afficher.")).toBeVisible();
  expect(await dots.boundingBox()).toEqual(place);

  const keys = await page.getByRole('group', { name: 'Clavier du code secret' }).getByRole('button').all();
  expect(keys).toHaveLength(10);
  for (const key of keys) {
    await key.click();
    await expect(dots).toHaveAccessibleName('1 chiffres sur 6 entrés');
    // Clearing after each key brings the count back to zero, so every key has to produce the name
    // with 1 by itself.
    await button(page, 'Effacer le code saisi').click();
  }
  bank.switches.repair();
  await button(page, 'Réessayer').click();
  await expect(page.getByText("Le clavier n'a pas pu s'afficher.")).toBeHidden();
});

test('types the code of a customer whose thumbs press the next key before they leave the last one', async ({
  page,
  bank,
}) => {
  await openSignIn(page);
  await enterNumber(page, customers.single);
  const keypad = (await page.getByRole('group', { name: 'Clavier du code secret' }).boundingBox())!;
  const picture = new URL(
    (await page.locator('img[src*="/sec/vk/gen_ui"]').getAttribute('src'))!,
    page.url(),
  );
  const digits = bank.switches.keypad(picture.searchParams.get('cryptogramme')!)!;
  const fingers = Array.from(SECRET_CODE, (digit, id) => {
    const key = digits.indexOf(Number(digit));
    // Aims at the middle of a key in rows of five, 60 pixels apart. Key 7 is in column 2 of row 1,
    // so its point is 150 to the right and 90 down. The identifiers alternate between 0 and 1,
    // like two thumbs.
    return { x: keypad.x + 30 + (key % 5) * 60, y: keypad.y + 30 + Math.floor(key / 5) * 60, id: id % 2 };
  });

  const session = await page.context().newCDPSession(page);
  const land = (...touchPoints: typeof fingers) =>
    session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  const lift = (...touchPoints: typeof fingers) =>
    session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints });
  await land(fingers[0]);
  for (const [count, finger] of fingers.slice(1).entries()) {
    // `count` starts at 0 while `finger` starts at the second digit, so `fingers[count]` is the
    // thumb that is still down. It is lifted only after the next one has landed.
    await land(fingers[count], finger);
    await lift(fingers[count]);
  }
  await lift(fingers.at(-1)!);

  await button(page, 'Valider le code secret').click();
  await expect(currentAccounts(page)).toBeVisible();
});
