/*
 * Drives the page of one account in a browser and checks its action menu, its bank details and its
 * characteristics. Where a test needs another answer from the bank, it sets it through
 * `bank.switches`, then opens the account and asserts on what the page shows. Order matters there:
 * a switch has to be set before the request that it should affect. Expected IBANs are computed
 * with `toRib` from the bank's own accounts, and effects outside the page, such as opened links,
 * are read back from `globalThis.__platform`.
 */
import type { Page } from '@playwright/test';
import { toRib } from '../sandbox/accounts/rib';
import { accountOf, back, openDetail, openMenu, signInTo } from './accountDetail';
import { button, customers, expect, test } from './bank';

const SUMMARY = 'recapitulatif-prestation-authsec.json';
const RIB = 'rib-authsec.json';

/**
 * Opens the menu, reads its labels and closes it again, so that a test can call it for several
 * accounts in turn. `allInnerTexts` doesn't wait, hence the wait for an entry first.
 */
const entriesOf = async (page: Page) => {
  const menu = await openMenu(page);
  await expect(menu.getByText('Caractéristiques')).toBeVisible();
  const names = await menu.getByRole('button').allInnerTexts();
  await button(page, 'Fermer le menu').click();
  await expect(menu).toBeHidden();
  // Buttons without text yield an empty string, which isn't an entry.
  return names.filter(Boolean);
};

const ALWAYS = ['Voir mes relevés', 'Caractéristiques'];

test('the menu of an account offers what the customer may do with it', async ({ page, bank }) => {
  await signInTo(page, bank, 'Compte courant');
  expect(await entriesOf(page)).toEqual([
    'Voir mon RIB',
    'Voir mes relevés',
    'Virement vers ce compte',
    'Virement depuis ce compte',
    'Caractéristiques',
    'Estimer mon taux de change',
  ]);

  // The session stays open, so only the account changes. Waiting for its heading keeps `entriesOf`
  // from reading the menu of the account before.
  for (const label of ['PEL', 'Compte sur livret']) {
    await openDetail(page, bank, label);
    await expect(page.getByRole('heading', { name: label, exact: true }).last()).toBeVisible();
    expect(await entriesOf(page)).toEqual(ALWAYS);
  }
});

test('the menu offers no transfers to a customer without the right to them', async ({ page, bank }) => {
  bank.switches.changeCustomer(customers.camille, { rights: ['GRI'] });
  await signInTo(page, bank, 'Livret A');
  expect(await entriesOf(page)).toEqual(ALWAYS);
});

