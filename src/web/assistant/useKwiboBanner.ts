import { recordDismissal } from '@/shared/assistant/bannerRules';
import { rootStore } from '@/shared/store/access';
import { bannerControls } from './bannerMotion';

/** What customers do with the banner that offers the assistant. */
export const useKwiboBanner = () => ({
  dismissBanner,
  closeBannerOnPanelOpen,
});

const dismissBanner = (): void => bannerControls().hide(recordDismissal);

const closeBannerOnPanelOpen = (): void => {
  rootStore().kwiboStore.resetBottomBanner();
  recordDismissal();
};
