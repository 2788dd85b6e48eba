/*
 * Chooses the other party of a Wero payment or request: from the phone's contacts, by a typed
 * number or address, or from a QR code. `giveContacts` plants the contacts before the page loads,
 * `begin` signs in and enters 12,50, and for a payment `choosePayee` goes on to the list of
 * payees. The tests then delay or fail the bank's checks and count them, to show which answer
 * counts and when the bank is asked again.
 */
import type { Page } from '@playwright/test';
import { button, customers, expect, finishSignIn, numberField, signIn, test, type Bank } from './bank';
import { giveCamera, holdBefore } from './camera';
import { codeOf } from './wero';

const BATCH = 'check-thumbnails-wero-authsec.json';
const CHECK = 'vupri-check-proxy-wero.json';
const NAME = 'getProxyName-authsec.json';

/**
 * Playwright evens out white space when it compares text, so the line break also matches where the
 * dialog shows a space.
 */
const UNKNOWN = "Ce contact ne figure pas dans Wero.\nProposez-lui d'activer Wero.";

type Known = { givenName: string; phoneNumbers?: string[]; emailAddresses?: string[] };

/**
 * Anna and Quentin share one number, written with and without spaces, so choosing Quentin's number
 * leads to the name ANNA K. He alone has two addresses, which is what makes a choice between them
 * necessary.
 */
const people: Known[] = [
  { givenName: 'Anna', phoneNumbers: ['06 12 34 56 78'] },
  { givenName: 'Bruno', phoneNumbers: ['+33 6 98 76 54 32'] },
  { givenName: 'Paul', phoneNumbers: ['0700000000'] },
  { givenName: 'Quentin', phoneNumbers: ['0612345678'], emailAddresses: ['quais@example.net'] },
];

const giveContacts = (page: Page, known: Known[], access?: 'blocked') =>
  page.addInitScript(
    ([contacts, permission]) => {
      // Init scripts run in frames too. A frame with an opaque origin reports the text 'null' and
      // gets no contacts.
      if (window.origin !== 'null') {
        globalThis.__platform = {
          permissions: permission ? { contacts: permission } : {},
          contacts: contacts.map(({ givenName, phoneNumbers = [], emailAddresses = [] }) => ({
            givenName,
            phoneNumbers: phoneNumbers.map((number) => ({ label: '', number })),
            emailAddresses: emailAddresses.map((email) => ({ email })),
          })),
        };
      }
    },
    [known, access] as const,
  );

const heading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name }).filter({ visible: true });
const field = (page: Page) =>
  page.getByRole('textbox', { name: 'Nom, n° de tel ou email' }).filter({ visible: true });
const tile = (page: Page, name: RegExp) => page.getByRole('button', { name }).filter({ visible: true });
const dialog = (page: Page) => page.getByRole('dialog');

const begin = async (page: Page, bank: Bank, shortcut: 'Envoyer' | 'Demander') => {
  await signIn(page, bank, customers.camille);
  await page.getByRole('tab', { name: 'Accueil' }).click();
  await button(page, shortcut).click();
  await page.getByRole('textbox', { name: 'Montant' }).filter({ visible: true }).fill('12,50');
  await button(page, 'Continuer').click();
};

/**
 * Waits for each heading before it acts, so it can be called again after a step back, when the
 * account has to be chosen anew.
 */
const choosePayee = async (page: Page) => {
  await expect(heading(page, /Depuis\s+quel compte/)).toBeVisible();
  await tile(page, /^Compte joint/).click();
  await expect(heading(page, /Vers quel\s+destinataire/)).toBeVisible();
};

test('pays the contact chosen last, even if the check of another one ends later', async ({ page, bank }) => {
  await giveContacts(page, people);
  await begin(page, bank, 'Envoyer');
  await choosePayee(page);
  // The handler below replaces this function once Anna's check is intercepted. Calling it then
  // lets that check go on to the bank. The route serves one call, so Bruno's check passes without
  // delay.
  let answerForAnna = () => {};
  await page.route(
    `**/${CHECK}*`,
    async (route) => {
      await new Promise<void>((resolve) => {
        answerForAnna = resolve;
      });
      await route.continue();
    },
    { times: 1 },
  );
  await tile(page, /^Anna, .*contact atteignable/).click();
  // Another contact can't be chosen while a check is running. The step back is what frees the
  // list.
  await expect(tile(page, /^Bruno/)).toBeDisabled();
  await page.goBack();
  await choosePayee(page);
  // The bank says that this number was found in Wero. It must be checked nevertheless.
  await tile(page, /^Bruno, .*contact atteignable/).click();
  await expect(heading(page, 'Récapitulatif')).toBeVisible();
  // The wait starts before the check is released, or the response could arrive unnoticed and the
  // test would hang.
  const late = page.waitForResponse((response) => response.url().includes(CHECK));
  answerForAnna();
  await late;
  await expect(tile(page, /^BRUNO T\./)).toBeVisible();
  await expect(page.getByText('ANNA K.')).toHaveCount(0);
  // Both checks reached the bank, so Anna's late answer really came and was ignored.
  expect(bank.switches.log(CHECK)).toHaveLength(2);
});

