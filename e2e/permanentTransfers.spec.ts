/*
 * Creates, changes and stops permanent transfers in the browser, and checks the result in a
 * simulated bank. The helpers that change or stop an order go as far as the request for the secret
 * code, so a test can hold or lose the bank's answer before it signs. `read` then gives the order
 * as the bank has it, in cents. Many tests act while an answer is pending: they leave the step,
 * open another or switch tabs, and expect that no change is undone and no typed text is lost.
 */
import type { Page } from '@playwright/test';
import { addDays, addMonths, dayOfMonth, toFrenchDay, type Day } from '../sandbox/world/days';
import {
  button,
  closeMessage,
  customers,
  enterSecretCode,
  expect,
  finishSignIn,
  giveUpSignIn,
  holdAnswer,
  losses,
  pressBrowserBack,
  signIn,
  test,
  type Bank,
} from './bank';
import { back, choose, follow, leaveForCards, shown, tab } from './screens';
import { openOrders, startTransfer, typeAmount } from './transfers';

/**
 * Sent when a step is confirmed, before the code is asked for. The other two are sent with the
 * code, so tests hold or lose them around `enterSecretCode`.
 */
const CHECK = 'vupri-check-modification.json';
const STOP = 'vupri-delete-viper.json';
const SAVE = 'vupri-save.json';
const CHANGED = 'a bien été prise en compte !';

/**
 * Playwright refuses to act on two matches, so this and `field` leave out elements of the same
 * name that aren't visible.
 */
const control = (page: Page, name: string) => button(page, name).filter({ visible: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name }).filter({ visible: true });
/**
 * Used to prove that no signature is asked for.
 */
const codePanel = (page: Page) => shown(page, /veuillez saisir votre code secret/);

/**
 * Waits for the details, so a test that changes the order in the bank afterwards knows that the
 * page holds the older state. `listed` is declared further down, which works because it is needed
 * only when this function runs.
 */
const openOrder = async (page: Page, bank: Bank, reason: string) => {
  await signIn(page, bank);
  await openOrders(page);
  await listed(page, reason).click();
  await expect(shown(page, 'Type de virement :')).toBeVisible();
};

/** Entry of the order itself, which the list shows above the order's payments. */
const listed = (page: Page, reason: string) =>
  page
    .getByRole('button', { name: new RegExp(`${reason}.*Virement permanent`) })
    .filter({ visible: true })
    .first();

/** Returns a copy of the order as the bank has it now. */
const read = ({ world }: Bank, reason: string) => {
  // The copy keeps its values when the bank's order changes later, which the comparisons need.
  // Orders are found by their reason, so after a change of reason the new one must be passed. If
  // none matches, the copy is undefined and the caller fails on its first field.
  const orders = world.transfers.of(world.customer(customers.camille)!);
  return structuredClone(orders.find((order) => order.reason === reason)!);
};

const pickDay = async (page: Page, label: string, day: Day) => {
  await control(page, label).click();
  // The name has to be exact, because a loose "Date" would also match labels such as "Sélectionner
  // la date de début".
  await page.getByLabel('Date', { exact: true }).fill(day);
  await button(page, 'Confirmer').click();
};

/** Changes the amount of the open order, and confirms it. */
const changeAmount = async (page: Page, amount: string) => {
  // Like the next three helpers, this ends where the bank checks the change or asks for the code;
  // the caller signs.
  await control(page, 'Modifier le montant').click();
  await field(page, 'Montant').fill(amount);
  await control(page, 'Valider').click();
};

/** Changes the reason of the open order, and confirms it. */
const changeReason = async (page: Page, reason: string) => {
  await control(page, 'Modifier le motif').click();
  await control(page, reason).click();
  await control(page, 'Valider').click();
};

/** Changes the day of the open order's next payment, and confirms it. */
const changeNextDay = async (page: Page, day: Day) => {
  await control(page, 'Modifier la prochaine date').click();
  await pickDay(page, 'Sélectionner la date de début', day);
  await control(page, 'Valider').click();
};

/** Stops the open order, and confirms it. */
const stopOrder = async (page: Page) => {
  // The first button opens a question, and the second answers it.
  await control(page, 'Arrêter le virement').click();
  await control(page, 'Arrêter').click();
};

