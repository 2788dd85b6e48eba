// Compares the application with the smallest pages that the same tools can build, in one browser with a slow
// processor.
import { chromium } from '@playwright/test';
import { SESSION_COOKIE } from '../sandbox/authentication/Sessions';
import { serveBank } from '../sandbox/serveBank';
import type { InspectedPage } from './InspectedPage';
import { FIRST_BUTTON, holdMovements, holdRoads, holdStart, type Row, type Start } from './limits';
import { QuietBrowser } from './QuietBrowser';
import { beginSignIn, takeRoads, type Roads } from './roads';
import {
  countDrawings,
  scroll,
  openHeldAccount,
  openHeldRows,
  timeServices,
  untilAtRest,
  untilPressable,
  untilPressableCounted,
  untilShown,
  type Wait,
} from './scripts';
import { transportHeaders } from './transportHeaders';

type Server = Awaited<ReturnType<typeof serveBank>>;

const CUSTOMER = '10000001';
/** Factor by which a phone's processor is slower than this machine's. */
const SLOWDOWN = 4;
const RUNS = 3;
/** Number of runs for each comparison. With fewer, the machine might be busy during all of them. */
const COMPARISONS = 5;
/** Milliseconds that the bank takes for each answer. */
const BANK_DELAYS = [0, 150];
const SCROLLED_STEPS = 150;

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

const run = async () => {
  const browser = new QuietBrowser(process.env.CHROMIUM_PATH ?? chromium.executablePath());
  const [application, blank, yardsticks] = await Promise.all(
    ['dist/web', 'dist/bench/blank', 'dist/bench/yardsticks'].map((web) => serveBank({ web })),
  );
  try {
    const times = await timeRoads(browser, application);
    const rows = [
      ...holdMovements(times),
      ...(await count(browser, application)),
      ...(await confirm(() => compareStarts(browser, application, blank))),
      ...(await confirm(() => compareLongLists(browser, application, yardsticks))),
      ...(await confirm(() => compareServices(browser, yardsticks))),
    ];
    print(rows);
    process.exitCode = rows.every(isHeld) ? 0 : 1;
  } finally {
    await Promise.all([browser, application, blank, yardsticks].map((opened) => opened.close()));
  }
};

const isHeld = ({ measured, limit }: Row) => measured <= limit;

/**
 * Repeats a comparison that is over a limit, because the machine may have been busy during one side of it.
 * A value is reported as too much only if it is over its limit both times.
 */
const confirm = async (compareAll: () => Promise<Row[]>): Promise<Row[]> => {
  const rows = await compareAll();
  if (rows.every(isHeld)) {
    return rows;
  }
  const repeated = await compareAll();
  return rows.map((row, place) => (isHeld(row) ? row : repeated[place]));
};

const print = (rows: Row[]) =>
  console.table(
    Object.fromEntries(
      rows.map((row) => [
        row.what,
        {
          measured: Number(row.measured.toFixed(3)),
          'at most': row.limit,
          '': isHeld(row) ? '' : 'TOO MUCH',
          detail: row.detail ?? '',
        },
      ]),
    ),
  );

/** Opens a page, runs `act` as soon as a button can be pressed, and closes the page. */
const visit = async <Result>(
  browser: QuietBrowser,
  url: string,
  firstButton: string,
  act: (page: InspectedPage, start: number) => Promise<Result>,
): Promise<Result> => {
  const { measured, page, close } = await browser.open(url, untilPressable(firstButton), SLOWDOWN);
  const result = await act(page, measured);
  await close();
  return result;
};

/**
 * Measures how long a customer waits for the accounts and for the operations, and how much of it is the
 * bank's part. Prints a table, and returns all runs.
 */
const timeRoads = async (browser: QuietBrowser, { bank, url }: Server): Promise<Roads[]> => {
  const table: Record<string, object> = {};
  const all: Roads[] = [];
  for (const delay of BANK_DELAYS) {
    const runs: Roads[] = [];
    bank.switches.delay('', delay);
    for (let done = 0; done < RUNS; done++) {
      runs.push(await visit(browser, url, FIRST_BUTTON, (page) => takeRoads(page, bank, CUSTOMER)));
    }
    table[`secret code to accounts, bank in ${delay} ms`] = inMs(runs.map(({ toAccounts }) => toAccounts));
    table[`account to operations, bank in ${delay} ms`] = inMs(runs.map(({ toOperations }) => toOperations));
    all.push(...runs);
  }
  bank.faults.clear();
  console.table(table);
  return all;
};

const inMs = (waits: Wait[]) => {
  const middle = (part: (wait: Wait) => number) => Math.round(median(waits.map(part)));
  return {
    'in all': middle(({ total }) => total),
    'the bank': middle(({ bank }) => bank),
    'the application': middle(({ total, bank }) => total - bank),
  };
};

