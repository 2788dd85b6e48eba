/*
 * Adds the icons of alerts and news to the icon table. Subjects are drawn by `category`, like
 * those of operations, while the small signs put a white symbol on a coloured circle. A sign
 * accepts any row, from the library or drawn here, and builds it only when its own shapes are
 * requested.
 */
import { palette } from '../theme/palette';
import { library, type Row } from './library';
import { category } from './operationIcons';
import type { Shape } from './shapes';
import { stroke } from './strokes';

/** Returns a small sign for the lower right corner, to be drawn over the icon of a category. */
const type = (fill: string, sign: Row): Row => ({
  // Scaling by 0.4 turns the grid of 24 into 9.6, and 11.2 + 12 * 0.4 = 16 puts its middle on that
  // of the circle. The circle reaches 16 + 7.5 + 0.5 = 24, the edge of the grid. `stroke` follows
  // the spread so that white replaces a shape's own stroke.
  shapes: () => [
    ['circle', { cx: 16, cy: 16, r: 7.5, fill, stroke: palette.faceWhite, strokeWidth: 1 }],
    ...sign
      .shapes()
      .map(([element, attributes]): Shape => [
        element,
        { ...attributes, stroke: palette.faceWhite, transform: 'translate(11.2 11.2) scale(0.4)' },
      ]),
  ],
});

/** Icons for the subjects of alerts and news. */
export const notificationIcons = {
  ico_notif_bell: category(() => require('lucide/dist/esm/icons/bell.mjs')),
  ico_new_features: category(() => require('lucide/dist/esm/icons/sparkles.mjs')),
  ico_alerte_category_assurance: category(() => require('lucide/dist/esm/icons/umbrella.mjs')),
  ico_alerte_category_avantages: category(() => require('lucide/dist/esm/icons/gift.mjs')),
  ico_alerte_category_bourse: category(() => require('lucide/dist/esm/icons/chart-candlestick.mjs')),
  ico_alerte_category_contact: category(() => require('lucide/dist/esm/icons/messages-square.mjs')),
  ico_alerte_category_comptes_cartes: category(() => require('lucide/dist/esm/icons/credit-card.mjs')),
  ico_alerte_category_epargne: category(() => require('lucide/dist/esm/icons/piggy-bank.mjs')),
  ico_alerte_category_pret: category(() => require('lucide/dist/esm/icons/hand-coins.mjs')),
  ico_alerte_category_conformite: category(() => require('lucide/dist/esm/icons/clipboard-check.mjs')),
  ico_alerte_category_securite: category(() => require('lucide/dist/esm/icons/shield-check.mjs')),
  ico_alerte_category_signature: category(() => require('lucide/dist/esm/icons/signature.mjs')),
  ico_alerte_type_warning: type(palette.redZQPrimary, {
    // Taller than the other exclamation marks, since only 0.4 of its height remains: the stem
    // covers 12.4 to 17.2 on the final grid.
    shapes: () => [stroke('M12 3v12'), stroke('M12 21v.01')],
  }),
  ico_alerte_type_prelevement: type(
    palette.primaryBlack,
    library(() => require('lucide/dist/esm/icons/arrow-up.mjs')),
  ),
  ico_alerte_type_versement: type(
    palette.statusSuccess,
    library(() => require('lucide/dist/esm/icons/arrow-down.mjs')),
  ),
  ico_alerte_type_autres_non_lues: type(
    palette.grey550,
    library(() => require('lucide/dist/esm/icons/mail.mjs')),
  ),
};
