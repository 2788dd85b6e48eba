/*
 * Maps icon names to rows, whose shapes are either written here as paths or taken from a library
 * module. `shapes` is a function, so a drawing is built and its module loaded only on demand;
 * `Icon` then keeps the result by name. `satisfies` checks the rows but preserves their names,
 * from which `IconName` is derived. Shapes are painted in the order of their list, so a background
 * has to come before the signs on it. In the exported table, a name that occurs twice takes the
 * row of the table spread last.
 */
import { bankIcons } from '../amount/bankIcons';
import { palette } from '../theme/palette';
import { library, type Row } from './library';
import { notificationIcons } from './notificationIcons';
import { operationIcons } from './operationIcons';
import { scenes } from './scenes';
import type { Shape } from './shapes';
import { disc, stroke, triangle, white } from './strokes';

/**
 * Outline of a card that stops at (10.5, 19) on the lower edge and at (21.5, 10) on the right one.
 * The gap leaves room for the sign that a row adds there. Three rows spread this array into a new
 * one, so a change here moves the card in all three.
 */
const cornerlessCard: Shape[] = [
  stroke('M10.5 19h-6a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2h15a2 2 0 0 1 2 2v3'),
  stroke('M2.5 10h19'),
];

/**
 * Icons of the application, by name. To add one, find it on lucide.dev and add a row with its name there. If
 * the library lacks it, draw it here in the same style: on a grid of 24 by 24, with lines 2 wide and round
 * ends. A row without `color` is black unless it is tinted. The few icons of the first screen are in
 * `startIcons.ts`.
 */
