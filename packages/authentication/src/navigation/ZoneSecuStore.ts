import { action, makeObservable, observable } from 'mobx';

type EndZoneSecu = (mayBeSentAgain?: boolean) => void;

/**
 * Security zone in which the customer is: the address of its hidden or visible page, and the
 * function that ends it.
 */
export class ZoneSecuStore {
  hiddenUrl = '';
  visibleUrl = '';
  endZoneSecuCallback: EndZoneSecu | null = null;
  /** Number of zones that customers have passed. */
  private passes = 0;

  constructor() {
    makeObservable(this, {
      hiddenUrl: observable,
      visibleUrl: observable,
      setHiddenUrl: action,
      setVisibleUrl: action,
      reset: action,
    });
  }

  setHiddenUrl = (url: string): void => {
    this.hiddenUrl = url;
  };

  setVisibleUrl = (url: string): void => {
    this.visibleUrl = url;
  };

  setEndZoneSecuCallback = (end: EndZoneSecu): void => {
    this.endZoneSecuCallback = (mayBeSentAgain = true) => {
      this.endZoneSecuCallback = null;
      this.passes += Number(mayBeSentAgain);
      end(mayBeSentAgain);
      this.reset();
    };
  };

  /** Returns a function for later. It returns true if the customer has passed a zone since this call. */
  rememberPass = (): (() => boolean) => {
    const { passes } = this;
    return () => passes !== this.passes;
  };

  isHiddenZS = (): boolean => this.hiddenUrl !== '';

  /**
   * Gives up the zone, for example at a sign-out. Its requests fail, so they aren't sent again
   * for the next customer.
   */
  reset = (): void => {
    const end = this.endZoneSecuCallback;
    this.endZoneSecuCallback = null;
    this.hiddenUrl = '';
    this.visibleUrl = '';
    end?.(false);
  };
}
