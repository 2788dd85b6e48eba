import type { Preference } from '../preferences';

/** What the gauge can show besides itself, in the order of the screen. */
export const DETAILS = [
  ['isGaugeAmountVisible', 'Solde du compte'],
  ['isEncoursVisible', 'Opérations en traitement'],
  ['isEncoursCBVisible', 'Encours CB'],
  ['hasLastOperations', 'Dernières opérations comptabilisées'],
] as const satisfies readonly [Preference, title: string][];

/** The same as the click event names it, in an order of its own. */
const EVENT_NAMES = {
  isGaugeAmountVisible: 'affichage-solde-compte',
  isEncoursVisible: 'operations-en-traitement',
  hasLastOperations: 'dernieres-operations',
  isEncoursCBVisible: 'encours-carte',
} satisfies Record<Preference, string>;

/** Of a gauge that is shown itself. */
export const listActiveFields = (details: Record<Preference, boolean>): string =>
  [
    'affichageJauge',
    ...Object.entries(EVENT_NAMES).flatMap(([name, eventName]) =>
      details[name as Preference] ? eventName : [],
    ),
  ].join('|');
