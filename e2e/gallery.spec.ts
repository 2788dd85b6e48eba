import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { button } from './bank';
import { expect, openSection, test } from './gallery';

const listSections = async (page: Page) => {
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Composants' })).toBeVisible();
  return page.getByRole('main').getByRole('button').allTextContents();
};

/**
 * The bank's bright red on white, or white on it, has a contrast of 4.2 where 4.5 is asked of small text. The colour
 * of its errors and of the tiles and buttons that stand out is the bank's own; every other pair must pass.
 */
const BRIGHT_RED = '#f80116';

const findFaults = async (page: Page, part = 'body') => {
  const { violations } = await new AxeBuilder({ page })
    .include(part)
    // A tile that shows several texts may have a name of its own, such as "notification".
    .disableRules('label-content-name-mismatch')
    .analyze();
  return violations.flatMap(({ id, nodes }) =>
    nodes
      .filter(({ any }) => {
        const colors = any[0]?.data as { fgColor?: string; bgColor?: string } | null;
        return id !== 'color-contrast' || ![colors?.fgColor, colors?.bgColor].includes(BRIGHT_RED);
      })
      .map(({ html, failureSummary }) => `${id}: ${failureSummary}\n${html}`),
  );
};

/**
 * Texts that run out of their box, or of which a part lies where nobody can scroll. One that ends in three dots of its
 * own is whole.
 */
const findCutTexts = (page: Page) =>
  page.evaluate(() => {
    const isCut = (text: Element) => {
      const isShortened = getComputedStyle(text).overflowX === 'hidden';
      if (!isShortened && text.clientWidth > 0 && text.scrollWidth > text.clientWidth + 1) {
        return true;
      }
      const { left, right, top, bottom } = text.getBoundingClientRect();
      for (let box = text.parentElement; box; box = box.parentElement) {
        const { overflowX, overflowY, visibility } = getComputedStyle(box);
        const edges = box.getBoundingClientRect();
        if (overflowX === 'auto' || visibility === 'hidden') {
          return false;
        }
        if (overflowX === 'hidden' && (left < edges.left - 1 || right > edges.right + 1)) {
          return true;
        }
        if (overflowY === 'hidden' && (top < edges.top - 1 || bottom > edges.bottom + 1)) {
          return true;
        }
        if (overflowY === 'auto') {
          return false;
        }
      }
      return false;
    };
    return [...document.querySelectorAll('[dir=auto]')]
      .filter((text) => !text.closest('[aria-hidden=true]') && isCut(text))
      .map((text) => text.textContent);
  });

const expectSoftly = expect.configure({ soft: true });

// A film of so many controls takes longer than the checks.
test.use({ trace: 'off' });

for (const part of [0, 1, 2, 3]) {
  test(`every control is named, legible and whole, also on the smallest phone in the largest text (${part + 1}/4)`, async ({
    page,
  }) => {
    test.setTimeout(240_000);
    await page.emulateMedia({ reducedMotion: 'reduce' });
    const sections = await listSections(page);
    for (const section of sections.filter((_, index) => index % 4 === part)) {
      await page.setViewportSize({ width: 430, height: 900 });
      await openSection(page, section);
      expectSoftly(await findFaults(page), section).toEqual([]);
      await page.setViewportSize({ width: 320, height: 568 });
      await openSection(page, section, 1.5);
      await expectSoftly.poll(() => findCutTexts(page), { message: section, timeout: 3000 }).toEqual([]);
    }
  });
}

test('enlarged, the names of accounts and the entries of menus take a second line', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  for (const [section, name] of [
    ['tiles', 'Compte joint de Monsieur et Madame Moreau-Lefèvre'],
    ['menus', 'Paramétrer mes comptes et services'],
  ] as const) {
    await openSection(page, section, 1.5);
    const lines = () =>
      page
        .getByText(name, { exact: true })
        .evaluate((text) => text.clientHeight / Number.parseFloat(getComputedStyle(text).lineHeight));
    await expect.poll(lines, name).toBeCloseTo(2, 1);
  }
});

test('a modal is named, takes the keyboard and gives it back', async ({ page }) => {
  await openSection(page, 'modals');
  const opener = page.getByRole('button', { name: 'showDialogModal' });
  await opener.focus();
  await page.keyboard.press('Enter');

  const dialog = page.getByRole('dialog', { name: 'Voulez-vous supprimer ce bénéficiaire ?' });
  await expect(dialog).toBeVisible();
  await expect(dialog.getByRole('button', { name: 'Supprimer' })).toBeFocused();
  expect(await findFaults(page, '[role=dialog]')).toEqual([]);
  for (const name of ['Annuler', 'Supprimer']) {
    await page.keyboard.press('Tab');
    await expect(dialog.getByRole('button', { name })).toBeFocused();
  }

  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  await expect(opener).toBeFocused();
});

test('a guided tour is followed by the keyboard, and brings each view into sight', async ({ page }) => {
  await openSection(page, 'help');
  await page.getByRole('button', { name: 'Visite guidée' }).press('Enter');

  const first = page.getByRole('dialog', { name: 'Tous vos comptes' });
  await expect(first).toContainText('1/3');
  expect(await findFaults(page, '[role=dialog]')).toEqual([]);
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog', { name: 'Un virement en deux gestes' })).toContainText('2/3');
  await expect(page.getByText('Contact', { exact: true })).not.toBeInViewport();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog')).toContainText('3/3');
  await expect(page.getByText('Contact', { exact: true })).toBeInViewport();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, 'Visite guidée')).toBeFocused();
});