const count = async (browser: QuietBrowser, { bank, url }: Server): Promise<Row[]> => {
  const script = countDrawings + untilPressableCounted(FIRST_BUTTON);
  const { measured, page, close } = await browser.open<Start>(url, script, SLOWDOWN);
  const roads = await takeRoads(page, bank, CUSTOMER);
  await close();
  return [...holdStart(measured), ...holdRoads(roads)];
};

/**
 * Measures both in turn, so that other work of the machine affects both. Such work can only add time, so the
 * lowest value of each is the most reliable one.
 */
const compare = async <Name extends string>(
  ours: () => Promise<Record<Name, number>>,
  yardstick: () => Promise<Record<Name, number>>,
) => {
  const pairs: Record<'ours' | 'yardstick', Record<Name, number>>[] = [];
  for (let done = 0; done < COMPARISONS; done++) {
    pairs.push({ yardstick: await yardstick(), ours: await ours() });
  }
  return (name: Name) => ({
    ours: Math.min(...pairs.map((pair) => pair.ours[name])),
    yardstick: Math.min(...pairs.map((pair) => pair.yardstick[name])),
  });
};

const times = (
  what: string,
  { ours, yardstick }: Record<'ours' | 'yardstick', number>,
  limit: number,
  unit = 'ms',
) => ({
  what,
  measured: ours / yardstick,
  limit,
  detail: `${ours.toFixed(2)} ${unit} beside ${yardstick.toFixed(2)} ${unit}`,
});

const compareStarts = async (browser: QuietBrowser, application: Server, blank: Server): Promise<Row[]> => {
  const start = (url: string, button: string) => () =>
    visit(browser, url, button, async (_page, time) => ({ time }));
  const result = await compare(start(application.url, FIRST_BUTTON), start(blank.url, 'Page vide'));
  return [times('start, times a blank page', result('time'), 3)];
};

/**
 * Compares the account with 10,000 operations, which the bank then sends in one answer, with plain rows of
 * the same answer. In both, everything else is on screen before the answer arrives.
 */
const compareLongLists = async (
  browser: QuietBrowser,
  application: Server,
  yardsticks: Server,
): Promise<Row[]> => {
  type Open = (page: InspectedPage, bank: Server['bank'], account: string) => Promise<unknown>;
  const measure = ({ bank, url }: Server, button: string, open: Open) => {
    bank.switches.setOperationsPerBatch(10_000);
    const { accounts } = bank.world.customer(CUSTOMER)!;
    const account = accounts.find(({ operations }) => operations.length >= 10_000)!;
    const address = `${url}/?answer=${encodeURIComponent(addressOfBooked(account.technicalId))}`;
    return () =>
      visit(browser, address, button, async (page) => {
        bank.switches.hold(BOOKED);
        await open(page, bank, account.terms.label);
        const list = await page.workDuring(untilShown(BOOKED, account.operations[0].label));
        await page.evaluate(untilAtRest);
        const before = await page.megabytes();
        const { work } = await page.workDuring(scroll(SCROLLED_STEPS));
        return {
          list: list.work.all,
          step: work.all / SCROLLED_STEPS,
          growth: (await page.megabytes()) / before,
        };
      });
  };
  const result = await compare(
    measure(application, FIRST_BUTTON, async (page, _bank, account) => {
      await beginSignIn(page, CUSTOMER);
      await page.evaluate(openHeldAccount(account));
    }),
    measure(yardsticks, 'Afficher', (page, bank) => page.evaluate(openHeldRows(openSession(bank)))),
  );
  return [
    times('work for 10 000 operations, times plain rows', result('list'), 2),
    // Plain rows are all of one kind, so their list reuses more of them.
    times('work for a scrolled step, times plain rows', result('step'), 2.5),
    { what: 'memory after scrolling, times before', measured: result('growth').ours, limit: 1.2 },
  ];
};

const BOOKED = 'liste-operations-comptabilisees-intradays-authsec.json';

const addressOfBooked = (technicalId: string) =>
  `/icd/cbo/data/${BOOKED}?b64e200_prestationIdTechnique=${encodeURIComponent(technicalId)}&an200_operationsSupplementaires=false`;

/** Signs the customer in at the bank, and returns the cookie of the session. */
const openSession = ({ world }: Server['bank']) =>
  `${SESSION_COOKIE}=${world.sessions.signIn(world.customer(CUSTOMER)!, undefined).id}`;

/** Compares a call of a built service with the same call by hand, for a real answer of the bank. */
const compareServices = async (browser: QuietBrowser, { bank, url }: Server): Promise<Row[]> => {
  const response = await bank.fetch(
    new Request('http://localhost/icd/cbo/data/liste-prestations-authsec.json?n10_avecMontant=1', {
      headers: { ...transportHeaders, Cookie: openSession(bank) },
    }),
  );
  const script = timeServices(await response.text());
  const result = await visit(browser, url, 'Afficher', (page) =>
    page.evaluate<Record<'ours' | 'yardstick', number>>(script),
  );
  return [times('service call, times one by hand', result, 1.2)];
};

run().catch((error: unknown) => {
  console.error(error);
  process.exitCode = 1;
});
