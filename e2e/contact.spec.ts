/*
 * Checks the contact pages of a signed-in customer: the opening hours of the phone lines, what a
 * press on a line does, and which tab a page opens in. The tests sign in and reach the hub through
 * the Contact tab, and those about phone lines then open the list with openLines. The bank's
 * switches hold back or fail the file of opening hours, or change the layout of the hub, and have
 * to be set before the step that loads it.
 */
import type { Page } from '@playwright/test';
import { button, customers, expect, signIn, test, type Bank } from './bank';
import { follow, heading, tab } from './screens';

const FILE = 'Nouscontacter_Horaires.json';

const expectTab = (page: Page, name: string) =>
  expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');

const openHub = async (page: Page, bank: Bank, number = customers.camille) => {
  await signIn(page, bank, number);
  await tab(page, 'Contact').click();
  await expect(heading(page, 'Contact')).toBeVisible();
};

/**
 * The advisor is what this waits for, since that entry appears even when the other lines are slow
 * or fail.
 */
const openLines = async (page: Page) => {
  await button(page, /Mes autres\s+contacts/).click();
  await expect(button(page, /^Mon conseiller/)).toBeVisible();
};

test.describe('shows whether a line is open', () => {
  // The offset is part of each moment, so both name the same instant whatever the time zone of the
  // machine.
  for (const [moment, status] of [
    ['2026-03-04T12:00:00+01:00', 'Ouvert'],
    ['2026-03-04T21:00:00+01:00', 'Fermé'],
  ]) {
    test(`${moment}: ${status}`, async ({ page, bank }) => {
      await openHub(page, bank);
      // The clock is fixed after the sign-in but before the list opens, so the status is worked
      // out for the moment under test.
      await page.clock.setFixedTime(new Date(moment));
      await openLines(page);
      await expect(button(page, /^Service clients/)).toContainText(status);
      await expect(button(page, /^Bourse par téléphone/)).toContainText('Fermé');
      // This line shows no status at either moment.
      await expect(button(page, /^Opposition carte/)).not.toContainText(/Ouvert|Fermé/);
    });
  }
});

test('dials a line, and opens a page for the advisor', async ({ page, bank }) => {
  await openHub(page, bank);
  await openLines(page);
  await button(page, /^Service clients/).click();
  expect(await page.evaluate(() => globalThis.__platform!.openedLinks)).toEqual(['tel:0900000000']);
  await button(page, /^Mon conseiller/).click();
  await expect(heading(page, 'Mon conseiller')).toBeVisible();
  await expect(page.locator('iframe[src*="/sbm-mob/mob/sbm-conseiller.html"]')).toBeVisible();
});

test('shows the advisor while the other lines are loading, and even if they fail', async ({ page, bank }) => {
  await openHub(page, bank);
  // Holding the file keeps the progress bar on screen long enough to be seen. The failure is set
  // before the release, so it is what the page receives.
  const release = bank.switches.hold(FILE);
  bank.switches.fail(FILE);
  await openLines(page);
  await expect(page.getByRole('progressbar')).toBeVisible();
  release();
  // One failure may produce only one message.
  await expect(button(page, 'Fermer')).toHaveCount(1);
  await button(page, 'Fermer').click();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(button(page, /^Mon conseiller/)).toBeVisible();
  await expect(button(page, /^Service clients/)).toHaveCount(0);
});

test('opens the links of the contact page in the tab that shows it', async ({ page, bank }) => {
  await openHub(page, bank);
  await button(page, 'Messagerie').click();
  await expect(heading(page, 'Messagerie')).toBeVisible();
  await expectTab(page, 'Contact');

  // The same page now opens under Accueil, and its links must stay in that tab too.
  await follow(page, 'zqaction://accueil/contact');
  await expectTab(page, 'Accueil');
  await expect(heading(page, 'Contact')).toBeVisible();
  await button(page, 'Messagerie').click();
  await expect(heading(page, 'Messagerie')).toBeVisible();
  await expectTab(page, 'Accueil');
});

test('puts the assistant and the frequent questions first, except for the private bank', async ({
  page,
  bank,
}) => {
  bank.switches.setRemoteFlag('zq_talk_3_enabled', true);
  await signIn(page, bank);
  await tab(page, 'Contact').click();
  await expect(heading(page, 'aide & contact')).toBeVisible();
  await expect(heading(page, 'Catégories fréquentes')).toBeVisible();
  await button(page, 'Moyens de paiement').click();
  await expect(heading(page, 'Moyens de paiement')).toBeVisible();
  // A category opens under Accueil, although it was pressed in the Contact tab.
  await expectTab(page, 'Accueil');

  await page.goBack();
  await button(page, 'Se déconnecter').click();
  await signIn(page, bank, customers.private);
  await tab(page, 'Contact').click();
  await expect(heading(page, 'Contacter ma banque')).toBeVisible();
  // The remote flag is still on here, so it is the customer that makes the difference. The heading
  // is awaited first, as the absence would otherwise pass on an empty page.
  await expect(page.getByText(/Kwibo|Catégories fréquentes|Posez-moi une question/)).toHaveCount(0);
});
