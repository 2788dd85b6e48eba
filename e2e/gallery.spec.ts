/*
 * Checks the gallery's components in a real browser for accessible names, contrast, cut texts and
 * keyboard use. The names of the sections are read from the gallery's own start page, so a new
 * section is checked without a change here. Each section is examined by axe at normal text size,
 * then measured for cut texts on a small screen at double size. The remaining tests follow the
 * focus through a modal and a guided tour, and count the lines of long names.
 */
import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { button } from './bank';
import { expect, openSection, test } from './gallery';

/**
 * Reading all the texts doesn't wait for buttons to appear, so the heading has to be visible
 * first. Otherwise the list could be empty and the tests would check nothing.
 */
const listSections = async (page: Page) => {
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Composants' })).toBeVisible();
  return page.getByRole('main').getByRole('button').allTextContents();
};

/**
 * The bank's bright red has a contrast of 4.2 with white, but small text needs 4.5. Errors, tiles and buttons
 * that stand out use this red, because it is the bank's own colour. Every other pair of colours must pass.
 */
const BRIGHT_RED = '#f80116';

/**
 * Gives one readable string for each faulty element, so that a failed comparison with an empty
 * list shows the reason and the markup.
 */
const findFaults = async (page: Page, part = 'body') => {
  const { violations } = await new AxeBuilder({ page })
    .include(part)
    // A tile with several texts may have another name for screen readers, such as "notification".
    .disableRules('label-content-name-mismatch')
    .analyze();
  return violations.flatMap(({ id, nodes }) =>
    nodes
      .filter(({ any }) => {
        // For contrast, axe stores the two colours with the first check. A fault is dropped if it
        // concerns contrast and either colour is the bright red. Faults of other rules stay,
        // whatever their data.
        const colors = any[0]?.data as { fgColor?: string; bgColor?: string } | null;
        return id !== 'color-contrast' || ![colors?.fgColor, colors?.bgColor].includes(BRIGHT_RED);
      })
      .map(({ html, failureSummary }) => `${id}: ${failureSummary}\n${html}`),
  );
};

/**
 * Returns texts that are wider than their box, or partly hidden where nobody can scroll. A text that ends
 * with an ellipsis counts as whole.
 */
const findCutTexts = (page: Page) =>
  page.evaluate(() => {
    // Defined inside the callback, because the callback runs in the browser and can't reach
    // functions of the test.
    const isCut = (text: Element) => {
      const isShortened = getComputedStyle(text).overflowX === 'hidden';
      // One pixel is allowed for rounding: a text of 101 in a box of 100 passes, one of 102 is
      // cut. Inline elements report a width of 0 and are left to the check of their ancestors.
      if (!isShortened && text.clientWidth > 0 && text.scrollWidth > text.clientWidth + 1) {
        return true;
      }
      const { left, right, top, bottom } = text.getBoundingClientRect();
      for (let box = text.parentElement; box; box = box.parentElement) {
        const { overflowX, overflowY, visibility } = getComputedStyle(box);
        const edges = box.getBoundingClientRect();
        // A box that scrolls sideways can bring the text into view, and a hidden one shows nothing
        // that could be cut. The search ends there.
        if (overflowX === 'auto' || visibility === 'hidden') {
          return false;
        }
        if (overflowX === 'hidden' && (left < edges.left - 1 || right > edges.right + 1)) {
          return true;
        }
        if (overflowY === 'hidden' && (top < edges.top - 1 || bottom > edges.bottom + 1)) {
          return true;
        }
        // This comes after the checks for clipping, because a box that scrolls up and down may
        // still cut off its texts at the sides.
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

/**
 * A soft failure is recorded and the loop goes on, so one run reports the faults of all its
 * sections.
 */
const expectSoftly = expect.configure({ soft: true });

// Recording so many controls would take longer than the checks.
test.use({ trace: 'off' });

// Splits the sections among four tests by their index: part 0 takes 0, 4, 8 and so on. Together
// they cover the list once, and they can run side by side.
for (const part of [0, 1, 2, 3]) {
  test(`every control is named, legible and whole, even on the smallest phone in the largest text (${part + 1}/4)`, async ({
    page,
  }) => {
    test.setTimeout(240_000);
    // Keeps animations from being measured halfway.
    await page.emulateMedia({ reducedMotion: 'reduce' });
    const sections = await listSections(page);
    for (const section of sections.filter((_, index) => index % 4 === part)) {
      await page.setViewportSize({ width: 430, height: 900 });
      await openSection(page, section);
      expectSoftly(await findFaults(page), section).toEqual([]);
      await page.setViewportSize({ width: 320, height: 568 });
      await openSection(page, section, 2);
      // Polls, because the layout may still settle after the section has opened.
      await expectSoftly.poll(() => findCutTexts(page), { message: section, timeout: 3000 }).toEqual([]);
    }
  });
}

test('gives long names of accounts and menu entries a second line in enlarged text', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  for (const [section, name] of [
    ['tiles', 'Compte joint de Monsieur et Madame Moreau-Lefèvre'],
    ['menus', 'Paramétrer mes comptes et services'],
  ] as const) {
    await openSection(page, section, 1.5);
    // The height of the text divided by the height of one line gives the number of lines, so 48 px
    // at 24 px a line is 2. The comparison below allows a difference of less than 0.05.
    const lines = () =>
      page
        .getByText(name, { exact: true })
        .evaluate((text) => text.clientHeight / Number.parseFloat(getComputedStyle(text).lineHeight));
    await expect.poll(lines, name).toBeCloseTo(2, 1);
  }
});

test('gives a modal a name and the keyboard focus, and returns the focus afterwards', async ({ page }) => {
  await openSection(page, 'modals');
  const opener = page.getByRole('button', { name: 'showDialogModal' });
  await opener.focus();
  await page.keyboard.press('Enter');

  const dialog = page.getByRole('dialog', { name: 'Voulez-vous supprimer ce bénéficiaire ?' });
  await expect(dialog).toBeVisible();
  await expect(dialog.getByRole('button', { name: 'Supprimer' })).toBeFocused();
  // While the dialog fades in, its colours are paler.
  await expect.poll(() => findFaults(page, '[role=dialog]')).toEqual([]);
  // The focus starts on the last button, so the first Tab has to wrap round to the first one. This
  // shows that the focus can't leave the dialog.
  for (const name of ['Annuler', 'Supprimer']) {
    await page.keyboard.press('Tab');
    await expect(dialog.getByRole('button', { name })).toBeFocused();
  }

  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  // The opener was focused by hand before the dialog opened, and must have the focus again once
  // Escape has closed it.
  await expect(opener).toBeFocused();
});

test('shows a guided tour that works with the keyboard, and scrolls to each view', async ({ page }) => {
  await openSection(page, 'help');
  await page.getByRole('button', { name: 'Visite guidée' }).press('Enter');

  const first = page.getByRole('dialog', { name: 'Tous vos comptes' });
  await expect(first).toContainText('1/3');
  await expect.poll(() => findFaults(page, '[role=dialog]')).toEqual([]);
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog', { name: 'Un virement en deux gestes' })).toContainText('2/3');
  // The third step's view is still out of sight here. Without this check, the one after the next
  // step wouldn't prove that the tour has scrolled.
  await expect(page.getByText('Contact', { exact: true })).not.toBeInViewport();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog')).toContainText('3/3');
  await expect(page.getByText('Contact', { exact: true })).toBeInViewport();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, 'Visite guidée')).toBeFocused();
});
