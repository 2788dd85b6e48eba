/*
 * Drives the page of a single operation in the browser against the sandbox bank, and compares
 * three things: what the page shows, the state in bank.world and the requests in bank.log. Tests
 * usually sign in, open an account, choose an operation and open its row by its label. The
 * accounts and operations they hold are the sandbox's own objects, so a change that the bank makes
 * can be read from them, and a change made to them alters what the bank answers. A switch on
 * bank.switches has to be set before the click that sends the request it concerns.
 */
import type { Locator, Page } from '@playwright/test';
import { formatDisplayDateFr } from '@zq/core/src/utils/dates';
import type { Account } from '../sandbox/accounts/Account';
import { button, closeMessage, customers, expect, signIn, test, type Bank } from './bank';
import { back } from './screens';

const OPERATIONS = 'liste-operations-comptabilisees-intradays-authsec.json';
/**
 * The same name serves bank.switches, which disturbs the request, and bank.log, which counts it.
 */
const TICK = 'pointage-authsec.json';
const CATEGORIES = 'liste-categories-v2-authsec.json';
const CHANGE = 'modifier-categorie-authsec.json';

const details = (page: Page) => page.getByRole('heading', { name: 'Détails du paiement' });
const tick = (page: Page) => page.getByRole('switch', { name: "Pointer l'opération" });
/**
 * Matches the start of the accessible name. The visible text is a different one, the name of the
 * category, which is why tests can find the button here and then check it with toHaveText.
 */
const category = (page: Page) => page.getByRole('button', { name: /^modifier la catégorie/ });

/**
 * Signs in without naming a customer but looks the account up under customers.camille, so the
 * default of signIn has to be that customer. The label is anchored at the start only, because the
 * name of the button may go on after it.
 */
const openAccount = async (page: Page, bank: Bank, label: string) => {
  await signIn(page, bank);
  await page.getByRole('button', { name: new RegExp(`^${label}`) }).click();
  // Returns the sandbox's own object, not a copy made here, so tests can watch fields such as
  // pointed change. The label has to be equal here, while the button only has to begin with it.
  return bank.world.customer(customers.camille)!.accounts.find(({ terms }) => terms.label === label)!;
};

/**
 * Returns the newest operation that has details, can be ticked, and shares its name with no other of the
 * first twenty.
 */
const newestOf = ({ operations }: Account, { world }: Bank) => {
  // Rows are found by their text, so a name that occurs twice could open the wrong operation. With
  // the names A, B, A, the count is 2 for A and 1 for B, so B is chosen.
  const labels = operations.slice(0, 20).map(({ label }) => label);
  // Takes the first match, which is the newest as long as the list runs from new to old. An
  // operation further down whose name isn't among the twenty counts 0 and is passed over.
  return operations.find(
    ({ day, label, purchases, refusesTicks }) =>
      day < world.today &&
      !purchases &&
      !refusesTicks &&
      labels.filter((other) => other === label).length === 1,
  )!;
};

/**
 * Drops hidden matches before it takes the first, so an element with the same text that isn't on
 * display is never clicked. The locator is evaluated anew at each use and still works after the
 * page has changed.
 */
const row = (page: Page, label: string) =>
  page.getByText(label, { exact: true }).filter({ visible: true }).first();

const scrollTo = async (page: Page, target: Locator) => {
  const { width, height } = page.viewportSize()!;
  // Wheel events go to whatever lies under the mouse, so it has to be over the list before the
  // first turn.
  await page.mouse.move(width / 2, height / 2);
  // Repeats both steps until the target shows. Each round scrolls 500 pixels and then waits up to
  // 300 ms, so a target 1200 pixels below the screen takes about three rounds. Nothing scrolls
  // back, so the step has to stay smaller than the screen is high, or a target could be passed
  // between two rounds.
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    await expect(target).toBeInViewport({ timeout: 300 });
  }).toPass();
};

