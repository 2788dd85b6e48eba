import { palette } from '../theme/palette';
import { library, type Row } from './library';
import type { Shape } from './shapes';

const disc: Shape = ['circle', { cx: 12, cy: 12, r: 12, fill: palette.grey100, stroke: 'none' }];

/** A category's icon, small on a pale disc, so that a list of them stays quiet beside its amounts. */
const category = (load: Parameters<typeof library>[0]): Row => ({
  shapes: () => [
    disc,
    ...library(load)
      .shapes()
      .map(([element, attributes]): Shape => [
        element,
        { ...attributes, transform: 'translate(5 5) scale(0.5833)' },
      ]),
  ],
});

/** One icon for each category of operations; the numbers are those of the bank's former categories. */
export const operationIcons = {
  'operations/telephonie': category(() => require('lucide-react-native/icons/smartphone')),
  'operations/auto_moto': category(() => require('lucide-react-native/icons/car')),
  'operations/education_famille': category(() => require('lucide-react-native/icons/graduation-cap')),
  'operations/impots_taxes': category(() => require('lucide-react-native/icons/landmark')),
  'operations/logement': category(() => require('lucide-react-native/icons/house')),
  'operations/cadeaux_solidarite': category(() => require('lucide-react-native/icons/gift')),
  'operations/emprunts_hors_immo': category(() => require('lucide-react-native/icons/hand-coins')),
  'operations/depense_epargne': category(() => require('lucide-react-native/icons/piggy-bank')),
  'operations/sante': category(() => require('lucide-react-native/icons/heart-pulse')),
  'operations/services_financiers': category(() => require('lucide-react-native/icons/receipt-euro')),
  'operations/loisirs': category(() => require('lucide-react-native/icons/ticket')),
  'operations/vie_quotidienne': category(() => require('lucide-react-native/icons/shopping-basket')),
  'operations/voyage_transports': category(() => require('lucide-react-native/icons/plane')),
  'operations/mouvements_internes_debiteurs': category(() =>
    require('lucide-react-native/icons/arrow-right-left'),
  ),
  'operations/autres_depenses': category(() => require('lucide-react-native/icons/wallet')),
  'operations/revenu_travail': category(() => require('lucide-react-native/icons/briefcase')),
  'operations/pensions_rentes': category(() => require('lucide-react-native/icons/armchair')),
  'operations/revenu_epargne': category(() => require('lucide-react-native/icons/trending-up')),
  'operations/allocations': category(() => require('lucide-react-native/icons/hand-heart')),
  'operations/remboursement': category(() => require('lucide-react-native/icons/undo-2')),
  'operations/mouvements_internes_crediteurs': category(() =>
    require('lucide-react-native/icons/arrow-left-right'),
  ),
  'operations/autres_revenus': category(() => require('lucide-react-native/icons/coins')),
  'operations/retrait_depots': category(() => require('lucide-react-native/icons/banknote')),
  'operations/frais_professionnel': category(() => require('lucide-react-native/icons/receipt-text')),
  'operations/cheques': category(() => require('lucide-react-native/icons/signature')),
  'operations/virements_recus': category(() => require('lucide-react-native/icons/circle-arrow-down')),
  'operations/virements_emis': category(() => require('lucide-react-native/icons/circle-arrow-up')),
  'operations/intraday': category(() => require('lucide-react-native/icons/hourglass')),
  'operations/non_categorise': category(() => require('lucide-react-native/icons/circle-question-mark')),
  'operations/100': category(() => require('lucide-react-native/icons/shopping-basket')),
  'operations/200': category(() => require('lucide-react-native/icons/house')),
  'operations/300': category(() => require('lucide-react-native/icons/heart-pulse')),
  'operations/400': category(() => require('lucide-react-native/icons/bus')),
  'operations/500': category(() => require('lucide-react-native/icons/landmark')),
  'operations/600': category(() => require('lucide-react-native/icons/piggy-bank')),
  'operations/700': category(() => require('lucide-react-native/icons/ticket')),
  'operations/800': category(() => require('lucide-react-native/icons/paw-print')),
  'operations/900': category(() => require('lucide-react-native/icons/briefcase')),
  'operations/1000': category(() => require('lucide-react-native/icons/ellipsis')),
  'operations/1100': category(() => require('lucide-react-native/icons/ban')),
  'operations/1200': category(() => require('lucide-react-native/icons/circle-question-mark')),
  'operations/2000': category(() => require('lucide-react-native/icons/layers')),
  'operations/3000': category(() => require('lucide-react-native/icons/hourglass')),
};
