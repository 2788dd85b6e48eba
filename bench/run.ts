// Measures the application beside the least that the same tools can do, in one browser with a slow processor.
import { chromium, devices, type Browser, type Page } from '@playwright/test';
import { customers, signIn } from '../e2e/bank';
import { SESSION_COOKIE } from '../sandbox/authentication/Sessions';
import { serveBank } from '../sandbox/serveBank';
import { QuietBrowser } from './QuietBrowser';

const SLOWDOWN = 4;
const RUNS = 7;
const BOOKED = 'liste-operations-comptabilisees-intradays-authsec.json';

type Result = { what: string; ours: number; yardstick: number; unit: string; limit: number };

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

const openPage = async (browser: Browser, baseURL: string): Promise<Page> => {
  const context = await browser.newContext({ ...devices['Pixel 7'], locale: 'fr-FR', baseURL });
  // The compiler of this script names functions with a helper that pages don't have.
  await context.addInitScript('globalThis.__name = (named) => named');
  return context.newPage();
};

const slowDown = async (page: Page, rate = SLOWDOWN) => {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate });
  return session;
};

/** Looks at each frame whether a button can be pressed. */
const whenPressable = (name: string) => `
  const look = () => {
    if (document.querySelector('[aria-label="${name}"]:not([aria-disabled="true"])')) {
      globalThis.measured = performance.now();
    } else {
      requestAnimationFrame(look);
    }
  };
  requestAnimationFrame(look);`;

/** Milliseconds from a moment in the page until a text is on screen. */
const timeText = (page: Page, text: string, since: { mark?: string; answer?: string }) =>
  page.evaluate(
    async ({ text, since }) => {
      const isThere = () => {
        const found = document.evaluate(`//*[text()="${text}"]`, document.body, null, 9).singleNodeValue;
        return found instanceof HTMLElement && found.offsetParent !== null;
      };
      while (!isThere()) {
        await new Promise(requestAnimationFrame);
      }
      const now = performance.now();
      const { mark, answer } = since;
      const start = mark
        ? performance.getEntriesByName(mark).at(-1)!.startTime
        : (performance.getEntriesByType('resource') as PerformanceResourceTiming[]).filter(({ name }) =>
            name.includes(answer!),
          )[0].responseEnd;
      return now - start;
    },
    { text, since },
  );

/** Scrolls a long list to its end at a steady pace; gives the slowest frame and the number of long ones. */
const scrollToEnd = (page: Page) =>
  page.evaluate(async () => {
    const lists = [...document.querySelectorAll('div')].filter(
      (element) => element.scrollHeight > 50_000 && getComputedStyle(element).overflowY !== 'visible',
    );
    const list = lists.at(-1)!;
    const frames: number[] = [];
    let last = performance.now();
    while (list.scrollTop + list.clientHeight < list.scrollHeight - 10) {
      list.scrollTop += 800;
      await new Promise(requestAnimationFrame);
      const now = performance.now();
      frames.push(now - last);
      last = now;
    }
    return {
      slowest: Math.max(...frames),
      long: frames.filter((frame) => frame > 50).length,
      frames: frames.length,
    };
  });

const heapOf = async (session: Awaited<ReturnType<typeof slowDown>>) => {
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = (await session.send('Runtime.getHeapUsage')) as { usedSize: number };
  return usedSize / 2 ** 20;
};

/** From opening the page until its first button can be pressed. */
const measureStart = async (executable: string, ours: string, blank: string): Promise<Result> => {
  const browser = new QuietBrowser(executable);
  const times = { ours: [] as number[], blank: [] as number[] };
  for (let run = 0; run < RUNS; run++) {
    times.blank.push(await browser.measure(blank, whenPressable('Page vide'), SLOWDOWN));
    times.ours.push(await browser.measure(ours, whenPressable('Accéder à mes comptes'), SLOWDOWN));
  }
  await browser.close();
  return { what: 'start', ours: median(times.ours), yardstick: median(times.blank), unit: 'ms', limit: 2 };
};

