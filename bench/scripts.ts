// What the pages are told to do while they are measured, as texts: nothing but the page itself runs there.
import { settledDevice } from '../e2e/device';

const helpers = `
  const frame = () => new Promise(requestAnimationFrame);
  const until = async (find) => {
    for (;;) {
      const found = find();
      if (found) return found;
      await frame();
    }
  };
  const buttonWith = (text) => () =>
    [...document.querySelectorAll('[role="button"], button')].find(
      (button) =>
        button.getAttribute('aria-disabled') !== 'true' &&
        ((button.getAttribute('aria-label') ?? '').includes(text) || button.textContent.includes(text)),
    );
  // As long as a customer reads or types.
  const pause = () => new Promise((resolve) => setTimeout(resolve, 3_000));
  const press = async (text) => (await until(buttonWith(text))).click();
  const textOnScreen = (text) => () => {
    const found = document.evaluate('//*[text()="' + text + '"]', document.body, null, 9).singleNodeValue;
    return found?.offsetParent ? found : undefined;
  };`;

/** The device has been used before: nothing stands between its customer and the first screen. */
const settleDevice = () =>
  `Object.entries(${JSON.stringify(settledDevice())}).forEach((entry) => localStorage.setItem(...entry));`;

const run = (steps: string) => `(async () => { ${settleDevice()} ${helpers} ${steps} })();`;

/** From opening the page until a button can be pressed. */
export const untilPressable = (name: string) =>
  run(`await until(buttonWith(${JSON.stringify(name)})); globalThis.measured = performance.now();`);

/**
 * What the start costs on any machine: how many modules have run and how many kilobytes of script have come until a
 * button can be pressed.
 */
export const untilPressableCounted = (name: string) => `
  let modules = 0;
  let define;
  Object.defineProperty(globalThis, '__d', {
    get: () => define,
    set: (original) => {
      define = (run, ...rest) =>
        original((...given) => {
          modules++;
          return run(...given);
        }, ...rest);
    },
  });
  ${run(`
  await until(buttonWith(${JSON.stringify(name)}));
  const bytes = performance
    .getEntriesByType('resource')
    .filter(({ name }) => name.endsWith('.js'))
    .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
  globalThis.measured = { modules, kilobytes: bytes / 1000 };`)}`;

/** How long a customer waits after a press, and for how much of it the bank had something to answer. */
export type Wait = { total: number; bank: number };

const roadHelpers = `
  const waitAfter = async (button, isThere) => {
    const start = performance.now();
    button.click();
    await until(isThere);
    const end = performance.now();
    const answers = performance
      .getEntriesByType('resource')
      .filter(({ initiatorType, startTime }) => initiatorType === 'fetch' && startTime >= start && startTime < end)
      .sort((a, b) => a.startTime - b.startTime);
    let bank = 0;
    let counted = start;
    for (const { startTime, responseEnd } of answers) {
      const answered = Math.min(responseEnd, end);
      bank += Math.max(0, answered - Math.max(startTime, counted));
      counted = Math.max(counted, answered);
    }
    return { total: end - start, bank };
  };
  const typeCode = async (code) => {
    const keys = await until(() => {
      const found = document.querySelectorAll('[aria-label="Clavier du code secret"] [role="button"]');
      return found.length === 10 && found;
    });
    const picture = await until(() =>
      performance.getEntriesByType('resource').findLast(({ name }) => name.includes('cryptogramme=')),
    );
    const digits = await (await fetch('/sandbox/keypad' + new URL(picture.name).search)).json();
    for (const digit of code) {
      keys[digits.indexOf(Number(digit))].click();
      await frame();
    }
  };`;

type Customer = { number: string; code: string; account: string; firstOperation: string };

/** The two roads of every day: from the secret code to the accounts, and from an account to its operations. */
export const dailyRoads = ({ number, code, account, firstOperation }: Customer) =>
  run(`${roadHelpers}
  await press('Accéder à mes comptes');
  const field = await until(() => document.querySelector('input[aria-label="Saisissez votre identifiant"]'));
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value').set.call(field, ${JSON.stringify(number)});
  field.dispatchEvent(new Event('input', { bubbles: true }));
  await press('Valider le code client');
  await typeCode(${JSON.stringify(code)});
  await pause();
  const accountOnScreen = textOnScreen(${JSON.stringify(account)});
  const home = await waitAfter(await until(buttonWith('Valider le code secret')), accountOnScreen);
  await pause();
  const operations = await waitAfter(
    // Not the first button that names the account: an alert can.
    accountOnScreen(),
    textOnScreen(${JSON.stringify(firstOperation)}),
  );
  globalThis.measured = { home, operations };`);

type Visit = { session: string; account: string; firstOperation: string };

const openOperations = ({ session, account, firstOperation }: Visit) => `
  const enter = await until(buttonWith('Accéder à mes comptes'));
  // Only now: the start drops the session that an earlier run may have left.
  document.cookie = ${JSON.stringify(session)};
  enter.click();
  await until(buttonWith(${JSON.stringify(account)}));
  await pause();
  await press(${JSON.stringify(account)});
  await until(textOnScreen(${JSON.stringify(firstOperation)}));`;

const sinceAnswer = `
  const answer = performance.getEntriesByType('resource').find(({ name }) => name.includes('comptabilisees'));
  globalThis.measured = performance.now() - answer.responseEnd;`;

/** From the arrival of the account's answer until its first operation is on screen. */
export const untilOperations = (visit: Visit) => run(openOperations(visit) + sinceAnswer);

/** The same for the page that draws the answer as plain rows. */
export const untilPlainRows = ({ session, firstOperation }: Visit) =>
  run(`
  document.cookie = ${JSON.stringify(session)};
  await press('Afficher');
  await until(textOnScreen(${JSON.stringify(firstOperation)}));${sinceAnswer}`);

/** Scrolls the account's operations to their end at a steady pace. */
export const scrollToEnd = (visit: Visit) =>
  run(`${openOperations(visit)}
  await new Promise((resolve) => setTimeout(resolve, 2_000));
  const list = [...document.querySelectorAll('div')]
    .filter((element) => element.scrollHeight > 50_000 && getComputedStyle(element).overflowY !== 'visible')
    .at(-1);
  const frames = [];
  let last = performance.now();
  while (list.scrollTop + list.clientHeight < list.scrollHeight - 10) {
    list.scrollTop += 160;
    await frame();
    frames.push(performance.now() - last);
    last = performance.now();
  }
  globalThis.measured = {
    slowest: Math.max(...frames),
    long: frames.filter((time) => time > 50).length,
    count: frames.length,
  };`);

/** Milliseconds for one call of a built service and for the same by hand, each the middle of several rounds. */
export const untilServicesTimed = (answer: string) =>
  run(`
  const time = await until(() => globalThis.timeServiceCalls);
  const rounds = [];
  for (let round = 0; round < 9; round++) {
    rounds.push(await time(${JSON.stringify(answer)}, 300));
  }
  const middle = (name) => rounds.map((round) => round[name]).sort((a, b) => a - b)[4] / 300;
  globalThis.measured = { service: middle('service'), byHand: middle('byHand') };`);
