/*
 * Reports how a sign-in ended as one click event. Success and failure each supply four outcome
 * fields, and the shared sender adds the current route's name and the fields common to both.
 */
import { ReactNavigationHelper } from '@zq/core';
import { AnalyticsService, Clicks } from '@/analytics';

export const trackSignInSuccess = (): void =>
  track({ status: 'success', type: 'succes', pageErrorCode: '_', pageErrorLabel: '_' });

/**
 * A missing raison falls back to the error's name, so a plain TypeError is reported as
 * "TypeError".
 */
export const trackSignInFailure = (error: Error & { raison?: string }): void =>
  track({
    status: 'fail',
    type: 'erreur',
    pageErrorCode: 'erreur',
    pageErrorLabel: error.raison ?? error.name,
  });

const track = (outcome: Record<'status' | 'type' | 'pageErrorCode' | 'pageErrorLabel', string>) =>
  void AnalyticsService.trackClick(
    Clicks.AuthentificationStatus,
    ReactNavigationHelper.getCurrentRoute()?.name,
    // The application does not ask for notifications yet, so nobody has allowed them.
    { modeAuthentification: 'code-secret', optinNotifications: 'false', ...outcome },
  );
