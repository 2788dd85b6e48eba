/*
 * Holds the sign-in form's state as a pure reducer: an action goes in, and a new state comes out
 * without a change to the old one. Both actions that set the number go through `withUserId`, which
 * keeps the masked flag in step with it.
 */
import { isUserIdEtoile } from '@zq/authentication';

/** State of the sign-in form and its two steps. */
export type AuthenticationForm = {
  /** Up to eight digits, or the masked number of a remembered customer. */
  userId: string;
  /**
   * Derived from `userId`. No action sets it directly.
   */
  isUserIdEtoile: boolean;
  rememberMe: boolean;
  showStep2: boolean;
  isAuthenticationInProgress: boolean;
};

export type AuthenticationFormAction =
  | { type: 'initialize'; payload: { codeEtoile: string; rememberMe: boolean } }
  | { type: 'setUserId'; userId: string }
  | { type: 'setRememberMe'; rememberMe: boolean }
  | { type: 'setShowStep2'; showStep2: boolean }
  | { type: 'setIsAuthenticationInProgress'; isAuthenticationInProgress: boolean };

export const initialAuthenticationFormState: AuthenticationForm = {
  userId: '',
  isUserIdEtoile: false,
  rememberMe: false,
  showStep2: false,
  isAuthenticationInProgress: false,
};

export const authenticationFormReducer = (
  form: AuthenticationForm,
  action: AuthenticationFormAction,
): AuthenticationForm => {
  switch (action.type) {
    case 'initialize':
      // Replaces the number and the switch together. The step and the progress flag stay as they
      // were.
      return { ...withUserId(form, action.payload.codeEtoile), rememberMe: action.payload.rememberMe };
    case 'setUserId':
      return withUserId(form, action.userId);
    case 'setRememberMe':
      return { ...form, rememberMe: action.rememberMe };
    case 'setShowStep2':
      return { ...form, showStep2: action.showStep2 };
    case 'setIsAuthenticationInProgress':
      return { ...form, isAuthenticationInProgress: action.isAuthenticationInProgress };
    default:
      // The same object comes back, so React sees no change of state.
      return form;
  }
};

/**
 * A number set without this function could leave the flag of the former one behind.
 */
const withUserId = (form: AuthenticationForm, userId: string): AuthenticationForm => ({
  ...form,
  userId,
  isUserIdEtoile: isUserIdEtoile(userId),
});