const closeChanged = async (page: Page) => {
  await expect(shown(page, CHANGED)).toBeVisible();
  // The calendar may still be closing.
  await expect(button(page, "Fermer l'infobulle")).toHaveCount(1);
  // With two buttons of this name on the page, the click would fail, hence the count before it.
  await button(page, "Fermer l'infobulle").click();
  // Tests make several changes in a row. If the old message were still there, the next one would
  // seem to be confirmed at once.
  await expect(shown(page, CHANGED)).toBeHidden();
};

/**
 * Returns the order as it was, and a function that signs a change and expects all other fields to stay as
 * they were.
 */
const followChanges = (page: Page, bank: Bank) => {
  // Grows with each signed change, so every comparison covers the whole order, including the
  // changes before.
  const expected = read(bank, 'Loyer');
  // A copy of its own, because `expectChange` overwrites the fields of `expected`. The schedule
  // object is shared, which is harmless as long as changes replace it, as the callers do, and
  // don't write into it.
  return {
    before: { ...expected, schedule: expected.schedule! },
    expectChange: async (change: Partial<typeof expected>) => {
      await enterSecretCode(page, bank);
      await closeChanged(page);
      Object.assign(expected, change);
      // Takes the reason after the change has been merged: once "Loyer" has become "Facture", the
      // order is found under the new name.
      expect(read(bank, expected.reason)).toEqual(expected);
    },
  };
};

test('changes the amount, the reason or the rhythm of a permanent transfer, and nothing else', async ({
  page,
  bank,
}) => {
  await openOrder(page, bank, 'Loyer');
  const { before, expectChange } = followChanges(page, bank);

  await changeAmount(page, '750,50');
  // 750,50 € in cents.
  await expectChange({ amount: 75_050 });
  await expect(shown(page, /750,50/)).toBeVisible();

  await control(page, 'Modifier le motif').click();
  await control(page, 'Facture').click();
  // An emptied reference must be saved as empty, and not be taken for "unchanged".
  await field(page, 'Référence du virement').fill('');
  await control(page, 'Valider').click();
  await expectChange({ reason: 'Facture', reference: '' });

  await control(page, 'Modifier la périodicité').click();
  await control(page, 'Toutes les deux semaines').click();
  // `before.schedule` is still right here, since the amount and the reason don't touch the
  // schedule.
  await expectChange({ schedule: { ...before.schedule, periodicity: 'bimensuel' } });
});

test('changes the next payment or the end of a permanent transfer, and nothing else', async ({
  page,
  bank,
}) => {
  await openOrder(page, bank, 'Loyer');
  const { before, expectChange } = followChanges(page, bank);

  const day = addDays(bank.world.today, 40);
  await changeNextDay(page, day);
  await expectChange({ day });

  // The negative number leads to a later month: with a next payment on 10 May, the end is 28 July.
  const end = dayOfMonth(day, -2, 28);
  await control(page, 'Modifier la date de fin').click();
  await control(page, 'Choisir une date de fin').click();
  await pickDay(page, 'Sélectionner la date de fin', end);
  await expect(shown(page, 'Nombre de virements: 3')).toBeVisible();
  await control(page, 'Valider').click();
  await expectChange({ schedule: { ...before.schedule, end } });

  await control(page, 'Modifier la date de fin').click();
  await control(page, "Jusqu'à nouvel ordre").click();
  // Choosing no end leads straight to the code, without "Valider". `toEqual` treats an undefined
  // field like a missing one, so the bank may store either.
  await expectChange({ schedule: { ...before.schedule, end: undefined } });
});