test('ticks an operation once, however often the switch is pressed, and keeps the tick', async ({
  page,
  bank,
}) => {
  const operation = newestOf(await openAccount(page, bank, 'Compte courant'), bank);
  await row(page, operation.label).click();
  for (const text of [formatDisplayDateFr(operation.day), operation.fullLabel]) {
    await expect(page.getByText(text, { exact: true }).filter({ visible: true })).toBeVisible();
  }
  // Keeps the answer back, so that the second press falls into the time in which the first request
  // is still open.
  const release = bank.switches.hold(TICK);
  await tick(page).click();
  await tick(page).click();
  // The switch is on although no answer has arrived. Had the second press counted as well, it
  // would be off again.
  await expect(tick(page)).toBeChecked();
  release();
  // The sandbox changes the operation some time after the release, so the value is polled rather
  // than read once.
  await expect.poll(() => operation.pointed).toBe(true);

  // Opening the operation again shows that the tick outlives the page on which it was made.
  await back(page).click();
  await row(page, operation.label).click();
  await expect(tick(page)).toBeChecked();
  // Read at the very end, so that it covers the second press as well as the second opening.
  expect(bank.log.read(TICK)).toHaveLength(1);
});

test('takes back a tick that the bank refuses', async ({ page, bank }) => {
  await openAccount(page, bank, 'Compte courant');
  // No failure is switched on in this test. The refusal comes from the sandbox's own data for this
  // operation, so it has to be chosen by name and not through newestOf, which passes over
  // operations that refuse ticks.
  await row(page, 'GARAGE ROUVRELLE').click();
  await tick(page).click();
  const refusal = page.getByRole('dialog');
  await expect(refusal).toContainText(
    "Votre demande n'a pas pu aboutir car le service est momentanément indisponible.",
  );
  await button(page, "J'ai compris").click();
  await expect(refusal).toBeHidden();
  await expect(tick(page)).not.toBeChecked();
});

// The id of the second account contains a "/".
for (const label of ['Compte courant', 'Compte de M. Henri Moreau']) {
  test(`shows a new category once the bank has saved it: ${label}`, async ({ page, bank }) => {
    const operation = newestOf(await openAccount(page, bank, label), bank);
    await row(page, operation.label).click();
    await category(page).click();
    await button(page, 'Auto, moto').click();
    await button(page, 'Carburant').click();
    await expect(page.getByRole('dialog')).toContainText(
      'Souhaitez-vous appliquer cette catégorie aux opérations similaires ?',
    );
    const release = bank.switches.hold(CHANGE);
    // Declines only the similar operations; the change to this one is still sent. The double click
    // has to lead to a single request, which the length of the log confirms at the end.
    await button(page, 'Refuser').dblclick();
    await expect(details(page)).toBeVisible();
    // While the answer is held, a progress bar takes the place of the category, so neither the old
    // nor the new one is shown as if it were saved.
    await expect(page.getByRole('progressbar').first()).toBeVisible();
    await expect(category(page)).toBeHidden();

    release();
    await expect(page.getByText("L'opération a bien été catégorisée.")).toBeVisible();
    // The button names the group, while the sandbox stores the category chosen within it.
    await expect(category(page)).toHaveText('Auto, moto');
    expect(operation.category).toBe('carburant');
    expect(bank.log.read(CHANGE)).toHaveLength(1);
  });
}

test('shows what the bank has saved if the answer to a change got lost', async ({ page, bank }) => {
  const operation = newestOf(await openAccount(page, bank, 'Compte courant'), bank);
  await row(page, operation.label).click();
  // The bank carries out the request, but its answer doesn't arrive. With times set to 1, later
  // requests are answered as usual.
  bank.switches.loseAnswer(TICK, { times: 1 });
  await tick(page).click();
  await closeMessage(page, 'Une erreur est survenue.');
  // Unlike after a refusal, the switch has to stay on despite the error message, because the bank
  // did accept the tick.
  await expect(tick(page)).toBeChecked();
  expect(operation.pointed).toBe(true);

  bank.switches.loseAnswer(CHANGE, { times: 1 });
  await category(page).click();
  await button(page, 'Auto, moto').click();
  await button(page, 'Carburant').click();
  await button(page, 'Refuser').click();
  await closeMessage(page, 'Une erreur est survenue.');
  await expect(category(page)).toHaveText('Auto, moto');
  // The bank has made the change, so no message may say that it failed.
  await expect(page.getByText("l'opération n'a pas pu être catégorisée")).toBeHidden();
});