const measureOperations = async (
  browser: Browser,
  { bank, url }: Awaited<ReturnType<typeof serveBank>>,
  yardsticks: string,
): Promise<Result[]> => {
  bank.switches.setOperationsPerBatch(10_000);
  const [firstOperation] = bank.world
    .customer(customers.camille)!
    .accounts.find(({ operations }) => operations.length >= 10_000)!.operations;

  const ours: number[] = [];
  const plain: number[] = [];
  let scroll = { slowest: 0, long: 0, frames: 0 };
  let heap = [0, 0];
  for (let run = 0; run < 3; run++) {
    const list = await openPage(browser, yardsticks);
    await list.goto('/');
    await slowDown(list);
    await list.getByRole('button', { name: 'Afficher' }).click();
    plain.push(await timeText(list, 'Ligne 0', { mark: 'rows' }));
    await list.context().close();

    const page = await openPage(browser, url);
    await signIn(page, bank);
    const session = await slowDown(page);
    await page.getByRole('button', { name: /Compte joint/ }).click();
    ours.push(await timeText(page, firstOperation.label, { answer: BOOKED }));
    if (run === 0) {
      const before = await heapOf(session);
      scroll = await scrollToEnd(page);
      heap = [before, await heapOf(session)];
    }
    await page.context().close();
  }
  return [
    { what: '10 000 operations', ours: median(ours), yardstick: median(plain), unit: 'ms', limit: 2 },
    { what: `slowest of ${scroll.frames} frames`, ours: scroll.slowest, yardstick: 50, unit: 'ms', limit: 1 },
    { what: 'memory after scrolling', ours: heap[1], yardstick: heap[0], unit: 'MB', limit: 1.2 },
  ];
};

const measureService = async (browser: Browser, yardsticks: string, answer: string): Promise<Result> => {
  const page = await openPage(browser, yardsticks);
  await page.goto('/');
  await slowDown(page);
  const rounds: { service: number; byHand: number }[] = [];
  for (let round = 0; round < RUNS; round++) {
    rounds.push(
      await page.evaluate(
        (text) =>
          (
            globalThis as unknown as {
              timeServiceCalls: (text: string, calls: number) => Promise<{ service: number; byHand: number }>;
            }
          ).timeServiceCalls(text, 500),
        answer,
      ),
    );
  }
  await page.context().close();
  return {
    what: 'service call',
    ours: median(rounds.map(({ service }) => service)) / 500,
    yardstick: median(rounds.map(({ byHand }) => byHand)) / 500,
    unit: 'ms',
    limit: 1.2,
  };
};

const run = async () => {
  const ours = await serveBank({ web: 'dist/web' });
  const blank = await serveBank({ web: 'dist/bench/blank' });
  const yardsticks = await serveBank({ web: 'dist/bench/yardsticks' });
  const executablePath = process.env.CHROMIUM_PATH ?? chromium.executablePath();
  const start = await measureStart(executablePath, ours.url, blank.url);
  const browser = await chromium.launch({ executablePath });

  const accounts = JSON.stringify(await accountsAnswer(ours));
  const results = [
    start,
    ...(await measureOperations(browser, ours, yardsticks.url)),
    await measureService(browser, yardsticks.url, accounts),
  ];
  console.table(
    Object.fromEntries(
      results.map(({ what, ours: measured, yardstick, unit, limit }) => [
        what,
        {
          ours: `${measured.toFixed(2)} ${unit}`,
          yardstick: `${yardstick.toFixed(2)} ${unit}`,
          ratio: (measured / yardstick).toFixed(2),
          'at most': limit,
        },
      ]),
    ),
  );

  await browser.close();
  await Promise.all([ours.close(), blank.close(), yardsticks.close()]);
};

/** A real answer, as the built service and the bare call both get it. */
const accountsAnswer = async ({ bank }: Awaited<ReturnType<typeof serveBank>>) => {
  const session = bank.world.sessions.signIn(bank.world.customer(customers.camille)!, undefined);
  const response = await bank.fetch(
    new Request('http://localhost/icd/cbo/data/liste-prestations-authsec.json?n10_avecMontant=1', {
      headers: { Cookie: `${SESSION_COOKIE}=${session.id}` },
    }),
  );
  return response.json() as Promise<unknown>;
};

run().then(
  () => process.exit(0),
  (error: unknown) => {
    console.error(error);
    process.exit(1);
  },
);
