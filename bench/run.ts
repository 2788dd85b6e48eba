// Measures the application beside the least that the same tools can do, in one browser with a slow processor.
import { chromium } from '@playwright/test';
import { SESSION_COOKIE } from '../sandbox/authentication/Sessions';
import { serveBank } from '../sandbox/serveBank';
import { RUNS, SLOWDOWN, median } from './measuring';
import { QuietBrowser } from './QuietBrowser';
import { measureRoads } from './roads';
import {
  scrollToEnd,
  untilOperations,
  untilPlainRows,
  untilPressable,
  untilPressableCounted,
  untilServicesTimed,
} from './scripts';

const CUSTOMER = '10000001';
const FIRST_BUTTON = 'Accéder à mes comptes';
/** What the start cost when it was last made lighter. It must not grow with the features. */
const START = { modules: 532, kilobytes: 1_143 };

type Result = { what: string; ours: number; yardstick: number; unit: string; limit: number };
type Frames = { slowest: number; long: number; count: number };

/** Runs both in turn, so that whatever else the machine does weighs on both. */
const compare = async (ours: () => Promise<number>, yardstick: () => Promise<number>, runs = RUNS) => {
  const times = { ours: [] as number[], yardstick: [] as number[] };
  for (let run = 0; run < runs; run++) {
    times.yardstick.push(await yardstick());
    times.ours.push(await ours());
  }
  return { ours: median(times.ours), yardstick: median(times.yardstick) };
};

/** The account with 10 000 operations, which the bank then sends in one answer. */
const visitLongAccount = ({ world, switches }: Awaited<ReturnType<typeof serveBank>>['bank']) => {
  switches.setOperationsPerBatch(10_000);
  const customer = world.customer(CUSTOMER)!;
  const account = customer.accounts.find(({ operations }) => operations.length >= 10_000)!;
  return () => ({
    session: `${SESSION_COOKIE}=${world.sessions.signIn(customer, undefined).id}`,
    account: account.terms.label,
    firstOperation: account.operations[0].label,
    answer: `/icd/cbo/data/liste-operations-comptabilisees-intradays-authsec.json?b64e200_prestationIdTechnique=${encodeURIComponent(account.technicalId)}&an200_operationsSupplementaires=false`,
  });
};

/** A real answer, as the built service and the bare call both get it. */
const accountsAnswer = async ({ world, fetch }: Awaited<ReturnType<typeof serveBank>>['bank']) => {
  const session = world.sessions.signIn(world.customer(CUSTOMER)!, undefined);
  const response = await fetch(
    new Request('http://localhost/icd/cbo/data/liste-prestations-authsec.json?n10_avecMontant=1', {
      headers: { Cookie: `${SESSION_COOKIE}=${session.id}` },
    }),
  );
  return response.text();
};

const measureAll = async (browser: QuietBrowser): Promise<Result[]> => {
  const application = await serveBank({ web: 'dist/web' });
  const blank = await serveBank({ web: 'dist/bench/blank' });
  const yardsticks = await serveBank({ web: 'dist/bench/yardsticks' });
  const time = async (url: string, script: string) => (await browser.measure(url, script, SLOWDOWN)).measured;

  const start = await compare(
    () => time(application.url, untilPressable(FIRST_BUTTON)),
    () => time(blank.url, untilPressable('Page vide')),
  );

  const counted = await browser.measure<typeof START>(
    application.url,
    untilPressableCounted(FIRST_BUTTON),
    SLOWDOWN,
  );
  const sum = (what: keyof typeof START): Result => ({
    what: `${what} at the start`,
    ours: counted.measured[what],
    yardstick: START[what],
    unit: '',
    limit: 1.05,
  });

  const visit = visitLongAccount(application.bank);
  const plainVisit = visitLongAccount(yardsticks.bank);
  const operations = await compare(
    () => time(application.url, untilOperations(visit())),
    () =>
      time(
        `${yardsticks.url}/?answer=${encodeURIComponent(plainVisit().answer)}`,
        untilPlainRows(plainVisit()),
      ),
  );
  const arrived = await browser.measure(application.url, untilOperations(visit()), SLOWDOWN);
  const scrolled = await browser.measure<Frames>(application.url, scrollToEnd(visit()), SLOWDOWN);
  const { slowest, long, count } = scrolled.measured;

  const service = await browser.measure<{ service: number; byHand: number }>(
    yardsticks.url,
    untilServicesTimed(await accountsAnswer(application.bank)),
    SLOWDOWN,
  );

  await Promise.all([application.close(), blank.close(), yardsticks.close()]);
  return [
    { what: 'start', ...start, unit: 'ms', limit: 2 },
    sum('modules'),
    sum('kilobytes'),
    { what: '10 000 operations', ...operations, unit: 'ms', limit: 2 },
    {
      what: `slowest frame (${long} of ${count} too long)`,
      ours: slowest,
      yardstick: 50,
      unit: 'ms',
      limit: 1,
    },
    {
      what: 'memory after scrolling',
      ours: scrolled.megabytes,
      yardstick: arrived.megabytes,
      unit: 'MB',
      limit: 1.2,
    },
    {
      what: 'service call',
      ours: service.measured.service,
      yardstick: service.measured.byHand,
      unit: 'ms',
      limit: 1.2,
    },
  ];
};

const print = (results: Result[]) =>
  console.table(
    Object.fromEntries(
      results.map(({ what, ours, yardstick, unit, limit }) => [
        what,
        {
          ours: `${ours.toFixed(2)} ${unit}`,
          yardstick: `${yardstick.toFixed(2)} ${unit}`,
          ratio: (ours / yardstick).toFixed(2),
          'at most': limit,
        },
      ]),
    ),
  );

const run = async () => {
  const browser = new QuietBrowser(process.env.CHROMIUM_PATH ?? chromium.executablePath());
  try {
    await measureRoads(browser, CUSTOMER);
    print(await measureAll(browser));
  } finally {
    await browser.close();
  }
};

run().catch((error: unknown) => {
  console.error(error);
  process.exitCode = 1;
});
