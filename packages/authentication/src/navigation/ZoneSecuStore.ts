import { action, makeObservable, observable } from 'mobx';

type EndZoneSecu = (mayBeSentAgain?: boolean) => void;

/** The security zone in which the bank holds the customer: its page, unseen or shown, and what ends it. */
export class ZoneSecuStore {
  hiddenUrl = '';
  visibleUrl = '';
  endZoneSecuCallback: EndZoneSecu | null = null;
  /** How many times a zone has let its customer go on. */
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

  /** Tells later whether a zone has let its customer go on since. */
  rememberPass = (): (() => boolean) => {
    const { passes } = this;
    return () => passes !== this.passes;
  };

  isHiddenZS = (): boolean => this.hiddenUrl !== '';

  /** A zone that is given up, at a sign-out say, lets its requests fail: the next customer never sends them. */
  reset = (): void => {
    const end = this.endZoneSecuCallback;
    this.endZoneSecuCallback = null;
    this.hiddenUrl = '';
    this.visibleUrl = '';
    end?.(false);
  };
}