test('keeps the oldest operations, and the place in their list, if the answer to a tick got lost', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customers.single);
  const { operations, terms } = bank.world.customer(customers.single)!.accounts[0];
  await page.getByRole('button', { name: new RegExp(`^${terms.label}`) }).click();
  // Takes the last operation but one, because the last is removed from the bank's list further
  // down.
  const { label } = operations.at(-2)!;
  // Brings the mouse over the list, so that the wheel in readBatches scrolls it.
  await row(page, operations[2].label).hover();
  // Scrolls and returns the number of requests so far. Being polled, it goes on scrolling until
  // the count is 3, which includes the empty batch that marks the end of the list.
  const readBatches = async () => {
    await page.mouse.wheel(0, 5000);
    return bank.log.read(OPERATIONS).length;
  };
  // The last batch is empty.
  await expect.poll(readBatches).toBe(3);
  await row(page, label).click();

  // The bank no longer lists the oldest one.
  (operations as unknown[]).pop();
  // The array belongs to the sandbox, so from here on any new answer about this account is one
  // operation shorter than what the page has loaded.
  bank.switches.loseAnswer(TICK, { times: 1 });
  await tick(page).click();
  await closeMessage(page, 'Une erreur est survenue.');
  await expect(tick(page)).toBeChecked();
  await back(page).click();
  // Nothing scrolls after the return, so this proves both that the row is still in the list and
  // that the list has kept its position.
  await expect(row(page, label)).toBeInViewport();
});

test('loads the categories again after a failure', async ({ page, bank }) => {
  const operation = newestOf(await openAccount(page, bank, 'Compte courant'), bank);
  await row(page, operation.label).click();
  // Only the first request for the categories fails, so the retry below gets a real answer.
  bank.switches.fail(CATEGORIES, { raison: 'err_tech', times: 1 });
  await category(page).click();
  await expect(
    page.getByText("Impossible d'afficher les catégories. Veuillez essayer ultérieurement."),
  ).toBeVisible();
  await button(page, 'Réessayer').click();
  await expect(button(page, 'Loisirs')).toBeVisible();
  // Checked after another category has appeared, because before that the name would be missing
  // simply for want of a list.
  await expect(page.getByText('Frais professionnels')).toBeHidden();
});

test('opens a page of the bank to choose tags, which leads back to the operation', async ({ page, bank }) => {
  const operation = newestOf(await openAccount(page, bank, 'Compte courant'), bank);
  await row(page, operation.label).click();
  await button(page, 'Aucun tag associé taguer cette opération').click();
  // A frame locator is resolved at each use, so this one also serves for the second visit to the
  // website below.
  const website = page.frameLocator('iframe');
  await website.getByLabel('Vacances').check();
  await website.getByLabel('Nouvelle étiquette').fill('Cadeau de Léo');
  await website.getByRole('button', { name: 'Enregistrer' }).click();

  await expect(page.getByText('Votre action a bien été prise en compte !')).toBeVisible();
  // The name of the button contains the tags, so finding it proves that both have reached the
  // page.
  await button(page, 'Vacances,Cadeau de Léo modifier ces tags associés').click();
  await website.getByRole('button', { name: 'Signaler un échec' }).click();
  await expect(page.getByText('Votre action a échoué, veuillez réessayer.')).toBeVisible();
  // The failure reported by the website leaves the earlier tags in place.
  await expect(button(page, 'Vacances,Cadeau de Léo modifier ces tags associés')).toBeVisible();

  // A single step back reaches the account, so the two visits to the website have left nothing in
  // between.
  await back(page).click();
  await expect(page.getByRole('tab', { name: 'Solde indicatif' })).toBeVisible();
});

