import { crashlytics, screenshots } from '@zq/platform';
import { action, makeObservable, observable } from 'mobx';

/** Setting that allows the customer to take screenshots. Only pages of the bank can forbid them. */
export class ScreenshotStore {
  isAllowed = true;

  constructor() {
    makeObservable(this, { isAllowed: observable, setStatus: action });
  }

  setStatus = ({ isAllowed }: { isAllowed: boolean }): void => {
    this.isAllowed = isAllowed;
    this.resume();
  };

  /** Applies the setting again, because the system forgets it while the application is in the background. */
  resume = (): void => {
    const applied = this.isAllowed ? screenshots.allow() : screenshots.block();
    applied.catch((error: Error) => crashlytics.recordError(error, 'ScreenshotStore#resume'));
  };

  reset = (): void => this.setStatus({ isAllowed: true });
}
