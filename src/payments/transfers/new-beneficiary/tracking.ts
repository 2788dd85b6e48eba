import { customSlugify } from '@zq/analytics';
import { AnalyticsService } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import type { Country } from '../services/beneficiaries';
import type { AbortEvents } from './showAbortConfirmation';

type Step = 'BankData' | 'InfoPerso' | 'Recap';
type Values = { typeBeneficiaire: string; devise: string; paysResidence: string };

export const typeOfBeneficiary = (isSepa?: boolean) => ({ typeBeneficiaire: isSepa ? 'sepa' : 'hors-sepa' });

/** Returns the analytics values for the address, or those for a missing one if `hasAddress` is false. */
export const addressValues = (hasAddress: boolean, country?: Country) => ({
  devise: String(hasAddress),
  paysResidence: hasAddress && country ? customSlugify(country.label) : 'not-applied',
});

const confirmations = {
  BankData: 'OnShowPopinAbortAddingBenefFromBankDetails',
  InfoPerso: 'OnShowPopinAbortAddingBenefFromInfoPerso',
  Recap: 'OnShowPopinAbortAddingBenefFromRecap',
} as const;

/** Empty values for the first step, where the bank hasn't checked anything yet. */
const noValues = (): Values => ({ typeBeneficiaire: '', devise: '', paysResidence: '' });

/** Returns the handlers that report a customer who wants to give up. `getValues` runs at each event. */
export const abortEvents = (step: Step, getValues = noValues): AbortEvents => ({
  onClickAborting: () => trackClickHere(`ClickAbortAddingBenefFrom${step}`, getValues()),
  onShowPopinAbort: () => void AnalyticsService.trackScreen(confirmations[step], getValues()),
  onConfirmAborting: () => trackClickHere(`ConfirmAbortAddingBenefFrom${step}`, getValues()),
  onCancelAborting: () => trackClickHere(`CancelAbortAddingBenefFrom${step}`, getValues()),
});

/** Returns the analytics settings for an error message. `action` names the step. */
export const errorTracking = (action: string) => ({
  tracking: { route: 'VupriErrorAddingBenef', action } as const,
});
