import { AnalyticsService, Screens } from '@/shared/analytics';

const PAGES = ['saisie-code-actuel', 'saisie-nouveau-code', 'validation-nouveau-code'];

/** Reports which code the customer is asked for. */
export const trackEntry = (step: number): void =>
  void AnalyticsService.trackScreen(Screens.ChangeSecretCode, { pageName: PAGES[step] });