const rows = {
  img_update_screen: {
    // The pale circle comes first, as the phone and the arrow are painted over it. `stroke:
    // 'none'` matters because an outline 2 wide would add 1 to the radius of 11. The phone is
    // centred on the circle: 7.5 + 9 / 2 = 12 and 3.5 + 17 / 2 = 12. Its details are too small for
    // lines of the usual width, so each sets its own.
    shapes: () => [
      ['circle', { cx: 12, cy: 12, r: 11, fill: palette.grey100, stroke: 'none' }],
      ['rect', { x: 7.5, y: 3.5, width: 9, height: 17, rx: 1.5, fill: palette.faceWhite, strokeWidth: 0.6 }],
      ['path', { d: 'M11 5.3h2', strokeWidth: 0.5 }],
      [
        'path',
        { d: 'M12 8.5v6M9.7 12.3l2.3 2.3 2.3-2.3M9.5 17h5', strokeWidth: 0.9, stroke: palette.redZQPrimary },
      ],
    ],
  },
  ico_long_arrow_right_red: {
    // The shaft runs from 3 to 3 + 18 = 21, and the head has its tip at 15 + 6 = 21, so both meet
    // at (21, 12). Move them together.
    shapes: () => [stroke('M3 12h18'), stroke('M15 6l6 6-6 6')],
    color: palette.redZQPrimary,
  },
  ico_context_menu: {
    // Three dots in a column, 7 apart and centred on 12. `currentColor` fills them with the colour
    // of the icon, so that a tint reaches the fill and not just the outline.
    shapes: () => [5, 12, 19].map((cy): Shape => ['circle', { cx: 12, cy, r: 1, fill: 'currentColor' }]),
  },
  erreur_alerte: {
    // A line of length .01 has nearly no extent of its own, but its round ends make it a dot as
    // wide as the line. The other exclamation marks and the eye of `ico_savings` use the same
    // trick. `ico-warning` has the same shapes in another colour.
    shapes: () => [triangle, white('M12 10v4'), white('M12 17.5v.01')],
    color: palette.redZQPrimary,
  },
  ico_message_info: {
    shapes: () => [['circle', { cx: 12, cy: 12, r: 10 }], stroke('M12 11v6'), stroke('M12 7v.01')],
  },
  'input-valid': { shapes: () => [disc, white('M7 12.5l3.5 3.5L17 9')], color: palette.statusSuccess },
  'input-invalid': { shapes: () => [disc, white('M12 7v6'), white('M12 17v.01')], color: palette.error },
  clear_button_input: {
    // Both strokes span 8.5 to 15.5 in each direction, so they cross at (12, 12), the middle of
    // the grid.
    shapes: () => [disc, white('M8.5 8.5l7 7'), white('M15.5 8.5l-7 7')],
    color: palette.grayFont2,
  },
  ico_checked: { shapes: () => [['path', { d: 'M3 12.5l6 6L21 6' }]] },
  ico_up: { shapes: () => [stroke('M5 15l7-7 7 7')] },
  ico_path: { shapes: () => [stroke('M5 9l7 7 7-7')] },
  ico_refresh: {
    // The last two lines are the first two turned by half a circle around (12, 12): the start (20,
    // 11) becomes (4, 13), and the corner (3, 10) becomes (21, 14). A change to one arrow needs
    // the turned change in the other.
    shapes: () => [
      stroke('M20 11a8 8 0 0 0-14.5-3.5L3 10'),
      stroke('M3 4v6h6'),
      stroke('M4 13a8 8 0 0 0 14.5 3.5L21 14'),
      stroke('M21 20v-6h-6'),
    ],
  },
  opposition: { shapes: () => [disc, white('M6.5 12h11')], color: palette.statusError },
  ico_accueil_active: {
    // Roof, walls and door. The walls start at y = 9.5, a little below the middle of the roof
    // line, which is at about 8.8 there; the width of the lines closes the gap. `ico_no_pel`
    // repeats the roof and the walls.
    shapes: () => [stroke('M3 11l9-8 9 8'), stroke('M5.5 9.5V20h13V9.5'), stroke('M10 20v-6h4v6')],
  },
  ico_virement_active: {
    // Two arrows, of which the second is the first turned by half a circle around (12, 12): the
    // tip at (20, 8) becomes the one at (4, 16).
    shapes: () => [stroke('M3 8h17'), stroke('M16 4l4 4-4 4'), stroke('M21 16H4'), stroke('M8 12l-4 4 4 4')],
  },
  ico_cartes_active: {
    // The whole card has the measures of `cornerlessCard`: 2.5 to 21.5 across, 5 to 19 down, and
    // the band at y = 10. Keep both in step, or cards with a sign will differ from the plain one.
    shapes: () => [
      ['rect', { x: 2.5, y: 5, width: 19, height: 14, rx: 2 }],
      stroke('M2.5 10h19'),
      stroke('M6 15h4'),
    ],
  },
  ico_contact_active: {
    // Bubble and tail are a single outline, so no line separates them. The lower edge runs from
    // the right to x = 12, goes down to the tip at (7, 21), returns to (7, 17) and continues to
    // the left corner.
    shapes: () => [
      stroke(
        'M4 4h16a1.5 1.5 0 0 1 1.5 1.5v10A1.5 1.5 0 0 1 20 17h-8l-5 4v-4H4a1.5 1.5 0 0 1-1.5-1.5v-10A1.5 1.5 0 0 1 4 4z',
      ),
    ],
  },
  ico_menu_burger_active: { shapes: () => [stroke('M4 6h16'), stroke('M4 12h16'), stroke('M4 18h16')] },
  ico_logout: {
    // The frame stays open on the right, where both of its ends stop at x = 10. The arrow leaves
    // through this opening, from x = 9 to its tip at 21.
    shapes: () => [
      stroke('M10 3H5a1.5 1.5 0 0 0-1.5 1.5v15A1.5 1.5 0 0 0 5 21h5'),
      stroke('M9 12h12'),
      stroke('M17 8l4 4-4 4'),
    ],
  },
  ico_strong_security: {
    // The shield is filled with `currentColor`, so it is red by default and follows a tint. The
    // tick sets its own stroke and stays white whatever the tint. It must come second, or the
    // shield would cover it.
    shapes: () => [
      ['path', { d: 'M12 2.5l8 3v6c0 5-3.4 8.4-8 10-4.6-1.6-8-5-8-10v-6z', fill: 'currentColor' }],
      ['path', { d: 'M8.5 12l2.5 2.5 4.5-5', stroke: palette.faceWhite, strokeWidth: 1.75 }],
    ],
    color: palette.redZQPrimary,
  },
  ico_external_link: library(() => require('lucide/dist/esm/icons/external-link.mjs')),
  ico_phone: library(() => require('lucide/dist/esm/icons/smartphone.mjs')),
  ico_add: { shapes: () => [stroke('M5 12h14'), stroke('M12 5v14')] },
  ico_add_widget: {
    // The plus spans 8 to 16, less than the 5 to 19 of `ico_add`. Inside a circle whose line
    // begins at 9 from the centre, this keeps its ends clear of the circle.
    shapes: () => [['circle', { cx: 12, cy: 12, r: 10 }], stroke('M8 12h8'), stroke('M12 8v8')],
  },
  plus: { shapes: () => [stroke('M5 12h14'), stroke('M12 5v14')] },
  fleche_augmentation: library(() => require('lucide/dist/esm/icons/trending-up.mjs')),
  ico_verrouiller: library(() => require('lucide/dist/esm/icons/lock.mjs')),
  // Cards with a sign in the lower right corner.
  ico_card_opposition: {
    // The slash ends on the circle: it runs 2.8 to each side of the centre (18, 17.5), and 2.8
    // times the square root of 2 is about 4, the radius. If the circle changes, the slash has to
    // change by the same factor.
    shapes: () => [
      ...cornerlessCard,
      ['circle', { cx: 18, cy: 17.5, r: 4 }],
      ['path', { d: 'M15.2 14.7l5.6 5.6' }],
    ],
  },
  ico_option_e_carte_bleue: {
    // A pointer with its tip at (13.5, 13), in the gap of the card. It is filled with the colour
    // of the icon, and its thinner outline of 1.5 keeps so small a shape from looking swollen.
    shapes: () => [
      ...cornerlessCard,
      ['path', { d: 'M13.5 13l3 8 1.4-3.1 3.1-1.4z', fill: 'currentColor', strokeWidth: 1.5 }],
    ],
    color: palette.frenchBlue,
  },
  'ico-warning': {
    shapes: () => [triangle, white('M12 10v4'), white('M12 17.5v.01')],
    color: palette.statusWarning,
  },
  ico_add_fill: { shapes: () => [disc, white('M7 12h10'), white('M12 7v10')], color: palette.statusSuccess },
  ico_delete_fill: { shapes: () => [disc, white('M7 12h10')], color: palette.statusError },
  'picto-handle': {
    // The lines are 4 apart, closer than the 6 of `ico_menu_burger_active`, which otherwise has
    // the same three lines.
    shapes: () => [stroke('M4 8h16'), stroke('M4 12h16'), stroke('M4 16h16')],
    color: palette.grayFont2,
  },
  ico_account: library(() => require('lucide/dist/esm/icons/wallet.mjs')),
  ico_edit: library(() => require('lucide/dist/esm/icons/pencil.mjs')),
  ico_loupe_recherche: library(() => require('lucide/dist/esm/icons/search.mjs')),
  ico_widget_hide: library(() => require('lucide/dist/esm/icons/eye-off.mjs')),
  ico_widget_manage: library(() => require('lucide/dist/esm/icons/sliders-horizontal.mjs')),
  ico_budget: library(() => require('lucide/dist/esm/icons/chart-pie.mjs')),
  ico_settings: library(() => require('lucide/dist/esm/icons/settings.mjs')),
  ico_savings: {
    // A coin above a pig, whose body is one closed outline. Nearly all its steps are relative, and
    // they lead back to the start at (3.5, 14). After a change to one step, the rest shifts along
    // and `z` adds a straight line wherever the end misses the start.
    shapes: () => [
      ['circle', { cx: 10, cy: 4, r: 2 }],
      stroke(
        'M3.5 14c0-3 2.7-5 6-5h4l3-1.5v3c1 .6 1.6 1.3 2 2.2h2v4h-2.2c-.4.8-1 1.4-1.8 1.9V21h-3v-1.5h-3V21h-3v-2.3c-2.4-.8-4-2.5-4-4.7z',
      ),
      stroke('M15 13v.01'),
    ],
  },
  ico_loans: {
    // The first path is a closed bag, symmetrical about x = 15 and ending at y = 12. The other two
    // are open lines that form the hand below it.
    shapes: () => [
      stroke('M13 2.5h4l-1.2 2.3c2 1 3.2 2.6 3.2 4.4 0 1.9-1.5 2.8-4 2.8s-4-.9-4-2.8c0-1.8 1.2-3.4 3.2-4.4z'),
      stroke('M2.5 14.5h3l2.5-1h3.5a1.8 1.8 0 0 1 0 3.6H8.5'),
      stroke('M13 16.7l5.5-2.2a1.8 1.8 0 0 1 1.5 3.2L12.5 21.5H6l-1-1H2.5'),
    ],
  },
  ico_insurance: library(() => require('lucide/dist/esm/icons/umbrella.mjs')),
  ico_not_enough_saving: library(() => require('lucide/dist/esm/icons/piggy-bank.mjs')),
  ico_not_enough_credit: library(() => require('lucide/dist/esm/icons/wallet.mjs')),
  ico_not_enough_insurance: library(() => require('lucide/dist/esm/icons/umbrella.mjs')),
  ico_not_enough_investment: library(() => require('lucide/dist/esm/icons/chart-line.mjs')),
  ico_transferts_in: library(() => require('lucide/dist/esm/icons/arrow-down-to-line.mjs')),
  ico_transferts_out: library(() => require('lucide/dist/esm/icons/arrow-up-from-line.mjs')),
  ico_calculette: library(() => require('lucide/dist/esm/icons/calculator.mjs')),
  ico_external_account: library(() => require('lucide/dist/esm/icons/wallet-cards.mjs')),
  ico_kwibo: {
    // A speech bubble with a smile. The curve goes from 8.5 to 15.5, so it is centred on 12, and
    // sinks from y = 10.5 to 12.75 at its lowest: three quarters of the 3 units by which its
    // control points lie lower.
    shapes: () => [
      stroke('M7 4h10a4 4 0 0 1 4 4v6a4 4 0 0 1-4 4h-5l-4 3.5V18H7a4 4 0 0 1-4-4V8a4 4 0 0 1 4-4z'),
      stroke('M8.5 10.5c1.2 3 5.8 3 7 0'),
    ],
  },
  rib: library(() => require('lucide/dist/esm/icons/id-card.mjs')),
  releve_bancaire: library(() => require('lucide/dist/esm/icons/file-text.mjs')),
  camembert: library(() => require('lucide/dist/esm/icons/chart-pie.mjs')),
  decouvert: library(() => require('lucide/dist/esm/icons/banknote-arrow-down.mjs')),
  'picto-recherche-loupe': library(() => require('lucide/dist/esm/icons/search-x.mjs')),
  ico_validation: { shapes: () => [disc, white('M7 12.5l3.5 3.5L17 9')], color: palette.statusSuccess },
  ico_online_purchase: library(() => require('lucide/dist/esm/icons/shopping-cart.mjs')),
  ico_checked_list: library(() => require('lucide/dist/esm/icons/list-checks.mjs')),
  ico_qr_scan: library(() => require('lucide/dist/esm/icons/scan-qr-code.mjs')),
  ico_torch: library(() => require('lucide/dist/esm/icons/zap.mjs')),
  ico_torch_off: library(() => require('lucide/dist/esm/icons/zap-off.mjs')),
  ico_qr_code: library(() => require('lucide/dist/esm/icons/qr-code.mjs')),
  ico_person: library(() => require('lucide/dist/esm/icons/user-round.mjs')),
  ico_contact_search: library(() => require('lucide/dist/esm/icons/user-round-search.mjs')),
  ico_copy: library(() => require('lucide/dist/esm/icons/copy.mjs')),
  ico_timer: library(() => require('lucide/dist/esm/icons/timer.mjs')),
  ico_virements: library(() => require('lucide/dist/esm/icons/arrow-left-right.mjs')),
  ico_virInt: library(() => require('lucide/dist/esm/icons/globe.mjs')),
  ico_pel: library(() => require('lucide/dist/esm/icons/house.mjs')),
  ico_no_pel: {
    // The house of `ico_accueil_active` without its door, which would clutter the slash. The slash
    // goes from (3.5, 3) to (20.5, 21).
    shapes: () => [stroke('M3 11l9-8 9 8'), stroke('M5.5 9.5V20h13V9.5'), stroke('M3.5 3l17 18')],
  },
  ico_follow: library(() => require('lucide/dist/esm/icons/clipboard-list.mjs')),
  ico_userProfile: library(() => require('lucide/dist/esm/icons/users-round.mjs')),
  limit_increase: library(() => require('lucide/dist/esm/icons/gauge.mjs')),
  ico_virement_differe: library(() => require('lucide/dist/esm/icons/send.mjs')),
  ico_virement_instantane: library(() => require('lucide/dist/esm/icons/zap.mjs')),
  ico_virement_arrow_down: library(() => require('lucide/dist/esm/icons/arrow-down.mjs')),
  ico_messageValidationIcon: {
    // The same tick and colour as in `input-valid`, `ico_validation` and `picto_check`. These rows
    // don't share a constant, so a new tick has to be entered in all four.
    shapes: () => [disc, white('M7 12.5l3.5 3.5L17 9')],
    color: palette.statusSuccess,
  },
  ico_timer_arrow_right: library(() => require('lucide/dist/esm/icons/clock-arrow-right.mjs')),
  ico_virPer: library(() => require('lucide/dist/esm/icons/repeat.mjs')),
  ico_wero_full: library(() => require('lucide/dist/esm/icons/smartphone-nfc.mjs')),
  picto_wero: library(() => require('lucide/dist/esm/icons/smartphone-nfc.mjs')),
  ico_noBeneficiary: library(() => require('lucide/dist/esm/icons/user-round-x.mjs')),
  ico_editer_informations_dark: library(() => require('lucide/dist/esm/icons/pencil.mjs')),
  ico_corbeille_big: library(() => require('lucide/dist/esm/icons/trash.mjs')),
  ico_corbeille: library(() => require('lucide/dist/esm/icons/trash.mjs')),
  ico_masquer: library(() => require('lucide/dist/esm/icons/eye-off.mjs')),
  picto_check: { shapes: () => [disc, white('M7 12.5l3.5 3.5L17 9')], color: palette.statusSuccess },
  ico_calendar: library(() => require('lucide/dist/esm/icons/calendar-days.mjs')),
  duree_longue: library(() => require('lucide/dist/esm/icons/hourglass.mjs')),
  ico_zq_pay: library(() => require('lucide/dist/esm/icons/smartphone-nfc.mjs')),
  'compte-et-carte': library(() => require('lucide/dist/esm/icons/credit-card.mjs')),
  cible: library(() => require('lucide/dist/esm/icons/target.mjs')),
  ico_unlocked: library(() => require('lucide/dist/esm/icons/lock-open.mjs')),
  oeil: library(() => require('lucide/dist/esm/icons/eye.mjs')),
  systeme: library(() => require('lucide/dist/esm/icons/settings-2.mjs')),
  international: library(() => require('lucide/dist/esm/icons/plane.mjs')),
  collection_trans: library(() => require('lucide/dist/esm/icons/shield-check.mjs')),
  cadenas_trans: library(() => require('lucide/dist/esm/icons/earth.mjs')),
  option_voyageur: library(() => require('lucide/dist/esm/icons/palette.mjs')),
  card_guide: library(() => require('lucide/dist/esm/icons/life-buoy.mjs')),
  'card_conditions-generales': library(() => require('lucide/dist/esm/icons/scroll-text.mjs')),
  card_mobile: library(() => require('lucide/dist/esm/icons/smartphone.mjs')),
  OptionCredit: library(() => require('lucide/dist/esm/icons/hand-coins.mjs')),
  'OptionE-cartebeue': library(() => require('lucide/dist/esm/icons/shopping-bag.mjs')),
  OptionCrypto: library(() => require('lucide/dist/esm/icons/rotate-ccw-key.mjs')),
  OptionCollecBusinessClass: library(() => require('lucide/dist/esm/icons/briefcase.mjs')),
  OptionCollecEntrepreneurs: library(() => require('lucide/dist/esm/icons/handshake.mjs')),
  PaiementSansContact: library(() => require('lucide/dist/esm/icons/nfc.mjs')),
  ico_fraud_call: library(() => require('lucide/dist/esm/icons/phone-off.mjs')),
  ico_aide: library(() => require('lucide/dist/esm/icons/circle-question-mark.mjs')),
  ico_prelevements: library(() => require('lucide/dist/esm/icons/calendar-arrow-up.mjs')),
  ico_documents: library(() => require('lucide/dist/esm/icons/folder-open.mjs')),
  ico_demande_en_ligne: library(() => require('lucide/dist/esm/icons/clipboard-pen.mjs')),
  ico_rendez_vous: library(() => require('lucide/dist/esm/icons/calendar-clock.mjs')),
  ico_parrainage: library(() => require('lucide/dist/esm/icons/gift.mjs')),
  ico_banque: library(() => require('lucide/dist/esm/icons/landmark.mjs')),
  ico_investir: library(() => require('lucide/dist/esm/icons/chart-no-axes-combined.mjs')),
  ico_auto: library(() => require('lucide/dist/esm/icons/car.mjs')),
  ico_bourse: library(() => require('lucide/dist/esm/icons/chart-candlestick.mjs')),
  ico_livret: library(() => require('lucide/dist/esm/icons/book-text.mjs')),
  ico_personnaliser_carte: library(() => require('lucide/dist/esm/icons/palette.mjs')),
  ico_carbone: library(() => require('lucide/dist/esm/icons/leaf.mjs')),
  ico_retraite: library(() => require('lucide/dist/esm/icons/armchair.mjs')),
  ico_experts: library(() => require('lucide/dist/esm/icons/lightbulb.mjs')),
  ico_code_secret: library(() => require('lucide/dist/esm/icons/rectangle-ellipsis.mjs')),
  ico_jauge: library(() => require('lucide/dist/esm/icons/gauge.mjs')),
  ico_cookie: library(() => require('lucide/dist/esm/icons/cookie.mjs')),
  ico_nouveautes: library(() => require('lucide/dist/esm/icons/sparkles.mjs')),
  ico_mentions_legales: library(() => require('lucide/dist/esm/icons/scale.mjs')),
  ico_document_contrat: library(() => require('lucide/dist/esm/icons/file-pen-line.mjs')),
  ico_agence: library(() => require('lucide/dist/esm/icons/map-pin.mjs')),
  ico_sourds_malentendants: library(() => require('lucide/dist/esm/icons/ear.mjs')),
  ico_carte_identite: library(() => require('lucide/dist/esm/icons/id-card.mjs')),
  ico_residence_fiscale: library(() => require('lucide/dist/esm/icons/building.mjs')),
  ico_donnees_personnelles: library(() => require('lucide/dist/esm/icons/shield-user.mjs')),
  ico_conseiller: library(() => require('lucide/dist/esm/icons/headset.mjs')),
  ico_biometric: library(() => require('lucide/dist/esm/icons/fingerprint-pattern.mjs')),
  ico_deconnexion: library(() => require('lucide/dist/esm/icons/log-out.mjs')),
  // White circle behind the icon, so that it is visible on a red header, too.
  ico_logOutRed: {
    // The circle fills the whole grid, from 0 to 24, so an outline would be cut off at the edges;
    // hence `stroke: 'none'`. Its fill is fixed, and a tint changes only the lines. These are
    // shorter than those of `ico_logout`, 7 to 18 instead of 3.5 to 21, to stay well inside the
    // circle.
    shapes: () => [
      ['circle', { cx: 12, cy: 12, r: 12, fill: palette.faceWhite, stroke: 'none' }],
      stroke('M10 6.5H7v11h3'),
      stroke('M10.5 12H18'),
      stroke('M15 9l3 3-3 3'),
    ],
    color: palette.redZQPrimary,
  },
  ico_card_reclamation: {
    // The exclamation mark stands at x = 18, in the gap of the card. It starts at y = 13, below
    // the end of the right edge at y = 10.
    shapes: () => [...cornerlessCard, stroke('M18 13v4.5'), stroke('M18 21v.01')],
  },
  ico_message: library(() => require('lucide/dist/esm/icons/message-square-text.mjs')),
  ico_messagerie: library(() => require('lucide/dist/esm/icons/mail.mjs')),
  ico_donner_avis: library(() => require('lucide/dist/esm/icons/message-square-heart.mjs')),
  ico_terminal_paiement: library(() => require('lucide/dist/esm/icons/calculator.mjs')),
  ico_espace_client: library(() => require('lucide/dist/esm/icons/square-user-round.mjs')),
  ico_urgences: library(() => require('lucide/dist/esm/icons/siren.mjs')),
  ico_touch_id: {
    // The radius of 11.25 and half the line, 0.75, add up to 12, so the ring just touches the edge
    // of the grid. A wider line needs a smaller radius, or the edge cuts it.
    shapes: () => [
      ['circle', { cx: 12, cy: 12, r: 11.25, strokeWidth: 1.5 }],
      stroke('M7.5 13.5V12a4.5 4.5 0 0 1 9 0c0 2-.2 3.6-.6 5'),
      stroke('M12 11.7c0 2.6-.2 4.6-.8 6.3'),
    ],
  },
  ico_contest: library(() => require('lucide/dist/esm/icons/message-square-exclamation-point.mjs')),
  // For problems with the application itself.
  ico_report_problem: {
    // The phone is centred on the grid, from 5 to 19 and from 2 to 22, so the mark at x = 12 is in
    // its middle.
    shapes: () => [
      ['rect', { x: 5, y: 2, width: 14, height: 20, rx: 2 }],
      stroke('M12 7v6'),
      stroke('M12 17v.01'),
    ],
  },
  ico_terminal: library(() => require('lucide/dist/esm/icons/tablet-smartphone.mjs')),
  ico_face_id: library(() => require('lucide/dist/esm/icons/scan-face.mjs')),
} satisfies Record<string, Row>;

/** A browser loads these rows after the first screen: see scripts/afterStart.js. */
export const icons = { ...rows, ...operationIcons, ...notificationIcons, ...bankIcons, ...scenes };
