// Scripts for the measured pages. A page gets only the source of a function, so each function uses nothing but
// its parameters and what the page has.
import { settledDevice } from '../e2e/device';

/** Movement of a part of the page: when, how far in the browser's own measure, and its text. */
export type Movement = { startTime: number; value: number; what: string };

/**
 * Time that a customer waits after a press, and the part of it in which the bank was working on an answer.
 * Also how much was rendered in the meantime, and what moved afterwards.
 */
export type Wait = { total: number; bank: number; drawn: number; drawnAgain: number; moved: Movement[] };

declare global {
  /* eslint-disable no-var */
  var measured: unknown;
  var measuredModules: number;
  var movements: Movement[];
  var drawings: { drawn: number; drawnAgain: number } | undefined;
  var timeServiceCalls: (answer: string, calls: number) => Promise<{ service: number; byHand: number }>;
  /* eslint-enable no-var */
}

/** Returns what the scripts look for, press and wait for. */
const makeTools = () => {
  const frame = () => new Promise(requestAnimationFrame);

  const until = async <Found>(find: () => Found | false | null | undefined): Promise<Found> => {
    for (;;) {
      const found = find();
      if (found) {
        return found;
      }
      await frame();
    }
  };

  const buttonWith = (text: string) => () =>
    [...document.querySelectorAll<HTMLElement>('[role="button"], button')].find(
      (button) =>
        button.getAttribute('aria-disabled') !== 'true' &&
        ((button.getAttribute('aria-label') ?? '').includes(text) || button.textContent.includes(text)),
    );

  const press = async (text: string) => (await until(buttonWith(text))).click();

  const textOnScreen = (text: string) => () => {
    const { FIRST_ORDERED_NODE_TYPE } = XPathResult;
    const path = `//*[text()="${text}"]`;
    const found = document.evaluate(path, document.body, null, FIRST_ORDERED_NODE_TYPE).singleNodeValue;
    return (found as HTMLElement | null)?.offsetParent ? (found as HTMLElement) : undefined;
  };

  /** Waits until no request has ended and nothing on the page has changed for two seconds. */
  const rest = () =>
    new Promise<void>((resolve) => {
      let pause: ReturnType<typeof setTimeout>;
      const wait = () => {
        clearTimeout(pause);
        pause = setTimeout(() => {
          changes.disconnect();
          requests.disconnect();
          resolve();
        }, 2_000);
      };
      const changes = new MutationObserver(wait);
      const requests = new PerformanceObserver(wait);
      changes.observe(document, { subtree: true, childList: true });
      requests.observe({ type: 'resource' });
      wait();
    });

  /** Returns zeros on a page that doesn't count them. */
  const readDrawings = () => ({ drawn: 0, drawnAgain: 0, ...globalThis.drawings });

  const waitAfter = async (button: HTMLElement, isThere: () => unknown): Promise<Wait> => {
    const before = readDrawings();
    const start = performance.now();
    button.click();
    await until(isThere);
    const end = performance.now();
    const { drawn, drawnAgain } = readDrawings();
    const answers = (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(
        ({ initiatorType, startTime }) => initiatorType === 'fetch' && startTime >= start && startTime < end,
      )
      .toSorted((a, b) => a.startTime - b.startTime);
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
  };

  return { frame, until, buttonWith, press, textOnScreen, rest, waitAfter };
};

type Tools = ReturnType<typeof makeTools>;

/** Returns a script that calls a function. `tsx` adds calls of `__name` to the source, which only it has. */
const call = <Input>(act: (input: Input) => unknown, input?: Input) =>
  `globalThis.__name ??= (value) => value; (${String(act)})(${JSON.stringify(input)});`;

/** Returns a script that calls a function with the tools, and waits for it. */
const run = <Input>(act: (tools: Tools, input: Input) => unknown, input?: Input) =>
  `globalThis.__name ??= (value) => value;
  (${String(act)})((${String(makeTools)})(), ${JSON.stringify(input)});`;

/** Script that makes the device look used, so that nothing appears before the first screen. */
const settleDevice = () =>
  call(
    (stored) => Object.entries(stored).forEach((entry) => localStorage.setItem(...entry)),
    settledDevice(),
  );

/**
 * Script that records everything that moves after it was drawn. Counts movements after a press, too, although
 * the browser marks them as expected.
 */
export const noteMovements = call(() => {
  type Shift = PerformanceEntry & { value: number; sources: { node?: Node | null }[] };
  globalThis.movements = [];
  new PerformanceObserver((list) => {
    for (const { startTime, value, sources } of list.getEntries() as Shift[]) {
      const what = sources
        .map(({ node }) => node?.textContent || node?.parentElement?.textContent)
        .find(Boolean);
      movements.push({ startTime, value, what: what?.slice(0, 40) ?? '' });
    }
  }).observe({ type: 'layout-shift', buffered: true });
});

/** Script that measures the time from the opening of the page until a button can be pressed. */
export const untilPressable = (name: string) =>
  noteMovements +
  settleDevice() +
  run(async ({ until, buttonWith }, text) => {
    await until(buttonWith(text));
    globalThis.measured = performance.now();
  }, name);

/** Script that counts the modules that run. The bundle defines each of them with `__d`. */
const countModules = call(() => {
  type Define = (run: (...given: unknown[]) => unknown, ...rest: unknown[]) => void;
  let define: Define;
  globalThis.measuredModules = 0;
  Object.defineProperty(globalThis, '__d', {
    get: () => define,
    set: (original: Define) => {
      define = (module, ...rest) =>
        original(
          (...given) => {
            globalThis.measuredModules++;
            return module(...given);
          },
          ...rest,
        );
    },
  });
});

/**
 * Script that counts the modules that have run and the kilobytes that have loaded until a button can be
 * pressed. Both are the same on every machine.
 */
export const untilPressableCounted = (name: string) =>
  countModules +
  noteMovements +
  settleDevice() +
  run(async ({ until, buttonWith }, text) => {
    await until(buttonWith(text));
    const bytes = (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter((resource) => resource.name.endsWith('.js'))
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
    globalThis.measured = { modules: globalThis.measuredModules, kilobytes: bytes / 1000 };
  }, name);

/**
 * Script that counts the components that React renders. It takes the place of React's developer tools,
 * because React reports each render to them, even in a production build. Flag 1 marks a component that has
 * run. If nothing has run in a part, the part keeps its child.
 */
export const countDrawings = call(() => {
  type Part = {
    tag: number;
    flags: number;
    child: Part | null;
    sibling: Part | null;
    alternate: Part | null;
  };
  const COMPONENTS = [0, 1, 11, 14, 15];
  const drawings = { drawn: 0, drawnAgain: 0 };
  globalThis.drawings = drawings;
  const known = new WeakSet<Part>();
  const visit = (first: Part | null) => {
    for (let part = first; part; part = part.sibling) {
      const { alternate } = part;
      const isNew = !known.has(part) && !(alternate && known.has(alternate));
      known.add(part);
      if (COMPONENTS.includes(part.tag)) {
        if (isNew) {
          drawings.drawn++;
        } else if (part.flags & 1) {
          drawings.drawnAgain++;
        }
      }
      if (isNew || part.child !== alternate?.child) {
        visit(part.child);
      }
    }
  };
  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: (_renderer: number, { current }: { current: Part }) => visit(current),
      onCommitFiberUnmount() {},
    },
  });
});

