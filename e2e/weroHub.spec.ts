/*
 * End-to-end checks of the Wero hub: the tour it offers, the count of waiting requests, and the
 * activation that a customer without Wero meets instead. The tests sign in to a test bank, open
 * the hub and compare the screen with the calls the bank logged. `bank.switches` alters the bank's
 * answers, so a switch has to be set before the visit that makes the call. Tests about something
 * other than the tour call `skipWeroTour` before they sign in.
 */
import type { Page } from '@playwright/test';
import { button, customers, expect, signIn, test } from './bank';
import { follow, tab } from './screens';
import { openWeroHub, skipWeroTour } from './wero';

const COUNT = 'getNbrDemandeEnCours-authsec.json';
const offer = (page: Page) => page.getByText('Commencez avec Wero');
/**
 * Matches the whole name and ignores headings that are in the page but not visible.
 */
const heading = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true }).filter({ visible: true });

test('offers a tour of the hub until the customer has finished it', async ({ page, bank }) => {
  await signIn(page, bank);
  await openWeroHub(page);
  await expect(offer(page)).toBeVisible();
  // A customer who leaves without an answer gets the offer again.
  await page.goBack();
  await expect(offer(page)).toBeHidden();
  await openWeroHub(page);
  // A double press must not open the tour twice or skip its first step: the counter still has to
  // read 1/4.
  await button(page, 'Découvrir le service').dblclick();
  await expect(page.getByText('1/4')).toBeVisible();
  // Leaving by a link closes the tour without finishing it, so the offer must still be there under
  // `Virements`.
  await follow(page, 'zqaction://cartes');
  await expect(page.getByText('1/4')).toBeHidden();
  await tab(page, 'Virements').click();
  await button(page, 'Découvrir le service').click();

  // Even if a large text has to scroll, the button below stays visible.
  await page.setViewportSize({ width: 320, height: 568 });
  // With 500 of the 568 pixels taken by the text, the step can only fit if the text scrolls.
  await page.addStyleTag({ content: '[data-testid=contextual-help-label] { min-height: 500px }' });
  const titles = [
    "Demandez ou envoyez de l'argent",
    'A proximité de votre contact ?',
    'Suivez vos opérations',
    'Gérez vos paramètres Wero',
  ];
  // Index 0 expects "1/4" and `Suivant`; index 3 expects "4/4" and `Terminé`, which finishes the
  // tour.
  for (const [index, title] of titles.entries()) {
    await expect(page.getByText(`${index + 1}/4`)).toBeVisible();
    await expect(page.getByTestId('contextual-help-title')).toHaveText(title);
    const next = button(page, index === 3 ? 'Terminé' : 'Suivant');
    await expect(next).toBeInViewport({ ratio: 1 });
    await next.click();
  }

  await signIn(page, bank);
  await openWeroHub(page);
  // Waiting for this heading first matters, because a count of zero would also pass on a page that
  // is still loading.
  await expect(heading(page, 'QR Code Wero')).toBeVisible();
  await expect(offer(page)).toHaveCount(0);

  await page.setViewportSize({ width: 390, height: 844 });
  const [request, send] = [
    await button(page, 'Demander').boundingBox(),
    await button(page, 'Envoyer').boundingBox(),
  ];
  expect([send!.y, send!.width]).toEqual([request!.y, request!.width]);
});

test('loads the number of waiting requests once at each visit', async ({ page, bank }) => {
  await skipWeroTour(page);
  await signIn(page, bank);
  bank.switches.fail(COUNT, { times: 1, raison: 'err_func_001' });
  await openWeroHub(page);
  await expect(page.getByRole('img', { name: 'Nombre de demandes indisponible' })).toBeVisible();
  // Exactly one call, so a failed count isn't retried during the same visit.
  expect(bank.log.read(COUNT)).toHaveLength(1);

  // Added behind the application's back after the first count, so the "1" below can only come from
  // a new call.
  bank.world.demands.push({
    id: '1',
    customer: bank.world.customer(customers.single)!,
    payer: bank.world.customer(customers.camille)!,
    form: { an200_montant: '12.5' },
  });
  await button(page, 'Voir toutes les opérations').click();
  await expect(heading(page, 'Mes opérations Wero').first()).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: /Demandes d'argent en attente/ })).toContainText('1');
  expect(bank.log.read(COUNT)).toHaveLength(2);
});

test('shows that the number of waiting requests is unavailable if the answer lacks it', async ({
  page,
  bank,
}) => {
  bank.switches.changeAnswer(COUNT, { 'donnees.nbrOperation': undefined });
  await skipWeroTour(page);
  await signIn(page, bank);
  await openWeroHub(page);
  await expect(page.getByRole('img', { name: 'Nombre de demandes indisponible' })).toBeVisible();
});

test('opens the activation for customers who haven’t activated Wero', async ({ page, bank }) => {
  await skipWeroTour(page);
  await signIn(page, bank, customers.single);
  await openWeroHub(page);
  const enrolment = page.frameLocator('iframe').getByRole('button', { name: 'Activer Wero' });
  await expect(enrolment).toBeVisible();
  // The count isn't requested while Wero isn't active.
  expect(bank.log.read(COUNT)).toEqual([]);
  await page.goBack();
  await expect(heading(page, 'Virements')).toBeVisible();
  await expect(button(page, 'Envoyer').filter({ visible: true })).toHaveCount(0);

  await openWeroHub(page);
  await enrolment.click();
  await expect(page.frameLocator('iframe').getByText('C’est fait.')).toBeVisible();
  await page.goBack();
  await openWeroHub(page);
  await expect(button(page, 'Envoyer').filter({ visible: true })).toBeVisible();
});