test('a transfer, the statements and the exchange rate open from the menu', async ({ page, bank }) => {
  await signInTo(page, bank, 'Compte courant');
  await (await openMenu(page)).getByText('Estimer mon taux de change').click();
  // The link may open some time after the click, so the list is polled. Comparing the whole list
  // also proves that exactly one link was opened.
  await expect
    .poll(() => page.evaluate(() => globalThis.__platform!.openedLinks))
    .toEqual([expect.stringContaining('exchange-rate-calculator')]);

  await (await openMenu(page)).getByText('Virement vers ce compte').dblclick();
  await expect(page.getByRole('tab', { name: 'Virements' })).toHaveAttribute('aria-selected', 'true');
  // The account stays open in its tab, so the menu can be used again without another link.
  await page.getByRole('tab', { name: 'Accueil' }).click();
  await (await openMenu(page)).getByText('Voir mes relevés').click();
  await expect(page.getByRole('tab', { name: 'Autres' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('heading', { name: 'Documents' }).first()).toBeVisible();
});

test('bank details can be copied, shared and downloaded', async ({ page, bank, context }) => {
  // `readText` below needs the permission to read the clipboard.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const { ibanFormate } = toRib(accountOf(bank, 'Compte courant'), '');
  await signInTo(page, bank, 'Compte courant');
  await (await openMenu(page)).getByText('Voir mon RIB').click();
  await expect(page.getByRole('heading', { name: "Relevé d'Identité Bancaire" })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Compte courant', exact: true }).last()).toBeVisible();

  await button(page, 'Copier les données').first().click();
  await expect(page.getByText('Titulaire copié')).toBeInViewport();
  // The first copy button belongs to the holder and the third, at index 2, to the IBAN, as the
  // messages show.
  await button(page, 'Copier les données').nth(2).click();
  await expect(page.getByText('IBAN copié')).toBeInViewport();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(ibanFormate);

  await button(page, 'Partager votre RIB').click();
  const shared = await page.evaluate(() => globalThis.__platform!.sharedTexts![0]);
  // Entries are separated by a blank line and begin with their title, so the entry with the IBAN
  // is reduced to its first line, `IBAN :`.
  expect(shared.split('\n\n').map((entry) => entry.split('\n')[0])).toEqual([
    'Titulaire :',
    'RIB:',
    'IBAN :',
    'Domiciliation :',
    'BIC-Adresse Swift :',
  ]);
  expect(shared).toContain(`IBAN :\n${ibanFormate}\n\n`);

  // Holding the file keeps the first download pending during the second click. A single opened
  // document then proves that the second click opened no other.
  const release = bank.switches.hold('rib-authsec.pdf');
  await button(page, 'Télécharger votre RIB').dblclick();
  release();
  await expect
    .poll(() => page.evaluate(() => globalThis.__platform!.openedDocuments))
    .toEqual([{ name: expect.stringMatching(/^Documents_\d+\.pdf$/), size: expect.any(Number) }]);
});

test('shows an error if the clipboard refuses the bank details', async ({ page, bank }) => {
  // Init scripts run before the scripts of the page and only on later navigations, so this has to
  // come before signing in.
  await page.addInitScript(() => {
    if (navigator.clipboard) {
      navigator.clipboard.writeText = () => Promise.reject(new Error('refused'));
    }
  });
  await signInTo(page, bank, 'Compte courant');
  await button(page, 'Mon RIB').click();
  await button(page, 'Copier les données').nth(2).click();
  await expect(page.getByText('Une erreur est survenue. Veuillez réessayer ultérieurement.')).toBeVisible();
  // This would also pass if nothing had rendered yet, so it comes after the error is visible.
  await expect(page.getByText(/copié/)).toBeHidden();
});

test('never shows the bank details of the previous account', async ({ page, bank }) => {
  const [first, second] = ['Compte courant', 'Compte joint'].map(
    (label) => toRib(accountOf(bank, label), '').ibanFormate,
  );
  await signInTo(page, bank, 'Compte courant');
  await button(page, 'Mon RIB').click();
  await expect(page.getByText(first)).toBeVisible();
  // Held only now, so that the first account has loaded normally and just the second one waits.
  const release = bank.switches.hold(RIB);
  await openDetail(page, bank, 'Compte joint');
  await button(page, 'Mon RIB').click();
  // The progress bar proves that the second page is waiting for its answer, which is the moment
  // when old details could still show.
  await expect(page.getByRole('progressbar').filter({ visible: true }).last()).toBeVisible();
  await expect(page.getByText(first)).toBeHidden();
  await expect(button(page, 'Télécharger votre RIB')).toBeHidden();
  release();
  await expect(page.getByText(second)).toBeVisible();
});

const openCharacteristics = async (page: Page) =>
  (await openMenu(page)).getByText('Caractéristiques').click();

test('shows the authorised overdraft of a current account, or that it is unavailable', async ({
  page,
  bank,
}) => {
  await signInTo(page, bank, 'Compte courant');
  await openCharacteristics(page);
  await expect(page.getByText('Autorisation de découvert')).toBeVisible();
  await expect(page.getByText('800,00 €')).toBeVisible();

  await openDetail(page, bank, 'Compte de M. Henri Moreau');
  await button(page, 'Découvert Autorisé').click();
  await expect(page.getByText('Montant indisponible')).toBeVisible();
  // The amount of the account opened before must not remain visible.
  await expect(page.getByText('800,00 €')).toBeHidden();
});

test('explains the figures of a bank savings plan', async ({ page, bank }) => {
  await signInTo(page, bank, 'Plan Épargne Bancaire', customers.saver);
  await openCharacteristics(page);
  await expect(page.getByText('RÉMUNÉRATION GARANTIE À ÉCHEANCE')).toBeVisible();
  await button(page, 'Plus d’informations : TNAB').click();
  const explanation = page.getByRole('dialog');
  await expect(explanation).toContainText("garanti et fixe jusqu'au 8ème anniversaire");
  await button(page, 'Fermer').click();
  await expect(explanation).toBeHidden();
});

test('loads refused characteristics on a retry, and keeps them while another tab is open', async ({
  page,
  bank,
}) => {
  // Only the first request is refused, so the retry succeeds.
  bank.switches.fail(SUMMARY, { raison: 'err_tech', times: 1 });
  await signInTo(page, bank, 'Livret A');
  await openCharacteristics(page);
  await expect(page.getByText("L'accès au service a échoué")).toBeVisible();
  await button(page, 'Réessayer').click();
  await expect(page.getByText('Versement mensuel tous les 28 de chaque mois')).toBeVisible();

  await page.getByRole('tab', { name: 'Cartes' }).click();
  await page.getByRole('tab', { name: 'Accueil' }).click();
  // No link is followed after the change of tab: the page must still be there with its content.
  await expect(page.getByText('Rémunération')).toBeVisible();
  await back(page).click();
  await expect(page.getByRole('tab', { name: 'Solde indicatif' })).toBeVisible();
});

test('shows shortcuts instead of the menu on a savings account if the remote configuration allows it', async ({
  page,
  bank,
}) => {
  bank.switches.setRemoteFlag('shortcuts_comptes_epargnes_enabled', true);
  await signInTo(page, bank, 'Livret A');
  await expect(button(page, 'Caractéristiques')).toBeVisible();
  await expect(button(page, 'Mes relevés')).toBeVisible();
  await expect(button(page, "Plus d'actions possibles")).toBeHidden();
  await button(page, 'Virements').click();
  const panel = page.getByRole('dialog');
  await expect(panel.getByText('Virement vers ce compte')).toBeVisible();
  await panel.getByText('Virement depuis ce compte').click();
  await expect(page.getByRole('tab', { name: 'Virements' })).toHaveAttribute('aria-selected', 'true');
});