/** Script that goes from the first screen to the point where the secret code is typed. */
export const typeEverything = (number: string, code: string) =>
  run(
    async ({ until, press, buttonWith, frame, rest }, typed) => {
      await press('Accéder à mes comptes');
      const field = await until(() =>
        document.querySelector<HTMLInputElement>('input[aria-label="Saisissez votre identifiant"]'),
      );
      // React only notices a value that was set in this way.
      Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(field, typed.number);
      field.dispatchEvent(new Event('input', { bubbles: true }));
      await press('Valider le code client');
      const keys = await until(() => {
        const found = document.querySelectorAll<HTMLElement>(
          '[aria-label="Clavier du code secret"] [role="button"]',
        );
        return found.length === 10 && found;
      });
      const picture = await until(() =>
        performance.getEntriesByType('resource').findLast(({ name }) => name.includes('cryptogramme=')),
      );
      const answer = await fetch(`/sandbox/keypad${new URL(picture.name).search}`);
      const digits = (await answer.json()) as number[];
      for (const digit of typed.code) {
        keys[digits.indexOf(Number(digit))].click();
        await frame();
      }
      await until(buttonWith('Valider le code secret'));
      await rest();
    },
    { number, code },
  );

export const fromCodeToAccounts = (account: string) =>
  run(
    ({ waitAfter, buttonWith, textOnScreen }, text) =>
      waitAfter(buttonWith('Valider le code secret')()!, textOnScreen(text)),
    account,
  );

export const fromAccountToOperations = (account: string, firstOperation: string) =>
  run(
    // An alert above can contain a button with the name of the account, so this looks for the text.
    ({ waitAfter, textOnScreen }, [name, operation]) =>
      waitAfter(textOnScreen(name)()!, textOnScreen(operation)),
    [account, firstOperation],
  );

/** Script that ends a sign-in, and opens an account whose operations the bank holds back. */
export const openHeldAccount = (account: string) =>
  run(async ({ until, press, buttonWith, rest }, name) => {
    await press('Valider le code secret');
    await until(buttonWith(name));
    await rest();
    await press(name);
    await rest();
  }, account);

/** Script that asks for the same answer on the page that draws it as plain rows. */
export const openHeldRows = (session: string) =>
  run(async ({ press, rest }, cookie) => {
    document.cookie = cookie;
    await press('Afficher');
    await rest();
  }, session);

/** Script that releases an answer that the bank has held back, and waits until it is on screen. */
export const untilShown = (service: string, text: string) =>
  run(
    async ({ until, textOnScreen, frame }, expected) => {
      await fetch('/sandbox/release', { method: 'POST', body: JSON.stringify([expected.service]) });
      await until(textOnScreen(expected.text));
      // The frame in which the text appears.
      await frame();
    },
    { service, text },
  );

export const untilAtRest = run(({ rest }) => rest());

/**
 * Script that scrolls a long list at a steady pace. The rows for one step are drawn over several frames. A
 * faster script would skip some of them, and not the same ones in each run.
 */
export const scroll = (steps: number) =>
  run(async ({ frame }, count) => {
    const list = [...document.querySelectorAll('div')]
      .filter((element) => element.scrollHeight > 50_000 && getComputedStyle(element).overflowY !== 'visible')
      .at(-1)!;
    for (let done = 0; done < count; done++) {
      list.scrollTop += 160;
      for (let drawn = 0; drawn < 3; drawn++) {
        await frame();
      }
    }
  }, steps);

/**
 * Script that returns the milliseconds for one call of a built service, and for the same call by hand. Each
 * is the median of several rounds.
 */
export const timeServices = (answer: string) =>
  call(async (text) => {
    const rounds: Awaited<ReturnType<typeof timeServiceCalls>>[] = [];
    for (let round = 0; round < 9; round++) {
      rounds.push(await timeServiceCalls(text, 300));
    }
    const middle = (name: 'service' | 'byHand') =>
      rounds.map((round) => round[name]).toSorted((a, b) => a - b)[4] / 300;
    return { ours: middle('service'), yardstick: middle('byHand') };
  }, answer);
