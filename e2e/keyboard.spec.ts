/*
 * Checks that the application can be used with a keyboard and a screen reader. The tests press
 * Enter or Tab on controls, then look at which element has the focus and under which name, because
 * a new screen takes the focus as a named group. Messages that don't take the focus are checked
 * through `said`. One test runs the landmark rules of axe on the first screens. The secret code is
 * confirmed through `confirmCode` wherever an operation needs it.
 */
import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import {
  button,
  currentAccounts,
  customers,
  expect,
  finishSignIn,
  numberField,
  openSignIn,
  ownPhone,
  signIn,
  test,
  typeSecretCode,
  type Bank,
} from './bank';
import { back, follow, said, tab } from './screens';
import { chooseKindAndReason, openBeneficiaries, startTransfer, typeAmount } from './transfers';
import { fillPayment, signInWithContacts } from './wero';

test('moves the keyboard focus to the new screen, and back to the same control afterwards', async ({
  page,
  bank,
}) => {
  await page.goto('/');
  await button(page, 'Accéder à mes comptes').press('Enter');
  await expect(page.getByRole('group', { name: 'Authentification' })).toBeFocused();

  await signIn(page, bank);
  const account = page.getByRole('button', { name: /^Compte courant/ }).first();
  await account.press('Enter');
  await expect(page.getByRole('group', { name: 'Détail' })).toBeFocused();
  await expect(page.getByRole('tab', { name: 'Solde indicatif' })).toBeVisible();
  // The next Tab must reach the first tab of the new screen. This shows that the focus really
  // moved there and that the order continues from it.
  await page.keyboard.press('Tab');
  await expect(page.getByRole('tab', { name: 'Solde indicatif' })).toBeFocused();

  await button(page, "Retour à l'écran précédent").press('Enter');
  // Going back must return to the very account that was opened, so that the customer doesn't start
  // again from the top.
  await expect(account).toBeFocused();

  const title = currentAccounts(page);
  const { y } = (await title.boundingBox())!;
  await title.click();
  await page.keyboard.press('ArrowDown');
  // The title moves up when the page scrolls, so a smaller y shows that the arrow key still
  // scrolls the page after the return.
  await expect.poll(async () => (await title.boundingBox())!.y).toBeLessThan(y);
});

test('names no group of screens after a heading of one of them', async ({ page, bank }) => {
  // On a slow line, the frame around the tabs is there before them, so it gets the focus first.
  await page.route(/BottomTabNav/, async (route) => {
    // Holds back the code of the tabs until the sign-in is answered and the keypad is gone. Only
    // then is the frame on the screen without its content, which is the case to test.
    await page.waitForResponse(/authent\.json/);
    await expect(page.getByText('Saisissez votre code secret')).toBeHidden();
    await route.continue();
  });
  await signIn(page, bank);
  await page
    .getByRole('button', { name: /^Compte courant/ })
    .first()
    .press('Enter');
  await expect(page.getByRole('tab', { name: 'Solde indicatif' })).toBeVisible();
  await page.mouse.click(5, 300);
  await follow(page, 'zqaction://vigilo');
  await expect(page.getByRole('group', { name: 'Mon Vigilo' })).toBeFocused();
  await back(page).press('Enter');
  await expect(page.getByRole('group', { name: 'Mon Vigilo' })).toHaveCount(0);
  const tabs = page.getByRole('tab', { name: 'Accueil' });
  // Looks for a group of any name that contains the tabs. The frame around them must not have
  // taken its name from a heading of the screen inside.
  await expect(page.getByRole('group').filter({ has: tabs })).toHaveCount(0);
});

test('puts everything on the first screens into a landmark', async ({ page, bank }) => {
  // Returns the violations themselves, not their number, so a failing comparison prints which rule
  // and which element are concerned.
  const findFaults = async () =>
    (await new AxeBuilder({ page }).withRules(['landmark-one-main', 'region']).analyze()).violations;
  await page.goto('/');
  // The analysis looks at the page as it is and waits for nothing, so the screen must be drawn
  // first.
  await expect(button(page, 'Accéder à mes comptes')).toBeVisible();
  expect(await findFaults()).toEqual([]);
  await signIn(page, bank);
  expect(await findFaults()).toEqual([]);
});

test('says which screen has opened if the screen shows no title', async ({ page, bank }) => {
  const named = (name: string) => page.getByRole('group', { name, exact: true });
  bank.switches.addSteps([[{ type_proc: 'auth_csa', priorite: 1 }]]);
  await openSignIn(page);
  await finishSignIn(page, bank, customers.single);
  await expect(named('Code de sécurité')).toBeFocused();
  // Takes the additional step away again, so the next sign-in leads straight to the home page.
  bank.switches.addSteps([]);
  await signIn(page, bank, customers.single);
  await tab(page, 'Cartes').press('Enter');
  await expect(button(page, 'Vérrouiller la carte')).toBeVisible();
  await tab(page, 'Accueil').press('Enter');
  // Puts the focus on a known control of the home page before the link is followed. The focus on
  // "Vos cartes" can then only come from the change of screen.
  await button(page, 'Se déconnecter').focus();
  await follow(page, 'zqaction://cartes');
  await expect(named('Vos cartes')).toBeFocused();
  await tab(page, 'Accueil').press('Enter');
  await button(page, 'Se déconnecter').press('Enter');
  await expect(named("Page d'accueil")).toBeFocused();
});