test('a customer orders a monthly transfer, and changes its dates from the recap', async ({ page, bank }) => {
  const title = (name: string) => page.getByRole('heading', { name }).filter({ visible: true });
  await signIn(page, bank);
  await startTransfer(page, /Compte joint/);
  await typeAmount(page, '12,50');
  await choose(page, /^Virement permanent/);

  // Two months ahead, on the 10th: for a day in January, 10 March. The dates below build on it.
  const start = dayOfMonth(bank.world.today, -2, 10);
  await control(page, 'Tous les mois').click();
  await pickDay(page, 'Sélectionner la date de début', start);
  await control(page, 'Valider').click();
  await control(page, "Jusqu'à nouvel ordre").click();
  await control(page, 'Epargne').click();
  await control(page, 'Suivant').click();
  await expect(title('Recapitulatif')).toBeVisible();
  await expect(shown(page, 'Permanent')).toBeVisible();

  await control(page, 'Modifier la date de fin').click();
  await control(page, 'Choisir une date de fin').click();
  const end = dayOfMonth(start, -2, 9);
  await pickDay(page, 'Sélectionner la date de fin', end);
  await expect(shown(page, 'Nombre de virements: 3')).toBeVisible();
  await control(page, 'Valider').click();
  // A date that is changed from the recap leads back to the recap, not through the remaining steps
  // again.
  await expect(title('Recapitulatif')).toBeVisible();

  // The new start leaves no time for a second payment before the end.
  await control(page, 'Modifier la date de debut').click();
  // With a start on 10 March, the end chosen above is 9 May and the new start 20 April. The next
  // payment would be due on 20 May, after the end.
  const later = dayOfMonth(start, -1, 20);
  await pickDay(page, 'Sélectionner la date de début', later);
  await control(page, 'Valider').click();
  await expect(title("Jusqu'à quelle date")).toBeVisible();
  // Accepts the end that the page proposes, without picking one. With the dates above it is 20
  // May, one month after the new start, which the last check expects.
  await control(page, 'Valider').click();
  await expect(title('Recapitulatif')).toBeVisible();

  await control(page, 'Valider le virement').click();
  await enterSecretCode(page, bank);
  await expect(shown(page, 'Il débutera le')).toBeVisible();
  expect(read(bank, 'Epargne')).toMatchObject({
    amount: 1250,
    day: later,
    schedule: { periodicity: 'mensuelle', start: later, end: dayOfMonth(later, -1, 20) },
  });
});

test('keeps a change made on the bank’s site when another field is changed here', async ({ page, bank }) => {
  await openOrder(page, bank, 'Loyer');
  // Leaves the detail and then the list, so that both are opened again after the bank's order has
  // changed.
  await back(page).click();
  await back(page).click();
  bank.switches.changeOrder(customers.camille, 'Loyer', { amount: 80_000 });
  await control(page, 'Virements').click();
  await listed(page, 'Loyer').click();
  // Shows that the new amount has been loaded before the other field is changed.
  await expect(shown(page, /800,00/)).toBeVisible();
  await changeReason(page, 'Epargne');
  await enterSecretCode(page, bank);
  await closeChanged(page);
  // The change of the reason must not bring back the amount that the page had loaded first.
  expect(read(bank, 'Epargne').amount).toBe(80_000);
});

test('changes and stops an order even if its details lack the reference', async ({ page, bank }) => {
  // Two services give the reference, so it is left out of both, and before the order is opened.
  // Changing and stopping then have to work without it.
  ['vupri-detail-ordre.json', 'vupri-detail-modification.json'].forEach((service) =>
    bank.switches.leaveOut(service, 'donnees.refSI'),
  );
  await openOrder(page, bank, 'Loyer');
  const day = addDays(bank.world.today, 40);
  await changeNextDay(page, day);
  await enterSecretCode(page, bank);
  await closeChanged(page);
  expect(read(bank, 'Loyer').day).toBe(day);

  // Stops the order from the same page right after the change, so the reference is still missing.
  await stopOrder(page);
  await enterSecretCode(page, bank);
  await expect(shown(page, 'a bien été arrêté !')).toBeVisible();
  expect(read(bank, 'Loyer').status).toBe('ARRETE');
});

/**
 * Ways to meet an order that the bank has stopped meanwhile. Each function starts on the details,
 * which are out of date, and has to end there again, since the loop below checks that page right
 * after it.
 */
