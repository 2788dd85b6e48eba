/*
 * Repeats payments, requests and QR codes while chosen fields of the bank's answers are null. The
 * screens must still lead to the end, and show no zero amount or stray word in place of what is
 * missing.
 */
import type { Page } from '@playwright/test';
import { customers, expect, test } from './bank';
import { follow, shown } from './screens';
import {
  approve,
  codeOf,
  fillPayment,
  fillRequest,
  hub,
  openWeroHub,
  press,
  signInWithContacts,
  title,
} from './wero';

/**
 * The replacer in `leaveOut` meets each property at every depth of an answer, so these keys become
 * null wherever they occur, nested ones included.
 */
const LEFT_OUT = ['displayName', 'solde', 'identifiantPrestation', 'idPrestation', 'number', 'email'];

/** Makes the bank leave out names, numbers and balances. */
const leaveOut = (page: Page) =>
  page.route(/edo-operations\/data|-wero\.json/, async (route) => {
    // The real answer is fetched first and passed on with its status and headers. Only the body is
    // replaced.
    const response = await route.fetch();
    const answer = JSON.stringify(await response.json(), (name, value) =>
      LEFT_OUT.includes(name) ? null : value,
    );
    await route.fulfill({ response, body: answer });
  });

/** Expects no text on screen that stands for a missing value. */
const expectNothingMadeUp = (page: Page) => expect(shown(page, /0,00|null|undefined|NaN/)).toHaveCount(0);

test.beforeEach(async ({ page, bank }) => {
  // The route must be in place before the sign-in, so that answers loaded during it are already
  // stripped.
  await leaveOut(page);
  await signInWithContacts(page, bank);
});

test('makes a payment without names and balances', async ({ page, bank }) => {
  const account = bank.world.customer(customers.single)!.accounts[0];
  const before = account.balance;
  await fillPayment(page);
  // With the name gone, the recap falls back on the payee's phone number.
  await expect(shown(page, `06${customers.single}`)).toBeVisible();
  await expectNothingMadeUp(page);
  await press(page, 'Continuer');
  await approve(page, bank);
  await expect(shown(page, 'Paiement envoyé')).toBeVisible();
  expect(account.balance).toBe(before + 1250);
});

test('sends a request without names and balances', async ({ page, bank }) => {
  await fillRequest(page);
  await expectNothingMadeUp(page);
  await press(page, 'valider la demande');
  await expect(shown(page, "Demande d'argent envoyée")).toBeVisible();
  expect(bank.world.demands).toHaveLength(1);
});

test('opens QR codes without names and balances', async ({ page, bank }) => {
  const { text } = codeOf(bank, customers.single, 700);
  // The code's text is encoded so that its own special characters can't end the `url` parameter
  // early.
  await follow(page, `zqaction://virements/wero-result-qr-code?url=${encodeURIComponent(text)}`);
  await expect(shown(page, '7 €')).toBeVisible();
  await press(page, 'Continuer');
  await expect(title(page, /Depuis\s+quel compte/)).toBeVisible();

  await openWeroHub(page);
  await expect(hub(page)).toBeVisible();
  await press(page, /Afficher mon QR Code Wero/);
  await press(page, 'Détail du compte paramétré Wero');
  await expect(page.getByRole('dialog')).toContainText('Compte courant');
  await expectNothingMadeUp(page);
});