/**
 * Types the secret code and confirms it with Enter, so that the focus afterwards is the one a
 * keyboard user would have.
 */
const confirmCode = async (page: Page, bank: Bank) => {
  await typeSecretCode(page, bank);
  await button(page, 'Valider le code secret').press('Enter');
};

test('moves the focus to the keypad after the customer number, and after a wrong code', async ({
  page,
  bank,
}) => {
  await openSignIn(page);
  await numberField(page).fill(customers.camille);
  await button(page, 'Valider le code client').press('Enter');
  const keypad = page.getByRole('group', { name: 'Saisissez votre code secret' });
  await expect(keypad).toBeFocused();
  await page.keyboard.press('Tab');
  // The Tab goes on from the keypad to the first control inside it, so the customer can reach the
  // digits without crossing the page again.
  await expect(page.getByRole('switch', { name: 'Dire les chiffres du clavier' })).toBeFocused();
  // Replaces the right code by a wrong one, which the bank refuses with a dialog.
  await typeSecretCode(page, bank, '111111');
  await button(page, 'Valider le code secret').press('Enter');
  await page.getByRole('dialog').getByRole('button', { name: 'Fermer', exact: true }).press('Enter');
  // Closing the dialog must lead back to the keypad, ready for a new attempt, and not to the
  // button that was pressed before.
  await expect(keypad).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('switch', { name: 'Dire les chiffres du clavier' })).toBeFocused();
});

test('moves the focus to a card, and to the bank’s page that locks it', async ({ page, bank }) => {
  await signIn(page, bank);
  await tab(page, 'Cartes').press('Enter');
  await page.getByRole('button', { name: /^Carte Premier/ }).press('Enter');
  await expect(page.getByRole('group', { name: 'Détail de la carte' })).toBeFocused();
  // The name of the group is the only place where this title exists, since the screen shows no
  // such heading.
  await expect(page.getByRole('heading', { name: 'Détail de la carte' })).toHaveCount(0);
  await button(page, 'Vérrouiller la carte').press('Enter');
  await expect(page.getByTitle('Verrouiller ma carte')).toBeFocused();
});

test('moves the focus to the outcome of a transfer, which is one sentence', async ({ page, bank }) => {
  await signIn(page, bank);
  await startTransfer(page, /Compte joint/);
  await typeAmount(page, '20');
  await chooseKindAndReason(page);
  await button(page, 'Valider le virement').press('Enter');
  await confirmCode(page, bank);
  // The name of the beneficiary must not be empty, which `\S` ensures, and the date may be any
  // day. The whole outcome has to be in one name, so that it is read out in one go.
  const name = /^Votre ordre de virement de 20,00 EUR à \S.* a bien été pris en compte le \d\d\/\d\d\/\d{4}/;
  await expect(page.getByRole('heading', { name })).toBeVisible();
  // The heading names the group, so both must match the same sentence.
  await expect(page.getByRole('group', { name })).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(button(page, 'Suivi des virements')).toBeFocused();
});

test('moves the focus to the outcome of a Wero payment', async ({ page, bank }) => {
  await signInWithContacts(page, bank);
  await fillPayment(page);
  await button(page, 'Continuer').filter({ visible: true }).press('Enter');
  await button(page, "Accepter l'opération").press('Enter');
  await confirmCode(page, bank);
  await expect(page.getByRole('group', { name: "Envoi d'argent Wero" })).toBeFocused();
  await expect(said(page, 'Paiement envoyé')).toBeVisible();
});

test('moves the focus to an operation and to its approval, whose outcome is said', async ({ page, bank }) => {
  await ownPhone(page, bank, customers.single);
  // The operation has to be waiting before the sign-in, so that the home page offers it.
  bank.switches.askForApproval(customers.single);
  await signIn(page, bank, customers.single);
  await button(page, "Voir l'opération").press('Enter');
  const vigilo = page.getByRole('group', { name: 'Mon Vigilo' });
  await expect(vigilo).toBeFocused();
  await button(page, "Accepter l'opération").press('Enter');
  await confirmCode(page, bank);
  await expect(said(page, 'Cette opération a bien été validée.')).toBeVisible();
  // Filters for the visible group, because the screen of the operation and that of its outcome
  // share this name, and the check needs a single element.
  await expect(vigilo.filter({ visible: true })).toBeFocused();
});

test('says what a search has found', async ({ page, bank }) => {
  await signIn(page, bank);
  await page
    .getByRole('button', { name: /^Compte courant/ })
    .first()
    .press('Enter');
  await button(page, 'Rechercher une opération').press('Enter');
  const field = page.getByRole('textbox', { name: 'Recherchez une opération' });
  await field.fill('garage');
  await field.press('Enter');
  await expect(said(page, '1 opération(s)')).toBeVisible();
  // A search without a result must be said too, since the focus stays in the field and nothing
  // else would tell.
  await field.fill('zzz');
  await field.press('Enter');
  await expect(said(page, "il n'y a aucun résultat")).toBeVisible();
  await openBeneficiaries(page);
  // This list filters while typing, so the message must come without Enter, unlike in the search
  // above.
  await page.getByRole('textbox', { name: /^Nom/ }).fill('zzz');
  await expect(said(page, 'Aucun bénéficiaire ne correspond')).toBeVisible();
});
