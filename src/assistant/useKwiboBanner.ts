import { rootStore } from '@/store/access';
import { bannerControls } from './bannerMotion';
import { countSession, recordDismissal } from './bannerRules';

/** What customers do with the banner that offers the assistant. */
export const useKwiboBanner = () => ({
  increaseKwiboSessionCount: countSession,
  dismissBanner,
  closeBannerOnPanelOpen,
});

const dismissBanner = (): void => bannerControls().hide(recordDismissal);

const closeBannerOnPanelOpen = (): void => {
  rootStore().kwiboStore.resetBottomBanner();
  recordDismissal();
};
