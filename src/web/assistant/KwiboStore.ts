import { action, makeObservable, observable } from 'mobx';

/** What the assistant shows outside its own page: the dot on its tab, and its banner above the tab bar. */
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
