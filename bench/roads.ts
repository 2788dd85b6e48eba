import { serveBank } from '../sandbox/serveBank';
import { RUNS, SLOWDOWN, median } from './measuring';
import type { QuietBrowser } from './QuietBrowser';
import { dailyRoads, type Wait } from './scripts';

/** How long the bank takes for each answer. */
const BANK_DELAYS = [0, 150];
const SECRET_CODE = '123456';

/** Prints how long a customer waits on the two roads of every day, and how much of it is the bank's. */
export const measureRoads = async (browser: QuietBrowser, number: string): Promise<void> => {
  const rows: Record<string, object> = {};
  for (const delay of BANK_DELAYS) {
    const { home, operations } = await measureWithDelay(browser, number, delay);
    rows[`secret code to accounts, bank in ${delay} ms`] = toRow(home);
    rows[`account to operations, bank in ${delay} ms`] = toRow(operations);
  }
  console.table(rows);
};

const measureWithDelay = async (browser: QuietBrowser, number: string, delay: number) => {
  const { bank, url, close } = await serveBank({ web: 'dist/web' });
  const [{ terms, operations }] = bank.world.customer(number)!.accounts;
  const script = dailyRoads({
    number,
    code: SECRET_CODE,
    account: terms.label,
    firstOperation: operations[0].label,
  });
  if (delay > 0) {
    bank.switches.delay('', delay);
  }
  const waits: Record<'home' | 'operations', Wait[]> = { home: [], operations: [] };
  for (let run = 0; run < RUNS; run++) {
    const { measured } = await browser.measure<Record<keyof typeof waits, Wait>>(url, script, SLOWDOWN);
    waits.home.push(measured.home);
    waits.operations.push(measured.operations);
  }
  await close();
  return waits;
};

const toRow = (waits: Wait[]) => {
  const inMs = (part: (wait: Wait) => number) => `${median(waits.map(part)).toFixed(0)} ms`;
  return {
    'in all': inMs(({ total }) => total),
    'the bank': inMs(({ bank }) => bank),
    'the application': inMs(({ total, bank }) => total - bank),
  };
};
