import { button, currentAccounts, expect, signIn, test } from './bank';
import { answers, call, openTestPage, testPage } from './testPage';

test.beforeEach(async ({ page, bank }) => {
  await signIn(page, bank);
  await openTestPage(page);
});

test('a page names its screen and gives it a menu', async ({ page }) => {
  const names = testPage(page).getByRole('list', { name: 'Méthodes disponibles' }).getByRole('listitem');
  await expect(names).toHaveCount(49);

  await call(page, 'initBarreNavigation', { libelle: ' Mes documents ' });
  await call(page, 'menuContextuel', { titre: 'Mes documents', rubriques: ['Questions fréquentes'] });
  await expect(page.getByRole('heading', { name: 'Mes documents' })).toBeVisible();
  await button(page, "Plus d'actions possibles").click();
  await button(page, 'Questions fréquentes').click();
  await expect(answers(page)).toHaveText(['callback_menuContextuelRubriqueCliquee "1"']);
});

test('a page leads elsewhere, and closes itself', async ({ page }) => {
  const heading = (name: string) => testPage(page).getByRole('heading', { name });
  await call(page, 'ecrireMessage');
  await expect(heading('Nouveau message')).toBeVisible();
  await button(page, "Retour à l'écran précédent").click();
  await expect(heading('Page de test')).toBeVisible();

  await call(page, 'debranchement', { DEB_idview: '999', DEB_url: '/icd/pch/faq', DEB_back: 'accueil' });
  await expect(heading('Comment pouvons-nous vous aider ?')).toBeVisible();
  await button(page, "Retour à l'écran précédent").click();
  await expect(currentAccounts(page)).toBeVisible();

  await openTestPage(page);
  await call(page, 'endWebview');
  await expect(testPage(page).getByRole('heading', { name: 'Page de test' })).toBeHidden();
});
