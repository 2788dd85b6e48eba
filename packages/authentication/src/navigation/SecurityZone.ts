import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { rememberAct } from '../pipeline/acts';

type Stopped = { isSignIn: boolean; release: (isPassed: boolean) => void };

/**
 * Security zone ("zone de sécurité"): a page that the customer must pass before the bank does what it has
 * stopped. The stopped requests wait here until the page is passed, or until the zone is given up.
 */
export class SecurityZone {
  /** Path of the page. It stays until another one replaces it, because the page can still be open. */
  url = '';
  private stopped: readonly Stopped[] = [];
  private passes = 0;
  /** Returns false if a zone was given up and the customer has pressed nothing since. */
  private hasActed = () => true;

  constructor() {
    makeObservable<this, 'stopped' | 'release'>(this, {
      url: observable,
      stopped: observableRef,
      isHolding: computed,
      hold: action,
      release: action,
    });
  }

  get isHolding(): boolean {
    return this.stopped.length > 0;
  }

  /** Holds a stopped request. Resolves to true if it must be sent again, and to false if it has failed. */
  hold = (url: string, isSignIn = false): Promise<boolean> => {
    this.url = url || this.url;
    return new Promise((resolve) => {
      this.stopped = [...this.stopped, { isSignIn, release: resolve }];
    });
  };

  /** Has all stopped requests sent again, because the customer has passed the page. */
  pass = (): void => {
    if (this.isHolding) {
      this.passes += 1;
    }
    this.release(this.stopped, true);
  };

  /**
   * Fails the requests that wait, because the page has closed. A sign-in goes on waiting: the bank may have
   * accepted it, and nobody may get in without passing the zone. `reset` ends it when the sign-in screen closes.
   */
  failRequests = (): void => {
    const requests = this.stopped.filter(({ isSignIn }) => !isSignIn);
    if (requests.length > 0) {
      this.hasActed = rememberAct();
    }
    this.release(requests, false);
  };

  /** Gives up everything that waits, even a sign-in. */
  reset = (): void => {
    this.failRequests();
    this.release(this.stopped, false);
  };

  /**
   * Returns false after a zone was given up, until the customer presses something. The page below loads its
   * data again by itself, so the zone would open again each time the customer goes back.
   */
  mayOpen = (): boolean => this.hasActed();

  /** Returns a function for later. It returns true if the customer has passed the zone since this call. */
  rememberPass = (): (() => boolean) => {
    const { passes } = this;
    return () => passes !== this.passes;
  };

  private release(released: readonly Stopped[], isPassed: boolean): void {
    this.stopped = this.stopped.filter((request) => !released.includes(request));
    released.forEach(({ release }) => release(isPassed));
  }
}
