import { ReactNavigationHelper } from '@zq/core';
import { AnalyticsService, Clicks } from '@/shared/analytics';

type SignIn = { modeAuthentification: string; isNotificationActivated: boolean };

export const trackSignInSuccess = (signIn: SignIn): void =>
  track(signIn, { status: 'success', type: 'succes', pageErrorCode: '_', pageErrorLabel: '_' });

export const trackSignInFailure = (signIn: SignIn, error: Error & { raison?: string }): void =>
  track(signIn, {
    status: 'fail',
    type: 'erreur',
    pageErrorCode: 'erreur',
    pageErrorLabel: error.raison || error.name,
  });

const track = (
  { modeAuthentification, isNotificationActivated }: SignIn,
  outcome: Record<'status' | 'type' | 'pageErrorCode' | 'pageErrorLabel', string>,
) =>
  void AnalyticsService.trackClick(
    Clicks.AuthentificationStatus,
    ReactNavigationHelper.getCurrentRoute()?.name,
    { modeAuthentification, optinNotifications: String(isNotificationActivated), ...outcome },
  );