test('finds people who are not in the phone by their address', async ({ page, bank }) => {
  await giveContacts(page, people);
  await begin(page, bank, 'Envoyer');
  await choosePayee(page);
  const search = button(page, 'Rechercher dans Wero');

  await field(page).fill('Zoé');
  await search.click();
  await expect(page.getByText('Format attendu : n° de téléphone ou email')).toBeVisible();

  await field(page).fill('personne@example.net');
  await search.click();
  await expect(dialog(page)).toContainText(UNKNOWN);
  await button(page, 'J’ai compris').click();

  // A name that is typed meanwhile replaces the search in Wero, even if its answer comes later.
  const answer = bank.switches.hold(CHECK);
  // This search would end in the dialog for unknown people, but its answer is held. If it still
  // counted after the field has changed, the dialog would open, and the check for zero dialogs
  // would fail.
  await search.click();
  await field(page).fill('anna');
  await expect(tile(page, /^Anna/)).toBeVisible();
  answer();
  await field(page).fill('anna.keller@example.net');
  await expect(search).toBeVisible();
  await expect(dialog(page)).toHaveCount(0);

  await search.click();
  await tile(page, /^ANNA K\., anna.keller@example.net, contact atteignable/).click();
  await expect(heading(page, 'Récapitulatif')).toBeVisible();
  // The unknown address was searched twice and Anna's once. The name Zoé was turned down for its
  // format without asking the bank.
  expect(bank.switches.log(CHECK)).toHaveLength(3);
});

test('finds a payer by phone number without access to the contacts', async ({ page, bank }) => {
  await giveContacts(page, people, 'blocked');
  await begin(page, bank, 'Demander');
  await expect(page.getByText('ZQ souhaite accéder à vos contacts')).toBeVisible();
  await field(page).fill('06 98 76 54 32');
  await button(page, 'Rechercher dans Wero').click();
  await expect(tile(page, /^BRUNO T\./)).toBeVisible();
  await field(page).fill('06 12 34 56 78');
  // A person found for the old number must disappear as soon as another number is typed, or the
  // customer could pick the wrong payer.
  await expect(tile(page, /^BRUNO T\./)).toBeHidden();
  await button(page, 'Rechercher dans Wero').click();
  await tile(page, /^ANNA K\./).click();
  await expect(heading(page, /Sur\s+quel compte|quel compte/)).toBeVisible();
  expect(bank.switches.log(NAME)).toHaveLength(2);
});

test('asks Wero again before it refuses a contact whose first check failed', async ({ page, bank }) => {
  await giveContacts(page, people);
  bank.switches.fail(BATCH, { status: 0, times: 1 });
  await begin(page, bank, 'Demander');
  // The failed check has to be over before Paul is pressed. The second call in the log then
  // belongs to the press, which asks again before it refuses him.
  await expect.poll(() => bank.switches.log(BATCH).length).toBe(1);
  await tile(page, /^Paul/).click();
  await expect(dialog(page)).toContainText(UNKNOWN);
  expect(bank.switches.log(BATCH)).toHaveLength(2);
  await button(page, 'J’ai compris').click();

  // Quentin has a phone number and an e-mail address. Only the number can be asked for money, so there is
  // nothing to choose.
  await tile(page, /^Quentin/).click();
  await expect(heading(page, /quel compte/)).toBeVisible();
});

test('marks the contacts that a search has found, before the customer scrolls', async ({ page, bank }) => {
  // Numbering from 10 to 29 gives each name two digits, so a pattern such as `Paul 10` fits one
  // contact. Counting from 1 would let `Paul 1` fit `Paul 10` as well.
  const many = (name: string, phoneNumber: string) =>
    Array.from({ length: 20 }, (_, n) => ({ givenName: `${name} ${n + 10}`, phoneNumbers: [phoneNumber] }));
  await giveContacts(page, [...many('Paul', '0700000000'), ...many('Rose', '0612345678')]);
  await begin(page, bank, 'Envoyer');
  await choosePayee(page);
  await expect(tile(page, /^Paul 10/)).toBeVisible();
  // A first check has gone out for the list as it stood before the search. The mark on Rose 10
  // must then appear through the search alone, without scrolling.
  await expect.poll(() => bank.log.read(BATCH).length).toBeGreaterThan(0);
  await field(page).fill('Rose');
  await expect(tile(page, /^Rose 10, .*contact atteignable/)).toBeVisible();
});

test('continues with the chosen number after a sign-in', async ({ page, bank }) => {
  await giveContacts(page, people);
  await begin(page, bank, 'Envoyer');
  await choosePayee(page);
  await tile(page, /^Quentin, .*contact atteignable/).click();
  // The session ends between opening the dialog and choosing the number, so the choice itself
  // triggers the sign-in and has to survive it.
  bank.switches.endSession();
  await dialog(page)
    .getByRole('button', { name: /^0612345678/ })
    .click();
  await expect(numberField(page)).toBeVisible();
  await expect(dialog(page)).toHaveCount(0);
  await finishSignIn(page, bank, customers.camille);
  await expect(heading(page, 'Récapitulatif')).toBeVisible();
  await expect(tile(page, /^ANNA K\./)).toBeVisible();
});

test('accepts a QR code that names its owner as payee, but none that asks for money', async ({
  page,
  bank,
}) => {
  await giveContacts(page, people);
  await giveCamera(page);
  await begin(page, bank, 'Envoyer');
  await choosePayee(page);
  await button(page, 'QRCode').click();
  await holdBefore(page, codeOf(bank, customers.single, 1250));
  await expect(dialog(page)).toContainText("Ce QR code ne permet pas d'identifier votre destinataire.");
  await holdBefore(page, null);
  await dialog(page).getByRole('button', { name: 'Fermer', exact: true }).click();
  // Without an amount the code only names its owner. The 12,5 € on the recap is therefore the
  // amount typed in `begin`, not one read from a code.
  await holdBefore(page, codeOf(bank, customers.single));
  await button(page, 'Confirmer le destinataire').click();
  await expect(heading(page, 'Récapitulatif')).toBeVisible();
  await expect(page.getByText('12,5 €').filter({ visible: true })).toBeVisible();
});
