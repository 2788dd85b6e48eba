// Scripts that run in the measured pages. They are texts, because only the page itself runs there.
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
  const press = async (text) => (await until(buttonWith(text))).click();
  const textOnScreen = (text) => () => {
    const found = document.evaluate('//*[text()="' + text + '"]', document.body, null, 9).singleNodeValue;
    return found?.offsetParent ? found : undefined;
  };
  // Waits until no request has ended and nothing on the page has changed for two seconds.
  const rest = () =>
    new Promise((resolve) => {
      let pause;
      const wait = () => {
        clearTimeout(pause);
        pause = setTimeout(() => {
          observers.forEach((observer) => observer.disconnect());
          resolve();
        }, 2_000);
      };
      const observers = [new MutationObserver(wait), new PerformanceObserver(wait)];
      observers[0].observe(document, { subtree: true, childList: true });
      observers[1].observe({ type: 'resource' });
      wait();
    });`;

const run = (steps: string) => `(async () => { ${helpers} ${steps} })()`;

/** Script that makes the device look used, so that nothing appears before the first screen. */
const settleDevice = () =>
  `Object.entries(${JSON.stringify(settledDevice())}).forEach((entry) => localStorage.setItem(...entry));`;

/** Script that measures the time from the opening of the page until a button can be pressed. */
export const untilPressable = (name: string) => `
  ${noteMovements}
  ${settleDevice()}
  ${run(`await until(buttonWith(${JSON.stringify(name)})); globalThis.measured = performance.now();`)}`;

/**
 * Script that counts the modules that have run and the kilobytes that have loaded until a button can be
 * pressed. Both are the same on every machine.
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
  ${noteMovements}
  ${settleDevice()}
  ${run(`
  await until(buttonWith(${JSON.stringify(name)}));
  const bytes = performance
    .getEntriesByType('resource')
    .filter(({ name }) => name.endsWith('.js'))
    .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
  globalThis.measured = { modules, kilobytes: bytes / 1000 };`)}`;

/**
 * Script that counts the components that React renders. It takes the place of React's developer tools,
 * because React reports each render to them, even in a production build. Flag 1 marks a component that has
 * run. If nothing has run in a part, the part keeps its child.
 */
export const countDrawings = `
  globalThis.drawings = { drawn: 0, drawnAgain: 0 };
  {
    const COMPONENTS = [0, 1, 11, 14, 15];
    const known = new WeakSet();
    const visit = (first) => {
      for (let part = first; part; part = part.sibling) {
        const isNew = !known.has(part) && !known.has(part.alternate);
        known.add(part);
        if (COMPONENTS.includes(part.tag)) {
          drawings.drawn += isNew;
          drawings.drawnAgain += !isNew && part.flags & 1;
        }
        if (isNew || part.child !== part.alternate?.child) visit(part.child);
      }
    };
    globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: (renderer, { current }) => visit(current),
      onCommitFiberUnmount() {},
    };
  }`;

export type Movement = { startTime: number; value: number; what: string };

/**
 * Script that records everything that moves after it was drawn: how far, in the browser's own measure, and
 * its text. Counts movements after a press, too, although the browser marks them as expected.
 */
export const noteMovements = `
  globalThis.movements = [];
  new PerformanceObserver((list) => {
    for (const { startTime, value, sources } of list.getEntries()) {
      const what = sources.map(({ node }) => node?.textContent || node?.parentElement?.textContent).find(Boolean);
      movements.push({ startTime, value, what: what?.slice(0, 40) ?? '' });
    }
  }).observe({ type: 'layout-shift', buffered: true });`;

/**
 * Time that a customer waits after a press, and the part of it in which the bank was working on an answer.
 * Also how much was rendered in the meantime, and what moved afterwards.
 */
export type Wait = { total: number; bank: number; drawn: number; drawnAgain: number; moved: Movement[] };

