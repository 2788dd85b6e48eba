import { customSlugify } from '@zq/analytics';
import { AnalyticsService } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';
import type { Country } from '../services/beneficiaries';
import type { AbortEvents } from './showAbortConfirmation';

type Step = 'BankData' | 'InfoPerso' | 'Recap';
type Values = { typeBeneficiaire: string; devise: string; paysResidence: string };

export const typeOfBeneficiary = (isSepa?: boolean) => ({ typeBeneficiaire: isSepa ? 'sepa' : 'hors-sepa' });

/** Of somebody to whom other currencies may go, and of their country. */
export const addressValues = (hasAddress: boolean, country?: Country) => ({
  devise: String(hasAddress),
  paysResidence: hasAddress && country ? customSlugify(country.label) : 'not-applied',
});

const confirmations = {
  BankData: 'OnShowPopinAbortAddingBenefFromBankDetails',
  InfoPerso: 'OnShowPopinAbortAddingBenefFromInfoPerso',
  Recap: 'OnShowPopinAbortAddingBenefFromRecap',
} as const;

/** The events of the first step name none of them. */
const noValues = (): Values => ({ typeBeneficiaire: '', devise: '', paysResidence: '' });

/** What a customer who wants to give up does; the values are those of that moment. */
export const abortEvents = (step: Step, getValues = noValues): AbortEvents => ({
  onClickAborting: () => trackClickHere(`ClickAbortAddingBenefFrom${step}`, getValues()),
  onShowPopinAbort: () => void AnalyticsService.trackScreen(confirmations[step], getValues()),
  onConfirmAborting: () => trackClickHere(`ConfirmAbortAddingBenefFrom${step}`, getValues()),
  onCancelAborting: () => trackClickHere(`CancelAbortAddingBenefFrom${step}`, getValues()),
});

/** An error that the customer is shown at a step. */
export const errorTracking = (action: string) => ({
  tracking: { route: 'VupriErrorAddingBenef', action } as const,
});
