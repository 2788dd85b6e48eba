/*
 * Supplies texts for the card page and translates labels into the names used in reports. The texts
 * depend only on the arguments, and the lookups use the displayed label as their key. That ties
 * reports to the label constants: a label that is written out elsewhere with a small difference
 * finds no name.
 */
import type { ClickKey } from '@/shared/analytics';
import { CardDetailMoreLabels } from '../actions';
import { UsefulLinksLabels } from '../documents';

export const GERER_MES_PLAFONDS = 'Gérer mes plafonds';
export const GERER_MES_OPTIONS = 'Gérer mes options et préférences';
export const OPPOSITION_WEBVIEW_TITLE = 'Opposition carte';

/**
 * For the end date 31/12/2026 this gives "mensuel (jusqu'au 31/12/2026)" for the normal ceiling.
 * An exceptional ceiling drops the first word, since it isn't monthly.
 */
export const getPaymentUnderTitle = (isExceptional: boolean, endDate?: string | null): string =>
  `${isExceptional ? '' : 'mensuel '}(jusqu'au ${endDate ?? ''})`;

/**
 * Returns the texts about withdrawals. `isOwnMachinesOnly` is true for a card that only works at the bank's
 * own cash machines.
 */
export const getWithdrawalWording = (endDate: string | null | undefined, isOwnMachinesOnly: boolean) => ({
  exceptionalUnderTitle: `(jusqu'au ${endDate ?? ''})`,
  ...(isOwnMachinesOnly
    ? {
        title: 'Capacité de retrait en France',
        exceptionnalTitle: 'Capacité de retrait exceptionnelle\n en France',
        exceptionalInfo: 'Vous pouvez retirer aux distributeurs automatiques ZQ et Halvern',
        daily: 'par jour aux distributeurs ZQ',
        weekly: null,
      }
    : {
        title: 'Capacité de retrait\n(France et étranger)',
        exceptionnalTitle: 'Capacité de retrait exceptionnelle\n(France et étranger)',
        exceptionalInfo:
          "Vous pouvez retirer auprès de tout distributeur automatique en France et à l'étranger",
        daily: 'par jour aux distributeurs ZQ en France',
        weekly: 'sur 7 jours glissants aux distributeurs des autres banques en France',
      }),
});

/**
 * The keys are computed from the constants, so rewording a label there keeps its report name. The
 * value type includes undefined because any string may be looked up.
 */
const linkClicks: Record<string, ClickKey | undefined> = {
  [UsefulLinksLabels.GUIDE_ASSURANCES_ASSISTANCE]: 'LienUtileCarteGuideAssurance',
  [UsefulLinksLabels.CONDITIONS_GENERALES_CARTE]: 'LienUtileConditionsGenerales',
  [UsefulLinksLabels.KIT_RECLAMATION_EN_LIGNE]: 'LienUtileContestationCarteEnLigne',
  [UsefulLinksLabels.KIT_RECLAMATION]: 'LienUtileKitReclamation',
};

export const getUsefulLinksAnalytics = (label: string): ClickKey | undefined => linkClicks[label];

/**
 * Covers only the titles listed here. For another title the lookup gives undefined, and the card
 * page then sends no report for the press.
 */
const entryClicks: Record<string, ClickKey | undefined> = {
  [CardDetailMoreLabels.CONSULTER_MON_CODE]: 'ConsulterMonCode',
  [CardDetailMoreLabels.CONSULTER_CODE_SECRET]: 'ConsulterMonCodeSecret',
  [CardDetailMoreLabels.PARAMETRER_CARTE]: 'ParametrerMaCarte',
  [CardDetailMoreLabels.DECLARER_VOYAGER]: 'DeclarerVoyageEtranger',
};

/** Returns the name of a press in the reports, or undefined if it isn't reported. */
export const getCardDetailMoreAnalytics = (title: string): ClickKey | undefined => entryClicks[title];
