/*
 * Reports how a sign-in ended. Success and failure go through `track`, which joins the sign-in's
 * own details with the outcome and sends them as one event.
 */
import { Clicks } from '@/shared/analytics';
import { trackClickHere } from '@/shared/analytics/trackClickHere';

type SignIn = { modeAuthentification: string; isNotificationActivated: boolean };

export const trackSignInSuccess = (signIn: SignIn): void =>
  track(signIn, { status: 'success', type: 'succes', pageErrorCode: '_', pageErrorLabel: '_' });

/**
 * An empty `raison` counts as missing too, so the label falls back to the error's name.
 */
export const trackSignInFailure = (signIn: SignIn, error: Error & { raison?: string }): void =>
  track(signIn, {
    status: 'fail',
    type: 'erreur',
    pageErrorCode: 'erreur',
    pageErrorLabel: error.raison || error.name,
  });

/**
 * The flag is sent as the text "true" or "false".
 */
const track = (
  { modeAuthentification, isNotificationActivated }: SignIn,
  outcome: Record<'status' | 'type' | 'pageErrorCode' | 'pageErrorLabel', string>,
) =>
  trackClickHere(Clicks.AuthentificationStatus, {
    modeAuthentification,
    optinNotifications: String(isNotificationActivated),
    ...outcome,
  });