test("opens the purchases of a card's monthly debit, which can be ticked and have details of their own", async ({
  page,
  bank,
}) => {
  bank.switches.setRemoteFlag('pointage_multiple_enabled', true);
  const { operations } = await openAccount(page, bank, 'Compte courant');
  // Takes the first card debit in the account. The page below opens the first search result, and
  // the comparison of the debit date ties the two together.
  const { day, purchases = [] } = operations.find(({ card }) => card)!;
  await button(page, 'Rechercher une opération').click();
  const field = page.getByRole('textbox', { name: 'Recherchez une opération' });
  await field.fill('Carte Premier');
  await field.press('Enter');
  const debits = page.getByRole('button', { name: /Carte Premier/ });
  await debits.first().click();
  // The date stands next to its caption, so the text is read from their common parent.
  await expect(page.getByText('Date de débit :').locator('..')).toContainText(formatDisplayDateFr(day));

  await page.getByRole('switch', { name: 'Pointer mes opérations :' }).filter({ visible: true }).click();
  const boxes = page.getByRole('checkbox').filter({ visible: true });
  await boxes.nth(0).click();
  await boxes.nth(1).click();
  await button(page, 'Valider la sélection (2)').click();
  await expect(page.getByText('Votre action a été prise en compte')).toBeVisible();
  // Expects the first two to be ticked and no others: with four purchases, true, true, false,
  // false. This needs the checkboxes to follow the order of the purchases in the sandbox.
  expect(purchases.map(({ pointed }) => pointed)).toEqual(purchases.map((_, index) => index < 2));

  await row(page, purchases[0].label).click();
  await expect(tick(page)).toBeChecked();
  await back(page).click();
  await expect(page.getByText('Date de débit :')).toBeVisible();
  await back(page).click();
  await expect(page.getByRole('heading', { name: 'Résultats' })).toBeVisible();
});

test('opens an aggregate inside another one only once, and leads back to it', async ({ page, bank }) => {
  const { operations } = await openAccount(page, bank, 'Compte courant');
  // The first purchase becomes the inner aggregate and the others become its content.
  const [inner, ...parts] = operations.find(({ card }) => card)!.purchases!;
  // Changes the purchase in the sandbox itself, before the search asks for operations. The parts
  // are copied and get names and numbers of their own, so each row can be told from the others.
  Object.assign(inner, {
    label: 'ACHATS GROUPES',
    purchases: parts.map((part, index) => ({ ...part, label: `ACHAT ${index}`, number: `77${index}` })),
  });
  await button(page, 'Rechercher une opération').click();
  const field = page.getByRole('textbox', { name: 'Recherchez une opération' });
  await field.fill('Carte Premier');
  await field.press('Enter');
  await page
    .getByRole('button', { name: /Carte Premier/ })
    .first()
    .click();
  // Both clicks reach the row, although the first one already opens the next page.
  await row(page, 'ACHATS GROUPES').evaluate((label: HTMLElement) => {
    // Both clicks are dispatched within one call in the page. Two clicks by Playwright would each
    // wait for the row to be ready, and the second could come too late to find it.
    label.click();
    label.click();
  });
  await row(page, 'ACHAT 0').click();
  await expect(details(page)).toBeVisible();

  await back(page).click();
  await expect(row(page, 'ACHAT 0')).toBeVisible();
  // Had the inner aggregate been opened twice, this step would lead to its second page and not to
  // the outer one.
  await back(page).click();
  await expect(row(page, 'ACHATS GROUPES')).toBeVisible();
  await back(page).click();
  await expect(page.getByRole('heading', { name: 'Résultats' })).toBeVisible();
});

test('lists purchases that are still to be debited', async ({ page, bank }) => {
  await openAccount(page, bank, 'Compte courant');
  await page.getByRole('tab', { name: 'À venir' }).click();
  // The pattern expects four literal asterisks before the digits, and leaves the date at the end
  // open.
  const planned = page.getByText(/^E-CARTE N° \*{4} 5530 débités au/).filter({ visible: true });
  await scrollTo(page, planned);
  await planned.click();
  await expect(row(page, 'LIBRAIRIE ENCRE ET VELIN')).toBeVisible();
  await expect(row(page, 'RELIANE TRAINS')).toBeVisible();
});