const waitAfter = `
  const waitAfter = async (button, isThere) => {
    const before = { ...globalThis.drawings };
    const start = performance.now();
    button.click();
    await until(isThere);
    const end = performance.now();
    const { drawn, drawnAgain } = globalThis.drawings ?? {};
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
    await rest();
    return {
      total: end - start,
      bank,
      drawn: drawn - before.drawn,
      drawnAgain: drawnAgain - before.drawnAgain,
      moved: movements.filter(({ startTime }) => startTime >= start),
    };
  };`;

/** Script that goes from the first screen to the point where the secret code is typed. */
export const typeEverything = (number: string, code: string) =>
  run(`
  await press('Accéder à mes comptes');
  const field = await until(() => document.querySelector('input[aria-label="Saisissez votre identifiant"]'));
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value').set.call(field, ${JSON.stringify(number)});
  field.dispatchEvent(new Event('input', { bubbles: true }));
  await press('Valider le code client');
  const keys = await until(() => {
    const found = document.querySelectorAll('[aria-label="Clavier du code secret"] [role="button"]');
    return found.length === 10 && found;
  });
  const picture = await until(() =>
    performance.getEntriesByType('resource').findLast(({ name }) => name.includes('cryptogramme=')),
  );
  const digits = await (await fetch('/sandbox/keypad' + new URL(picture.name).search)).json();
  for (const digit of ${JSON.stringify(code)}) {
    keys[digits.indexOf(Number(digit))].click();
    await frame();
  }
  await until(buttonWith('Valider le code secret'));
  await rest();`);

export const fromCodeToAccounts = (account: string) =>
  run(`${waitAfter}
  return waitAfter(buttonWith('Valider le code secret')(), textOnScreen(${JSON.stringify(account)}));`);

export const fromAccountToOperations = (account: string, firstOperation: string) =>
  run(`${waitAfter}
  // An alert above can contain a button with the name of the account, so this looks for the text.
  return waitAfter(textOnScreen(${JSON.stringify(account)})(), textOnScreen(${JSON.stringify(firstOperation)}));`);

type Visit = { session: string; account: string };

/** Script that opens an account whose operations the bank holds back. */
export const openHeldAccount = ({ session, account }: Visit) =>
  run(`
  // The start of the application removes the cookie of an earlier run, so this comes after it.
  document.cookie = ${JSON.stringify(session)};
  await press('Accéder à mes comptes');
  await until(buttonWith(${JSON.stringify(account)}));
  await rest();
  await press(${JSON.stringify(account)});
  await rest();`);

/** Script that does the same on the page that draws the answer as plain rows. */
export const openHeldRows = ({ session }: Visit) =>
  run(`
  document.cookie = ${JSON.stringify(session)};
  await press('Afficher');
  await rest();`);

/** Script that releases an answer that the bank has held back, and waits until it is on screen. */
export const untilShown = (service: string, text: string) =>
  run(`
  await fetch('/sandbox/release', { method: 'POST', body: ${JSON.stringify(JSON.stringify([service]))} });
  await until(textOnScreen(${JSON.stringify(text)}));
  // The frame in which the text appears.
  await frame();`);

export const untilAtRest = run('await rest();');

/**
 * Script that scrolls a long list at a steady pace. The rows for one step are drawn over several frames. A
 * faster script would skip some of them, and not the same ones in each run.
 */
export const scroll = (steps: number) =>
  run(`
  const list = [...document.querySelectorAll('div')]
    .filter((element) => element.scrollHeight > 50_000 && getComputedStyle(element).overflowY !== 'visible')
    .at(-1);
  for (let done = 0; done < ${steps}; done++) {
    list.scrollTop += 160;
    for (let drawn = 0; drawn < 3; drawn++) {
      await frame();
    }
  }`);

/**
 * Script that returns the milliseconds for one call of a built service, and for the same call by hand. Each
 * is the median of several rounds.
 */
export const timeServices = (answer: string) =>
  run(`
  const rounds = [];
  for (let round = 0; round < 9; round++) {
    rounds.push(await globalThis.timeServiceCalls(${JSON.stringify(answer)}, 300));
  }
  const middle = (name) => rounds.map((round) => round[name]).sort((a, b) => a - b)[4] / 300;
  return { ours: middle('service'), yardstick: middle('byHand') };`);
