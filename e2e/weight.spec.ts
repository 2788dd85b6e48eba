/*
 * Measures one journey, from the page's start to the account operations, and fails if a figure
 * exceeds its limit. Injected scripts do the counting, and a DevTools session reads their results.
 */
import { InspectedPage } from '../bench/InspectedPage';
import { FIRST_BUTTON, holdMovements, holdRoads, holdStart, type Start } from '../bench/limits';
import { takeRoads } from '../bench/roads';
import { countDrawings, untilPressableCounted } from '../bench/scripts';
import { button, customers, expect, test } from './bank';

// Recording the journey would add to the measured work.
test.use({ trace: 'off' });

test('stays within the limits for work and movements, from the start to the operations', async ({
  page,
  bank,
}) => {
  // Init scripts run before the page's own scripts, so adding them after `goto` would miss the
  // start.
  await page.addInitScript(countDrawings + untilPressableCounted(FIRST_BUTTON));
  await page.goto('/');
  await expect(button(page, FIRST_BUTTON)).toBeVisible();
  const tools = await page.context().newCDPSession(page);
  const inspected = new InspectedPage((method, parameters) =>
    tools.send(method as 'Runtime.evaluate', parameters as { expression: string }),
  );
  await page.waitForFunction('globalThis.measured');
  const start = await inspected.evaluate<Start>('measured');
  const roads = await takeRoads(inspected, bank, customers.camille);

  const rows = [...holdStart(start), ...holdRoads(roads), ...holdMovements([roads])];
  // The negated comparison also keeps a row whose figure is NaN or undefined, which `measured >
  // limit` would drop.
  expect(rows.filter(({ measured, limit }) => !(measured <= limit))).toEqual([]);
});
