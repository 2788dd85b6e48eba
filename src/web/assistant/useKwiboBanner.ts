import { recordDismissal } from '@/shared/assistant/bannerRules';
import { rootStore } from '@/shared/store/access';
import { bannerControls } from './bannerMotion';

/** Returns two functions that close the assistant's banner. Both record a dismissal. */
export const useKwiboBanner = () => ({
  dismissBanner,
  closeBannerOnPanelOpen,
});

const dismissBanner = (): void => bannerControls().hide(recordDismissal);

const closeBannerOnPanelOpen = (): void => {
  rootStore().kwiboStore.resetBottomBanner();
  recordDismissal();
};
