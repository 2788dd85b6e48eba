import type { Page } from '@playwright/test';
import { button, expect, signIn, test } from './bank';
import { answers, call, openTestPage, testPage } from './testPage';

test.beforeEach(async ({ page, bank }) => {
  await signIn(page, bank);
  await openTestPage(page);
});

const chooseFromMenu = async (page: Page, entry: string) => {
  await button(page, "Plus d'actions possibles").click();
  await button(page, entry).click();
};

test('a page names its screen and gives it a menu', async ({ page }) => {
  await expect(
    testPage(page).getByRole('list', { name: 'Méthodes disponibles' }).getByRole('listitem'),
  ).toHaveCount(49);
  await call(page, 'initBarreNavigation', { libelle: ' Mes documents ' });
  await call(page, 'menuContextuel', { titre: 'Mes documents', rubriques: ['Questions fréquentes'] });
  await expect(page.getByRole('heading', { name: 'Mes documents' })).toBeVisible();
  await chooseFromMenu(page, 'Questions fréquentes');
  await expect(answers(page)).toHaveText(['callback_menuContextuelRubriqueCliquee "1"']);
});
