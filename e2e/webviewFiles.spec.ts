/*
 * Tests of files that pass between a page of the bank and the customer's device. A document that
 * the customer picks goes to the page in base64, and a PDF that the page names is fetched and
 * opened. Results are read from the page's answers, the bank's log and the list of opened
 * documents on `globalThis.__platform`.
 */
import { button, customers, expect, signIn, test } from './bank';
import { answers, call, openTestPage } from './testPage';

test.beforeEach(async ({ page, bank }) => {
  await signIn(page, bank);
  await openTestPage(page);
});

test('gives a page the document that the customer chooses', async ({ page }) => {
  const choose = async (file: { name: string; mimeType: string; buffer: Buffer } | []) => {
    await call(page, 'selectionnerImage', ['camera', 'document']);
    const choice = page.getByRole('dialog', { name: 'Choisissez une option' });
    await expect(choice.getByRole('button')).toHaveText(['Ouvrir appareil photo', 'Ouvrir un document']);
    // The wait starts before the click, or the event could be missed.
    const [chooser] = await Promise.all([
      page.waitForEvent('filechooser'),
      button(page, 'Ouvrir un document').click(),
    ]);
    await chooser.setFiles(file);
  };
  await choose({ name: 'facture.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF') });
  await expect(answers(page)).toHaveText([
    `recupererImageSuccess "${Buffer.from('%PDF').toString('base64')}" "pdf"`,
  ]);

  await call(page, 'selectionnerImage', ['camera', 'document']);
  // A click in the corner, outside the dialog, closes it. The page gets no answer for this, so the
  // count stays at 1.
  await page.mouse.click(5, 5);
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(answers(page)).toHaveCount(1);
});

const openedDocuments = () => globalThis.__platform?.openedDocuments;
const RIB = '/icd/cbo/pdf/rib-authsec.pdf';

test('opens a PDF for a page, but nothing if the PDF fails to load', async ({ page, bank }) => {
  const [account] = bank.world.customer(customers.camille)!.accounts;
  const url = `${RIB}?b64e200_prestationIdTechnique=${encodeURIComponent(account.technicalId)}`;

  bank.switches.fail(RIB);
  await call(page, 'ouvrirPDF', { url });
  // The request must have reached the bank before the repair, or it would succeed.
  await expect.poll(() => bank.log.read(RIB).length).toBe(1);
  bank.switches.repair();
  // This later answer stands alone, so the failed PDF sent none and the page still works.
  await call(page, 'getDroits');
  await expect(answers(page)).toHaveText([/^callback_getDroits/]);
  expect(await page.evaluate(openedDocuments)).toEqual([]);

  const [document] = await Promise.all([page.waitForEvent('popup'), call(page, 'ouvrirPDF', { url })]);
  // A browser without a viewer saves the document instead of showing it.
  expect(document.url()).toMatch(/^(blob:.*)?$/);
  expect(await page.evaluate(openedDocuments)).toHaveLength(1);
});
