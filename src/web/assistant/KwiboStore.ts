import { action, makeObservable, observable } from 'mobx';

/** Says whether the dot on the assistant's tab and the banner above the tab bar are shown. */
export class KwiboStore {
  isBadgeActive = false;
  isBottomBannerVisible = false;

  constructor() {
    makeObservable(this, {
      isBadgeActive: observable,
      isBottomBannerVisible: observable,
      setBadgeActive: action,
      resetBadge: action,
      setBottomBannerVisibility: action,
      resetBottomBanner: action,
      reset: action,
    });
  }

  setBadgeActive = (): void => {
    this.isBadgeActive = true;
  };

  resetBadge = (): void => {
    this.isBadgeActive = false;
  };

  setBottomBannerVisibility = (isVisible: boolean): void => {
    this.isBottomBannerVisible = isVisible;
  };

  resetBottomBanner = (): void => this.setBottomBannerVisibility(false);

  reset = (): void => {
    this.resetBadge();
    this.resetBottomBanner();
  };
}