const outdatedSteps: [how: string, leaveStep: (page: Page, bank: Bank) => Promise<void>][] = [
  [
    'a refused change',
    async (page) => {
      await changeAmount(page, '750');
      await button(page, 'Retour').click();
      // The refusal leads back to the step with the typed amount; one more step back reaches the
      // details.
      await expect(field(page, 'Montant')).toHaveValue('750');
      await back(page).click();
    },
  ],
  [
    'a change that is refused after the customer has left the step',
    async (page, bank) => {
      const release = bank.switches.hold(CHECK);
      await control(page, 'Modifier le montant').click();
      // The amount is confirmed unchanged, because the refusal is about the order and not about
      // its value.
      await control(page, 'Valider').click();
      await expect.poll(() => bank.switches.log(CHECK)).toHaveLength(1);
      await back(page).click();
      // The refusal is still held, so the details must offer the change here. The release
      // afterwards is what makes them load again.
      await expect(control(page, 'Modifier le montant')).toBeVisible();
      release();
    },
  ],
  [
    'a step that the bank refuses to open',
    async (page) => {
      // Here the refusal comes when the step opens, before anything can be typed.
      await control(page, 'Modifier la prochaine date').click();
      await expect(shown(page, 'Ce virement ne peut plus être modifié.')).toBeVisible();
      await back(page).click();
    },
  ],
];

for (const [how, leaveStep] of outdatedSteps) {
  test(`the page shows that the bank has stopped the transfer after ${how}`, async ({ page, bank }) => {
    await openOrder(page, bank, 'Loyer');
    // Comes after `openOrder`, because the page must still show the order as running.
    bank.switches.changeOrder(customers.camille, 'Loyer', { status: 'ARRETE' });
    await leaveStep(page, bank);
    await expect(page.getByRole('heading', { name: 'Arrêté' })).toBeVisible();
    await expect(control(page, 'Modifier le montant')).toHaveCount(0);
  });
}

test('asks for a new end if the next payment is moved past the old one', async ({ page, bank }) => {
  await openOrder(page, bank, 'Projet voilier');
  // The old end of this order lies less than four months ahead, so the new day passes it.
  const day = addMonths(bank.world.today, 4);
  await changeNextDay(page, day);
  // The page proposes the new day itself as the end, and the button carries it in its name.
  await expect(control(page, `Sélectionner la date de fin, ${toFrenchDay(day)}`)).toBeVisible();
  // Nothing has been sent yet: a next payment after the end would make no sense alone, so both go
  // to the bank together.
  expect(bank.switches.log(CHECK)).toHaveLength(0);
  await control(page, 'Valider').click();
  await enterSecretCode(page, bank);
  await expect(shown(page, CHANGED)).toBeVisible();
  // The end may equal the next payment, which leaves a single one.
  expect(read(bank, 'Projet voilier')).toMatchObject({ day, schedule: { end: day } });
});

for (const [how, loss] of losses) {
  test(`a second change keeps the first one, even if the answer to the first ${how}`, async ({
    page,
    bank,
  }) => {
    await openOrder(page, bank, 'Loyer');
    await changeAmount(page, '800');
    // The bank saves the change and just its answer is lost, so the page can't tell whether the
    // new amount applies.
    bank.switches.loseAnswer(SAVE, loss);
    await enterSecretCode(page, bank);
    await button(page, 'Retour').click();
    await control(page, 'Retour aux types de virements').click();

    await changeReason(page, 'Epargne');
    await enterSecretCode(page, bank);
    await expect(shown(page, CHANGED)).toBeVisible();
    // Had the second change been built on the amount loaded at first, 72_500 would be back here.
    expect(read(bank, 'Epargne').amount).toBe(80_000);
  });
}

for (const [how, loss] of losses) {
  test(`the order is loaded again if the answer to its stop ${how}`, async ({ page, bank }) => {
    await openOrder(page, bank, 'Loyer');
    await stopOrder(page);
    bank.switches.loseAnswer(STOP, loss);
    await enterSecretCode(page, bank);
    await button(page, 'Retour').click();
    await expect(page.getByRole('heading', { name: 'Arrêté' })).toBeVisible();
    await expect(control(page, 'Arrêter le virement')).toHaveCount(0);
    // After a broken line the request reaches the bank a second time, otherwise once. Repeating it
    // does no harm, as the order simply stays stopped.
    expect(bank.switches.log(STOP)).toHaveLength('isLineBroken' in loss ? 2 : 1);
  });
}

