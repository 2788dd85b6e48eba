import { crashlytics, screenshots } from '@zq/platform';
import { action, makeObservable, observable } from 'mobx';

/** Whether the customer may take pictures of the screen; only a page of the bank ever forbids it. */
export class ScreenshotStore {
  isAllowed = true;

  constructor() {
    makeObservable(this, { isAllowed: observable, setStatus: action });
  }

  setStatus = ({ isAllowed }: { isAllowed: boolean }): void => {
    this.isAllowed = isAllowed;
    this.resume();
  };

  /** Applies the status again: the system forgets it while the application is away. */
  resume = (): void => {
    const applied = this.isAllowed ? screenshots.allow() : screenshots.block();
    applied.catch((error: Error) => crashlytics.recordError(error, 'ScreenshotStore#resume'));
  };

  reset = (): void => this.setStatus({ isAllowed: true });
}
