import { AuthNavigationHelper } from '@zq/authentication';
import { ReactNavigationHelper } from '@zq/core';
import { screenInTab } from '@/shared/navigation/inTab';
import { Routes } from '@/shared/navigation/routes';
import { rootStore } from '@/shared/store/access';

/**
 * True while the bank's check ("zone de sécurité") holds a sign-in. The customer isn't signed in until they
 * have passed it.
 */
export const isSignInChecked = (): boolean =>
  AuthNavigationHelper.isOpen() && rootStore().zoneSecuStore.visibleUrl !== '';

/**
 * Opens the form for a new secret code over the page of a check that demands one. The sign-in stays open below,
 * because it goes on after the check. Returns false for any other place.
 */
export const openOverCheck = ({ screen, params }: { screen: string; params?: object }): boolean => {
  const isDemanded = screenInTab(params) === Routes.ChangeSecretCode && isSignInChecked();
  if (isDemanded) {
    ReactNavigationHelper.push(screen, params);
  }
  return isDemanded;
};