test('a refused change keeps what is typed, and a step that the customer has left asks for no signature', async ({
  page,
  bank,
}) => {
  await openOrder(page, bank, 'Loyer');
  // Above the customer's limit, so this is refused before any code is asked for.
  await changeAmount(page, '6000');
  await expect(shown(page, /dépasse votre plafond/)).toBeVisible();
  await button(page, 'Retour').click();
  await expect(field(page, 'Montant')).toHaveValue('6000');

  // A wrong code keeps what is typed, too.
  await field(page, 'Montant').fill('750');
  await control(page, 'Valider').click();
  await enterSecretCode(page, bank, '000000');
  await button(page, 'Retour').click();
  await expect(field(page, 'Montant')).toHaveValue('750');

  await field(page, 'Montant').fill('60');
  // Set after the first two attempts, whose answers the test needed.
  const release = bank.switches.hold(CHECK);
  await control(page, 'Valider').dblclick();
  // The three confirmed amounts, 6000, 750 and 60, account for three checks, so the double click
  // may add one and not two.
  await expect.poll(() => bank.switches.log(CHECK)).toHaveLength(3);
  await control(page, "Retour à l'écran précédent").click();
  // Another step is open when the check of the amount is answered, so a code panel now would sign
  // something that the customer has left.
  await control(page, 'Modifier le motif').click();
  release();
  // An absence can't be waited for: without this pause the next line would pass before a late
  // panel appears.
  await page.waitForTimeout(500);
  await expect(codePanel(page)).toHaveCount(0);
  // Still 725,00 €, as none of the three attempts was signed successfully.
  expect(read(bank, 'Loyer').amount).toBe(72_500);
});

test('reports a slow change in another tab, and once more when the customer returns to the order', async ({
  page,
  bank,
}) => {
  await openOrder(page, bank, 'Loyer');
  await changeReason(page, 'Epargne');
  const release = await holdAnswer(bank, SAVE, () => enterSecretCode(page, bank));
  await leaveForCards(page);
  release();
  await expect(shown(page, 'Votre virement de 725,00 € à Immo Soleniane a été modifié.')).toBeVisible();
  await button(page, 'J’ai compris').click();
  // The other tab gets the general message alone. The order's own confirmation waits until its
  // page is shown again.
  await expect(shown(page, CHANGED)).toHaveCount(0);
  await page.getByRole('tab', { name: 'Virements' }).click();
  await expect(shown(page, CHANGED)).toBeVisible();
  await expect(shown(page, 'Epargne')).toBeVisible();
});

test('a late answer to a change keeps what is typed for another transfer', async ({ page, bank }) => {
  await openOrder(page, bank, 'Loyer');
  await changeAmount(page, '750');
  const release = await holdAnswer(bank, SAVE, () => enterSecretCode(page, bank));
  await back(page).click();
  await expect(control(page, 'Modifier le montant')).toBeVisible();
  await back(page).click();
  await listed(page, 'Projet voilier').click();
  await control(page, 'Modifier le montant').click();
  await field(page, 'Montant').fill('65');
  release();
  // The message names the amount before the change, 725,00 € and not 750,00 €, as the customer
  // knows the transfer by it.
  await closeMessage(page, 'Votre virement de 725,00 € à Immo Soleniane a été modifié.', 'J’ai compris');
  // The late answer must neither close this step nor load its field again, though it belongs to
  // the same part of the app.
  await expect(field(page, 'Montant')).toHaveValue('65');
  await control(page, 'Valider').click();
  await enterSecretCode(page, bank);
  await expect(shown(page, CHANGED)).toBeVisible();
  // Each amount has reached its own order: 750 the first and 65 the second.
  expect([read(bank, 'Loyer').amount, read(bank, 'Projet voilier').amount]).toEqual([75_000, 6500]);
});

/** Spinner of a step that waits for the bank. */
const waiting = (page: Page) =>
  page.getByRole('progressbar', { name: 'Chargement en cours' }).filter({ visible: true });

/**
 * Both take a day, so the loop can call them alike; the change of the amount ignores it.
 */
const firstChanges: [what: string, change: (page: Page, day: Day) => Promise<void>][] = [
  ['amount', (page) => changeAmount(page, '750')],
  ['next day', changeNextDay],
];

