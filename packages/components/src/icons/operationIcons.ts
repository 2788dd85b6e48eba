/*
 * Builds the icons for kinds of operations, each as a library drawing on a pale disc. `category`
 * leaves the coordinates of the drawing alone and widens the viewBox around it, so the icon looks
 * smaller inside its disc without a transform. The viewBox is computed as soon as the table is
 * created, but the library module loads only when the shapes are requested. The notification icons
 * use `category` as well, so a change to the disc or the scale shows in both tables.
 */
import { palette } from '../theme/palette';
import { library, type Row } from './library';
import type { Shape } from './shapes';

/** Size of an icon as a share of its disc. */
const SCALE = 0.5833;
/**
 * Side of the widened grid: 24 / 0.5833 is about 41.15. An icon shown at a size of 24 then has a
 * drawing of 24 * 0.5833, about 14, and its lines shrink from 2 to about 1.17. A smaller `SCALE`
 * gives a larger grid and thus a smaller drawing.
 */
const SIDE = 24 / SCALE;

/**
 * The middle stays at 12, that of the library's grid, and the radius is half the side, so the disc
 * touches all four edges of the viewBox: from 12 - 20.57 = -8.57 to 32.57. An outline would be cut
 * off there, hence `stroke: 'none'`. All categories share this one object, so nothing may change
 * it in place.
 */
const disc: Shape = ['circle', { cx: 12, cy: 12, r: SIDE / 2, fill: palette.grey100, stroke: 'none' }];

/**
 * Returns a category's icon on a pale disc. The disc is larger than the icon's grid, so the icon keeps its
 * size. Each line of a scaled icon would cost a browser a layer in every frame of a scroll.
 */
export const category = (load: Parameters<typeof library>[0]): Row => ({
  viewBox: `${12 - SIDE / 2} ${12 - SIDE / 2} ${SIDE} ${SIDE}`,
  // The disc must be first, as later shapes are painted over it. `library(load)` merely wraps the
  // loader; the call of `shapes()` runs it and joins the paths. The disc has a fill of its own, so
  // a tint colours the lines and leaves the disc pale.
  shapes: () => [disc, ...library(load).shapes()],
});

/** Icons for the categories of operations. The numbers are those of the bank's former categories. */
export const operationIcons = {
  'operations/telephonie': category(() => require('lucide/dist/esm/icons/smartphone.mjs')),
  'operations/auto_moto': category(() => require('lucide/dist/esm/icons/car.mjs')),
  'operations/education_famille': category(() => require('lucide/dist/esm/icons/graduation-cap.mjs')),
  'operations/impots_taxes': category(() => require('lucide/dist/esm/icons/landmark.mjs')),
  'operations/logement': category(() => require('lucide/dist/esm/icons/house.mjs')),
  'operations/cadeaux_solidarite': category(() => require('lucide/dist/esm/icons/gift.mjs')),
  'operations/emprunts_hors_immo': category(() => require('lucide/dist/esm/icons/hand-coins.mjs')),
  'operations/depense_epargne': category(() => require('lucide/dist/esm/icons/piggy-bank.mjs')),
  'operations/sante': category(() => require('lucide/dist/esm/icons/heart-pulse.mjs')),
  'operations/services_financiers': category(() => require('lucide/dist/esm/icons/receipt-euro.mjs')),
  'operations/loisirs': category(() => require('lucide/dist/esm/icons/ticket.mjs')),
  'operations/vie_quotidienne': category(() => require('lucide/dist/esm/icons/shopping-basket.mjs')),
  'operations/voyage_transports': category(() => require('lucide/dist/esm/icons/plane.mjs')),
  'operations/mouvements_internes_debiteurs': category(() =>
    require('lucide/dist/esm/icons/arrow-right-left.mjs'),
  ),
  'operations/autres_depenses': category(() => require('lucide/dist/esm/icons/wallet.mjs')),
  'operations/revenu_travail': category(() => require('lucide/dist/esm/icons/briefcase.mjs')),
  'operations/pensions_rentes': category(() => require('lucide/dist/esm/icons/armchair.mjs')),
  'operations/revenu_epargne': category(() => require('lucide/dist/esm/icons/trending-up.mjs')),
  'operations/allocations': category(() => require('lucide/dist/esm/icons/hand-heart.mjs')),
  'operations/remboursement': category(() => require('lucide/dist/esm/icons/undo-2.mjs')),
  'operations/mouvements_internes_crediteurs': category(() =>
    require('lucide/dist/esm/icons/arrow-left-right.mjs'),
  ),
  'operations/autres_revenus': category(() => require('lucide/dist/esm/icons/coins.mjs')),
  'operations/retrait_depots': category(() => require('lucide/dist/esm/icons/banknote.mjs')),
  'operations/frais_professionnel': category(() => require('lucide/dist/esm/icons/receipt-text.mjs')),
  'operations/cheques': category(() => require('lucide/dist/esm/icons/signature.mjs')),
  'operations/virements_recus': category(() => require('lucide/dist/esm/icons/circle-arrow-down.mjs')),
  'operations/virements_emis': category(() => require('lucide/dist/esm/icons/circle-arrow-up.mjs')),
  'operations/intraday': category(() => require('lucide/dist/esm/icons/hourglass.mjs')),
  'operations/non_categorise': category(() => require('lucide/dist/esm/icons/circle-question-mark.mjs')),
  'operations/100': category(() => require('lucide/dist/esm/icons/shopping-basket.mjs')),
  'operations/200': category(() => require('lucide/dist/esm/icons/house.mjs')),
  'operations/300': category(() => require('lucide/dist/esm/icons/heart-pulse.mjs')),
  'operations/400': category(() => require('lucide/dist/esm/icons/bus.mjs')),
  'operations/500': category(() => require('lucide/dist/esm/icons/landmark.mjs')),
  'operations/600': category(() => require('lucide/dist/esm/icons/piggy-bank.mjs')),
  'operations/700': category(() => require('lucide/dist/esm/icons/ticket.mjs')),
  'operations/800': category(() => require('lucide/dist/esm/icons/paw-print.mjs')),
  'operations/900': category(() => require('lucide/dist/esm/icons/briefcase.mjs')),
  'operations/1000': category(() => require('lucide/dist/esm/icons/ellipsis.mjs')),
  'operations/1100': category(() => require('lucide/dist/esm/icons/ban.mjs')),
  'operations/1200': category(() => require('lucide/dist/esm/icons/circle-question-mark.mjs')),
  'operations/2000': category(() => require('lucide/dist/esm/icons/layers.mjs')),
  'operations/3000': category(() => require('lucide/dist/esm/icons/hourglass.mjs')),
};
