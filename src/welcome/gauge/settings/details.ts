import type { Preference } from '../preferences';

/** Details that the gauge can show, in the order of the form. */
export const DETAILS = [
  ['isGaugeAmountVisible', 'Solde du compte'],
  ['isEncoursVisible', 'Opérations en traitement'],
  ['isEncoursCBVisible', 'Encours CB'],
  ['hasLastOperations', 'Dernières opérations comptabilisées'],
] as const satisfies readonly [Preference, title: string][];

/** Names of the same details in the click event, in the event's order. */
const EVENT_NAMES = {
  isGaugeAmountVisible: 'affichage-solde-compte',
  isEncoursVisible: 'operations-en-traitement',
  hasLastOperations: 'dernieres-operations',
  isEncoursCBVisible: 'encours-carte',
} satisfies Record<Preference, string>;

/** Returns the value for the click event: the gauge itself and all details that are on. */
export const listActiveFields = (details: Record<Preference, boolean>): string =>
  [
    'affichageJauge',
    ...Object.entries(EVENT_NAMES).flatMap(([name, eventName]) =>
      details[name as Preference] ? eventName : [],
    ),
  ].join('|');