for (const [what, change] of firstChanges) {
  test(`a second change waits for that of the ${what}, and doesn’t undo it`, async ({ page, bank }) => {
    await openOrder(page, bank, 'Loyer');
    // Read before the change, to prove later that the field that wasn't changed has kept its
    // value.
    const { amount, day } = read(bank, 'Loyer');
    const later = addDays(bank.world.today, 40);
    await change(page, later);
    const release = await holdAnswer(bank, SAVE, () => enterSecretCode(page, bank));
    await back(page).click();
    // The details can be left and used during the change, but the button shows that the order is
    // busy.
    await expect(control(page, 'Arrêter le virement')).toHaveAttribute('aria-busy', 'true');
    await control(page, 'Modifier le motif').click();
    await expect(waiting(page)).toBeVisible();
    // The step opens without its choices. Offered now, they would rest on the old order, and
    // confirming them could undo the pending change.
    await expect(control(page, 'Epargne')).toHaveCount(0);

    release();
    await closeMessage(page, 'Votre virement de 725,00 € à Immo Soleniane a été modifié.', 'J’ai compris');
    await control(page, 'Epargne').click();
    await control(page, 'Valider').click();
    await enterSecretCode(page, bank);
    await expect(shown(page, CHANGED)).toBeVisible();
    // After the amount, 75_000 with the old day; after the next day, the old amount with the new
    // day. In both cases the order is found under its second change, the reason.
    expect(read(bank, 'Epargne')).toMatchObject(
      what === 'amount' ? { amount: 75_000, day } : { amount, day: later },
    );
  });
}

/** Signs a new end, which takes two steps. Returns the function that releases the bank's answer. */
const changeEnd = async (page: Page, bank: Bank) => {
  await control(page, 'Modifier la date de fin').click();
  await control(page, 'Choisir une date de fin').click();
  await pickDay(page, 'Sélectionner la date de fin', addMonths(bank.world.today, 6));
  await control(page, 'Valider').click();
  // When this resolves, the change has been signed and its answer is held.
  return holdAnswer(bank, SAVE, () => enterSecretCode(page, bank));
};

test('a step that was open before a change waits for it, too', async ({ page, bank }) => {
  await openOrder(page, bank, 'Loyer');
  const release = await changeEnd(page, bank);
  // Leads to the first of the two steps, which was opened before the change and so knows the old
  // end.
  await back(page).click();
  await expect(waiting(page)).toBeVisible();
  await expect(control(page, "Jusqu'à nouvel ordre")).toHaveCount(0);
  release();
  await closeMessage(page, 'a été modifié.', 'J’ai compris');
  await control(page, "Jusqu'à nouvel ordre").click();
  await enterSecretCode(page, bank);
  await expect(shown(page, CHANGED)).toBeVisible();
  // The later choice wins: the end that was signed a moment ago is gone again.
  expect(read(bank, 'Loyer').schedule?.end).toBeUndefined();
});

test('a step that the browser opens again during its change waits, and closes after it', async ({
  page,
  bank,
}) => {
  await openOrder(page, bank, 'Loyer');
  await changeAmount(page, '750');
  const release = await holdAnswer(bank, SAVE, () => enterSecretCode(page, bank));
  // Leaves the step through the browser's history, which keeps it as an entry to go forward to.
  await pressBrowserBack(page);
  await expect(control(page, 'Modifier le montant')).toBeVisible();
  // Opens the step from the history, without the button that normally leads there.
  await page.evaluate(() => history.forward());
  await expect(waiting(page)).toBeVisible();
  await expect(field(page, 'Montant')).toHaveCount(0);
  release();
  // Nobody leaves the step here: it closes by itself, and the confirmation appears on the details.
  await closeChanged(page);
  await expect(shown(page, /750,00/)).toBeVisible();
});

