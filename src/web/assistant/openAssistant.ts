import { ReactNavigationHelper, storage } from '@zq/core';
import { recordDismissal } from '@/shared/assistant/bannerRules';
import { Routes } from '@/shared/navigation/routes';
import { rootStore } from '@/shared/store/access';
import { bannerControls } from './bannerMotion';

/** Opens the assistant's panel over the current screen. This counts as an answer to its banner. */
export const openAssistant = (): void => {
  const { kwiboStore } = rootStore();
  storage.User.setItem('isKwiboIconFirstMicroInteraction', true);
  if (kwiboStore.isBottomBannerVisible) {
    kwiboStore.resetBottomBanner();
    recordDismissal();
  }
  ReactNavigationHelper.navigate(Routes.KwiboWebViewPanel);
};

/** Closes the assistant's banner for a customer who doesn't want it. */
export const dismissBanner = (): void => bannerControls().hide(recordDismissal);
