import type { Page } from '@playwright/test';
import {
  button,
  customers,
  expect,
  ownPhone,
  signIn,
  signInPastOperation,
  test,
  typeSecretCode,
  type Bank,
} from './bank';
import { leaveSlowCards } from './lateFailure';
import { tapApproval } from './notifications';
import { signOut } from './screens';

const customer = customers.single;
const accept = (page: Page) => button(page, "Accepter l'opération");
const validate = (page: Page) => button(page, 'Valider le code secret');
const BACK = "Retour à l'écran précédent";

test.beforeEach(({ page, bank }) => ownPhone(page, bank, customer));

const openOperation = async (page: Page, bank: Bank) => {
  await signIn(page, bank, customer);
  await expect(page.getByRole('dialog')).toContainText('Vous avez une opération en attente de validation');
  await button(page, "Voir l'opération").click();
};

test('an operation that waits at sign-in is approved with the secret code, at the second try', async ({
  page,
  bank,
}) => {
  bank.switches.askForApproval(customer);
  await openOperation(page, bank);
  await expect(page.frameLocator('iframe').getByText('Garage Tournebride')).toBeVisible();
  await accept(page).click();
  await typeSecretCode(page, bank, '000000');
  await validate(page).click();
  await expect(page.getByText('Saisie incorrecte, veuillez réessayer.')).toBeVisible();
  expect(bank.log.read('/oobDevice/accept')).toEqual([]);
  await button(page, 'Fermer').click();
  await typeSecretCode(page, bank);
  await validate(page).dblclick();
  await expect(page.getByText('Cette opération a bien été validée.')).toBeVisible();
  expect(bank.log.read('/oobDevice/accept')).toHaveLength(1);
  // No finger is so quick: a third press would count as part of the double one.
  await page.waitForTimeout(300);
  await button(page, 'Continuer').click();
  await expect(page.getByText("Vous n'avez aucune opération à valider.")).toBeVisible();
  await button(page, BACK).click();
  await expect(button(page, 'Se déconnecter')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('an approved operation reads as approved, even if what was asked before it fails', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, customer);
  const failCards = await leaveSlowCards(page, bank);
  await tapApproval(page, bank.switches.askForApproval(customer, 'cardPayment'));
  await accept(page).click();
  await typeSecretCode(page, bank);
  await validate(page).click();
  await expect(page.getByText('Authentification réussie.')).toBeVisible();
  await failCards();
});

test('what waits for one customer is told to nobody else who signs in here', async ({ page, bank }) => {
  bank.switches.askForApproval(customer);
  await signIn(page, bank, customer);
  await expect(button(page, "Voir l'opération")).toBeVisible();
  await signInPastOperation(page, bank, customers.private);
  await page.evaluate(() => globalThis.__platform!.openApplicationLink!('zqaction://vigilo'));
  await expect(button(page, 'Activer')).toBeVisible();
  await signIn(page, bank, customer);
  await expect(button(page, "Voir l'opération")).toBeVisible();
});

test('a payment is approved from its push after somebody else has used the phone', async ({ page, bank }) => {
  await signIn(page, bank, customer);
  await signIn(page, bank, customers.private);
  await signOut(page);
  await tapApproval(page, bank.switches.askForApproval(customer, 'cardPayment'));
  await accept(page).click();
  await typeSecretCode(page, bank);
  await validate(page).click();
  await expect(page.getByText('Authentification réussie.')).toBeVisible();
});

test('a phone that was withdrawn after three wrong codes can be activated again', async ({ page, bank }) => {
  bank.switches.askForApproval(customer);
  await openOperation(page, bank);
  await accept(page).click();
  for (const tries of [1, 2, 3]) {
    await typeSecretCode(page, bank, '000000');
    // Pressed twice, a wrong code counts once.
    await validate(page).dblclick();
    await button(page, 'Fermer').click();
    expect(bank.log.read('/oobDevice/interceptAction')).toHaveLength(tries);
  }
  await button(page, 'Réactiver').click();
  await expect(button(page, 'Activer')).toBeVisible();
});

test('a payment by card warns of strangers, and sends the customer back to the merchant', async ({
  page,
  bank,
}) => {
  bank.switches.askForApproval(customer, 'cardPayment');
  await openOperation(page, bank);
  await expect(page.getByText('Vigilance fraude')).toBeVisible();
  // The merchant's name is a text, whatever it holds.
  await expect(page.frameLocator('iframe').getByText('Vélos & Cie <Nantes>')).toBeVisible();
  expect(
    await page
      .frames()
      .at(-1)!
      .evaluate(() => window.origin),
  ).toBe('null');
  await expect(page.getByLabel('Chargement en cours')).toHaveCount(0);
  await accept(page).click();
  await typeSecretCode(page, bank);
  await validate(page).click();
  await expect(page.getByText('Authentification réussie.')).toBeVisible();
});

test('a customer on the phone with a stranger refuses the operation and reports it', async ({
  page,
  bank,
}) => {
  bank.switches.setRemoteFlag('is_prevention_fraud_enabled', true);
  bank.switches.askForApproval(customer, 'suspicious');
  await openOperation(page, bank);
  await expect(page.getByText('Si vous êtes au téléphone')).toBeVisible();

  bank.switches.fail('/oobDevice/refuse', { times: 1 });
  await button(page, "Refuser l'opération").click();
  await expect(page.getByRole('dialog')).toContainText("Une erreur technique s'est produite.");
  await expect(page.getByText("Vous avez refusé l'opération")).toHaveCount(0);
  await button(page, 'Fermer').click();

  await button(page, "Voir l'opération").click();
  await button(page, "Refuser l'opération").click();
  await expect(page.getByText("Vous avez refusé l'opération")).toBeVisible();
  await button(page, 'Signalez la transaction').click();
  await expect(page.getByText("L'information a bien été prise en compte par nos services")).toBeVisible();
  await button(page, 'Retourner aux opérations à valider').click();
  await expect(page.getByText("Vous n'avez aucune opération à valider.")).toBeVisible();
});

test('a list that did not arrive is not taken for an empty one', async ({ page, bank }) => {
  bank.switches.askForApproval(customer);
  bank.switches.askForApproval(customer, 'cardPayment');
  bank.switches.askForApproval(customer, 'late');
  await signIn(page, bank, customer);
  await expect(button(page, 'Voir les opérations')).toBeVisible();
  bank.switches.fail('/oobDevice/transactions', { times: 1 });
  await button(page, 'Voir les opérations').click();
  await expect(page.getByText('Service indisponible')).toBeVisible();
  await button(page, 'Rafraîchir').click();
  const operations = page.getByRole('button', { name: /Ajout d’un bénéficiaire|Paiement par carte/ });
  await expect(operations).toHaveCount(2);
  await expect(page.getByText(/^À valider avant le \d\d\/\d\d\/\d{4} - \d\d:\d\d$/)).toHaveCount(2);
  await operations.first().click();
  await expect(accept(page)).toBeVisible();
});

test('what nobody has answered in time is neither announced nor listed', async ({ page, bank }) => {
  bank.switches.askForApproval(customer, 'late');
  await signIn(page, bank, customer);
  await expect.poll(() => bank.log.read('/oobDevice/transactions').at(-1)?.status).toBe(200);
  await page.waitForTimeout(500);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.evaluate(() => globalThis.__platform!.openApplicationLink!('zqaction://vigilo'));
  await button(page, 'Valider vos opérations').click();
  await expect(page.getByText("Vous n'avez aucune opération à valider.")).toBeVisible();
});

test('a confidential operation shows after the sign-in that it asks for', async ({ page, bank }) => {
  bank.switches.askForApproval(customer, 'confidential');
  await openOperation(page, bank);
  // The keypad is there at once.
  await typeSecretCode(page, bank);
  await validate(page).click();
  await expect(page.frameLocator('iframe').getByText('Garage Tournebride')).toBeVisible();
  await expect(validate(page)).toHaveCount(0);
  await button(page, BACK).click();
  await expect(button(page, "Voir l'opération")).toBeVisible();
});

test('who goes back takes the keypad along, and what arrives late opens nothing', async ({ page, bank }) => {
  bank.switches.askForApproval(customer);
  await openOperation(page, bank);
  await accept(page).click();
  await typeSecretCode(page, bank);
  const answer = bank.switches.hold('/oobDevice/interceptAction');
  await validate(page).click();
  await page.goBack();
  await expect(button(page, "Voir l'opération")).toBeVisible();
  answer();
  await expect(validate(page)).toHaveCount(0);
  await button(page, "Voir l'opération").click();
  await expect(accept(page)).toBeEnabled();
  expect(bank.log.read('/oobDevice/accept')).toEqual([]);
});