test('changes nothing if a sign-in is given up, and asks for it again at the next change', async ({
  page,
  bank,
}) => {
  await openOrder(page, bank, 'Loyer');
  await changeAmount(page, '750');
  // Ends the session at the moment the signed change is sent, so the code itself can still be
  // entered normally. Limited to one request, because the later change goes to the same address
  // and must get through.
  await page.route(
    `**/${SAVE}`,
    (route) => {
      bank.switches.endSession();
      return route.continue();
    },
    { times: 1 },
  );
  await enterSecretCode(page, bank);
  await giveUpSignIn(page);
  await back(page).click();
  await changeReason(page, 'Epargne');
  // The session is still over, so the next change asks for the sign-in first and goes on once it
  // is complete.
  await finishSignIn(page, bank, customers.camille);
  await enterSecretCode(page, bank);
  await expect(shown(page, CHANGED)).toBeVisible();
  // The change of the amount was dropped with the sign-in, and must not slip in with that of the
  // reason.
  expect(read(bank, 'Epargne').amount).toBe(72_500);
});

test('only the changed order reports a change that was made while the customer was in another tab', async ({
  page,
  bank,
}) => {
  await openOrder(page, bank, 'Loyer');
  // Signs a change, leaves before its answer and reads the general message in the other tab. The
  // order's own confirmation is then still due.
  const changeFromElsewhere = async () => {
    const release = await changeEnd(page, bank);
    await leaveForCards(page);
    release();
    await closeMessage(page, 'a été modifié.', 'J’ai compris');
    // Empties the log, so the second round doesn't find the requests of the first.
    bank.log.clear();
  };
  await changeFromElsewhere();
  // First way back: the tab shows the order as it was left, so the confirmation appears there.
  await tab(page, 'Virements').click();
  await closeChanged(page);
  await expect(shown(page, 'Immo Soleniane')).toBeVisible();

  await changeFromElsewhere();
  // Second way back: the link opens the list instead. The pending confirmation must not turn up on
  // an order that is opened from there, neither on another one nor on "Loyer" itself.
  await follow(page, 'zqaction://virements/suivi');
  for (const reason of ['Projet voilier', 'Loyer']) {
    await listed(page, reason).click();
    await expect(shown(page, 'Type de virement :')).toBeVisible();
    // Gives a wrong message time to appear before its absence is checked.
    await page.waitForTimeout(500);
    await expect(shown(page, CHANGED)).toHaveCount(0);
    await back(page).click();
  }
});

test('a step that changes the order closes if the order is stopped meanwhile', async ({ page, bank }) => {
  await openOrder(page, bank, 'Loyer');
  await stopOrder(page);
  const release = await holdAnswer(bank, STOP, () => enterSecretCode(page, bank));
  // Opened while the stop is pending, so the step has to wait like one opened during a change.
  await control(page, 'Modifier le montant').click();
  await expect(waiting(page)).toBeVisible();
  release();
  await closeMessage(page, 'Votre virement de 725,00 € à Immo Soleniane a été arrêté.', 'J’ai compris');
  // The step has closed without a click, since a stopped order has nothing left to change.
  await expect(shown(page, 'Arrêté le :')).toBeVisible();
});

test('a customer stops a permanent transfer after confirming that, and its details say so', async ({
  page,
  bank,
}) => {
  await openOrder(page, bank, 'Loyer');
  // Four past payments at first, nine after two clicks on "Afficher plus". One click on "Afficher
  // moins" goes straight back to four, not one stage.
  await expect(shown(page, 'Traité :')).toHaveCount(4);
  await control(page, 'Afficher plus').click();
  await control(page, 'Afficher plus').click();
  await expect(shown(page, 'Traité :')).toHaveCount(9);
  await control(page, 'Afficher moins').click();
  await expect(shown(page, 'Traité :')).toHaveCount(4);

  await control(page, 'Arrêter le virement').click();
  // Nothing has been sent yet; the stop needs this confirmation and then the code.
  await expect(shown(page, "Confirmez l'arrêt de votre virement")).toBeVisible();
  await control(page, 'Arrêter').click();
  await enterSecretCode(page, bank);
  await expect(shown(page, 'a bien été arrêté !')).toBeVisible();
  expect(read(bank, 'Loyer').status).toBe('ARRETE');

  await control(page, 'Retour aux types de virements').click();
  // The details show the stop after the return, and no longer offer it.
  await expect(shown(page, 'Arrêté le :')).toBeVisible();
  await expect(control(page, 'Arrêter le virement')).toHaveCount(0);
});
